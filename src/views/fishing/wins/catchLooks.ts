import type { DeadFish } from '#data/room/DeadFish';
import { getRealFishKindId } from '#data/room/fishKinds';
import { FishRole } from '#rules/room/FishRole';
import type { FishRow } from '#rules/Tables';

/** The way of death of a fish that has caught all others with it: many kinds at once are told as its win. */
export const stroke = 1012;

/** The kind whose row says what a catch looks like. Some deaths look the same for every fish. Many kinds at once have no row: 0. */
export function kindOfCatch({ KindID = 0, Type = 0 }: Pick<DeadFish, 'KindID' | 'Type'>): number {
  if (Type === stroke) return 0;
  return getRealFishKindId(KindID, Type === FishRole.Turntable && KindID ? 0 : Type);
}

/** What a catch of some size looks and sounds like, before any show of its own. */
export interface CatchLook {
  /** Animation of the gold that bursts out of the fish. */
  burst: string;
  sound: string;
  /** Other players at the table hear it, too. */
  isLoud?: true;
  /** Seconds that its sound lasts. A plate that comes up meanwhile has no gong. */
  fanfare?: number;
  /** The screen trembles for the catcher. */
  shakes?: true;
}

const small: CatchLook = { burst: 'animation1', sound: 'effect/catch_small' };
const middling: CatchLook = { burst: 'animation2', sound: 'effect/catch_middle' };
const great: CatchLook = { burst: 'animation3', sound: 'effect/catch_big', isLoud: true, fanfare: 1.5, shakes: true };

/** Fish that burst are great catches, and so are many kinds at once, which have no row. Other fish with a plate are middling. */
export function lookOf(row: FishRow | undefined): CatchLook {
  if (!row || row.effect2) return great;
  return row.effect3 ? middling : small;
}
