import { WinBase } from '../../common/WinBase';

/** Says how cannons are told apart and come by. */
export class Win2UInfoCannonHelp extends WinBase {}
