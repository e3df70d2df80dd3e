import { WinBase } from '../../common/WinBase';

/** The player's bag: items, cannons and wings. */
export class Win1NewBag extends WinBase {}
