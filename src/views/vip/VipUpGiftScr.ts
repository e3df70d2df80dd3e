import type { Rows } from '#common/forms/Rows';
import { PageBase } from '#common/page/PageBase';
import { PlayerRecord } from '#data/PlayerRecord';
import { type LevelGift, levelGifts } from '#data/vipGifts';
import { offerUpgrade } from './offerUpgrade';

/** Lists the gifts of all VIP levels. Players who have reached a level get its gift for free. */
export class VipUpGiftScr extends PageBase {
  readonly list!: Rows<LevelGift>;

  override onLoad(): void {
    this.asks('VipGiftRecordResp', ({ Record }) => this.list.fill(levelGifts(Record)));
    this.earns('VipGiftUpGainReq');
  }

  onClaim({ level }: LevelGift): void {
    if (PlayerRecord.VipLevel() < level) offerUpgrade(level, 'tip_328');
    else this.sends('VipGiftUpGainReq', { GiftVipLevel: level });
  }
}
