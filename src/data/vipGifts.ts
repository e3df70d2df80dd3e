import { ConfigTables } from './ConfigTables';
import { prizeOf } from './offerPrize';
import { PlayerRecord } from './PlayerRecord';

/** The gift of a VIP level, free for who has reached it. */
export interface LevelGift {
  readonly level: number;
  readonly awards: readonly (readonly [id: number, count: number])[];
  readonly state: 'claim' | 'ahead' | 'done';
}

/** By their levels; those that were claimed come last. */
export function levelGifts(claimed: readonly number[]): LevelGift[] {
  const gifts = ConfigTables.find('CfgVipPower').map((row): LevelGift => {
    const { vipLevel } = row;
    const awards = prizeOf(row);
    if (claimed.includes(vipLevel)) return { level: vipLevel, awards, state: 'done' };
    return { level: vipLevel, awards, state: vipLevel <= PlayerRecord.VipLevel() ? 'claim' : 'ahead' };
  });
  return gifts.toSorted((a, b) => Number(a.state === 'done') - Number(b.state === 'done'));
}
