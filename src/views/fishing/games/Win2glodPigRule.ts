import { WinBase } from '#common/windows/WinBase';

/** The window with what the reels of a golden pig pay. */
export class Win2glodPigRule extends WinBase {}
