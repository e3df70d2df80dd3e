import type { Tables } from './Tables';

/** The state of a god of wealth who collects gold. */
export interface Hunt {
  /** The gold that can be claimed. */
  gold: number;
  /** For how many more seconds he can work today. */
  left: number;
  /** Whether his time is over and there is nothing to claim. */
  isOver: boolean;
}

type Level = Pick<Tables['CfgCs'][number], 'GoldPermin' | 'GoldLimit' | 'TotalTime'>;

/** The gold that he collects in a number of seconds, up to what he can hold. */
export function goldOf({ GoldPermin, GoldLimit }: Pick<Level, 'GoldPermin' | 'GoldLimit'>, seconds: number): number {
  // Because of rounding errors, the time that fills the storage may be a tiny bit too short. Without this correction the last coin would be
  // missing.
  return Math.min(GoldLimit, Math.floor((GoldPermin / 60) * seconds + 1e-6));
}

/**
 * The state `passed` seconds after the server's answer. `stored` is for how many seconds there was gold to claim then, and `today` how many
 * seconds he had worked that day. He stops while his storage is full.
 */
export function huntAfter(level: Level, stored: number, today: number, passed: number): Hunt {
  const free = Math.max(0, 60 * level.TotalTime - today);
  const untilFull = Math.max(0, (60 * level.GoldLimit) / level.GoldPermin - stored);
  const hunted = Math.min(passed, free, untilFull);
  const gold = goldOf(level, stored + hunted);
  return { gold, left: free - hunted, isOver: hunted >= free && gold === 0 };
}
