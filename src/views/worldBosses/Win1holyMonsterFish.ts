import { WinBase } from '#common/windows/WinBase';

/** What there is to know of a world boss, and the ways to its other windows. */
export class Win1holyMonsterFish extends WinBase {}
