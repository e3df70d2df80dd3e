import { WinBase } from '#common/windows/WinBase';

/** The window of the great voyage, a festival of thirty days with four pages. */
export class Win1QiHangShengDian extends WinBase {}
