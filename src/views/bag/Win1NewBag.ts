import { WinBase } from '#common/windows/WinBase';

/** The player's bag: items, cannons and wings. */
export class Win1NewBag extends WinBase {}
