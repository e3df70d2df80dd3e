import type { Fish, FishRecord } from './Fish';
import type { Sea } from './Sea';

/** Whether a show may take it along: nobody has played for it, so it is worth little. */
export function isCommon({ swimmer: { role } }: Fish): boolean {
  return role === 'small' || role === 'middling';
}

/** Fish die of something that pays by itself: those whose worth fits into so many coins, and what they are worth together. */
export function takeAlong(
  sea: Sea,
  fish: readonly Fish[],
  price: number,
  coins: number,
  most = Number.POSITIVE_INFINITY,
): { DeadInfo: FishRecord[]; taken: number } {
  const DeadInfo: FishRecord[] = [];
  let taken = 0;
  for (const one of fish) {
    const [Times] = one.swimmer.kind.worth;
    const Score = Times * price;
    if (!isCommon(one) || taken + Score > coins || DeadInfo.length === most) continue;
    taken += Score;
    sea.caught(one);
    DeadInfo.push({ ...one.record, Type: 0, Times, Score });
  }
  return { DeadInfo, taken };
}
