import { WinBase } from '#common/windows/WinBase';

/** Explains the kinds of cannons and how to get them. */
export class Win2UInfoCannonHelp extends WinBase {}
