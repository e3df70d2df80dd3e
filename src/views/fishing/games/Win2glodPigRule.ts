import { WinBase } from '#common/windows/WinBase';

/** What the reels of a golden pig pay. */
export class Win2glodPigRule extends WinBase {}
