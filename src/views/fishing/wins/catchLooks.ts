import type { DeadFish } from '#data/room/DeadFish';
import { getRealFishKindId } from '#data/room/fishKinds';
import { FishRole } from '#rules/room/FishRole';
import type { FishRow } from '#rules/Tables';

/** The way of death by which the leader of a stroke is told that has caught many kinds at once. */
export const stroke = 1012;

/** The kind whose row tells what a catch looks like. Some deaths make every fish the same; none is right for many kinds. */
export function kindOfCatch({ KindID = 0, Type = 0 }: Pick<DeadFish, 'KindID' | 'Type'>): number {
  if (Type === stroke) return 0;
  return getRealFishKindId(KindID, Type === FishRole.Turntable && KindID ? 0 : Type);
}

/** What a catch of some size looks and sounds like, before any show of its own. */
export interface CatchLook {
  /** Animation of the gold that bursts out of the fish. */
  burst: string;
  sound: string;
  /** The others hear it, too. */
  isLoud?: true;
  /** Seconds for which its own sound says enough: a plate that comes up meanwhile has no gong. */
  fanfare?: number;
  /** The screen trembles for the catcher. */
  shakes?: true;
}

const small: CatchLook = { burst: 'animation1', sound: 'effect/catch_small' };
const middling: CatchLook = { burst: 'animation2', sound: 'effect/catch_middle' };
const great: CatchLook = { burst: 'animation3', sound: 'effect/catch_big', isLoud: true, fanfare: 1.5, shakes: true };

/** Fish that burst are great catches, as are those without a row: several that were one catch. Those with a plate are middling. */
export function lookOf(row: FishRow | undefined): CatchLook {
  if (!row || row.effect2) return great;
  return row.effect3 ? middling : small;
}
