import { WinBase } from '#common/windows/WinBase';

/** The great voyage: a festival of thirty days, on four pages. */
export class Win1QiHangShengDian extends WinBase {}
