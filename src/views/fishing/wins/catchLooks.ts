import type { DeadFish } from '#data/room/DeadFish';
import { getRealFishKindId } from '#data/room/fishKinds';
import { FishRole } from '#rules/room/FishRole';
import type { FishRow } from '#rules/Tables';

/** The way of death of a fish that has caught all other fish together with itself. The whole catch is shown as its win. */
export const stroke = 1012;

/**
 * Returns the kind whose row in the table says what a catch looks like, because some ways of death look the same for every fish. Returns 0
 * for a catch of many kinds, which has no row.
 */
export function kindOfCatch({ KindID = 0, Type = 0 }: Pick<DeadFish, 'KindID' | 'Type'>): number {
  if (Type === stroke) return 0;
  return getRealFishKindId(KindID, Type === FishRole.Turntable && KindID ? 0 : Type);
}

/** What a catch looks and sounds like before its show. */
export interface CatchLook {
  /** The animation of the gold that bursts out of the fish. */
  burst: string;
  sound: string;
  /** Whether other players hear it, too. */
  isLoud?: true;
  /** The length of the sound in seconds. A plate that appears meanwhile makes no sound. */
  fanfare?: number;
  /** Whether the catcher's screen shakes. */
  shakes?: true;
}

const small: CatchLook = { burst: 'animation1', sound: 'effect/catch_small' };
const middling: CatchLook = { burst: 'animation2', sound: 'effect/catch_middle' };
const great: CatchLook = { burst: 'animation3', sound: 'effect/catch_big', isLoud: true, fanfare: 1.5, shakes: true };

/**
 * Returns the looks by size: great for fish that burst and for catches without a row, middling for other fish with a plate, and small for
 * the rest.
 */
export function lookOf(row: FishRow | undefined): CatchLook {
  if (!row || row.effect2) return great;
  return row.effect3 ? middling : small;
}
