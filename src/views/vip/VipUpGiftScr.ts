import type { Rows } from '#common/forms/Rows';
import { PageBase } from '#common/page/PageBase';
import { PlayerRecord } from '#data/PlayerRecord';
import { type LevelGift, levelGifts } from '#data/vipGifts';
import { offerUpgrade } from './offerUpgrade';

/** A gift for each VIP level, free for who has reached it. */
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
