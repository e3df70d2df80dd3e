import type { Fish, FishRecord } from './Fish';
import type { Sea } from './Sea';

/** Whether the fish may die along with others. Only small and middling fish may, because nobody hopes for a great win from them. */
export function isCommon({ swimmer: { role } }: Fish): boolean {
  return role === 'small' || role === 'middling';
}

/**
 * Lets fish die of something whose win is fixed already. Takes those whose worth fits into so many coins, and returns their records and
 * what they are worth together.
 */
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
