import { WinBase } from '#common/windows/WinBase';

/** What the lucky bags of the full moon's fortune may hold, and what each takes to open. */
export class Win2HHYYZhongQiuYingFuHelp extends WinBase {}
