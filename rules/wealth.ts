import type { Tables } from './Tables';

/** How far a god of wealth is with his hunt for gold. */
export interface Hunt {
  /** Waits to be fetched. */
  gold: number;
  /** Seconds that he may still hunt today. */
  left: number;
  /** His time is up and nothing waits. */
  isOver: boolean;
}

type Level = Pick<Tables['CfgCs'][number], 'GoldPermin' | 'GoldLimit' | 'TotalTime'>;

/** What so many seconds bring, as far as it can be stored. */
export function goldOf({ GoldPermin, GoldLimit }: Pick<Level, 'GoldPermin' | 'GoldLimit'>, seconds: number): number {
  // The time that fills the storage may come out a hair too short.
  return Math.min(GoldLimit, Math.floor((GoldPermin / 60) * seconds + 1e-6));
}

/**
 * The hunt `passed` seconds after the server told for how many seconds' gold waits and how many he has hunted today. He
 * rests while his storage is full.
 */
export function huntAfter(level: Level, stored: number, today: number, passed: number): Hunt {
  const free = Math.max(0, 60 * level.TotalTime - today);
  const untilFull = Math.max(0, (60 * level.GoldLimit) / level.GoldPermin - stored);
  const hunted = Math.min(passed, free, untilFull);
  const gold = goldOf(level, stored + hunted);
  return { gold, left: free - hunted, isOver: hunted >= free && gold === 0 };
}
