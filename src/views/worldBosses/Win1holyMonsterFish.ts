import { WinBase } from '#common/windows/WinBase';

/** The main window about a world boss, which leads to its other windows. */
export class Win1holyMonsterFish extends WinBase {}
