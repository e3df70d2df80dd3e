/*
 * Lists the gifts of the VIP levels and claims them. The server's record of claimed levels is
 * joined with the config table into rows, and a tap on one either sends the claim or offers an
 * upgrade.
 */
import type { Rows } from '../../../common/forms/Rows';
import { PageBase } from '../../../common/page/PageBase';
import { ConfigTables } from '../../../data/ConfigTables';
import { PlayerRecord } from '../../../data/PlayerRecord';
import { offerUpgrade } from './offerUpgrade';
import type { LevelGift } from './VipUpItemScr';

/** A gift for each VIP level, free for who has reached it. */
export class VipUpGiftScr extends PageBase {
  readonly list!: Rows<LevelGift>;

  override onLoad(): void {
    this.asks('VipGiftRecordResp', ({ Record }) => this.list.fill(levelGifts(Record)));
    this.earns('VipGiftUpGainReq');
  }

  onClaim({ level }: LevelGift): void {
    // Reads the level at the time of the tap, not the isReached of the row, which may be older.
    if (PlayerRecord.VipLevel() < level) offerUpgrade(level, 'tip_328');
    else this.sends('VipGiftUpGainReq', { GiftVipLevel: level });
  }
}

/** By their levels; those that were claimed come last. */
function levelGifts(claimed: readonly number[]): LevelGift[] {
  const gifts = ConfigTables.find('CfgVipPower').map(({ vipLevel, prize }) => ({
    level: vipLevel,
    awards: prize.map(([id, , count]) => [id, count ?? 0] as const),
    isClaimed: claimed.includes(vipLevel),
    isReached: vipLevel <= PlayerRecord.VipLevel(),
  }));
  // The sort is stable, so both groups keep the table's order: with level 1 claimed, 1, 2, 3
  // becomes 2, 3, 1.
  return gifts.toSorted((a, b) => Number(a.isClaimed) - Number(b.isClaimed));
}
