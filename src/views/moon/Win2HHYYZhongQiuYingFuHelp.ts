import { WinBase } from '#common/windows/WinBase';

/** Explains what the lucky bags may contain, and how much energy each takes. */
export class Win2HHYYZhongQiuYingFuHelp extends WinBase {}
