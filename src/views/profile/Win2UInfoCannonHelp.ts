import { WinBase } from '#common/windows/WinBase';

/** Says how cannons are told apart and come by. */
export class Win2UInfoCannonHelp extends WinBase {}
