import type { Offer } from '#common/forms/BarterOffer';
import type { Pack } from '#common/forms/PackCard';
import { packFrom } from '#common/forms/packFrom';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { gameJump } from '#common/navigation/jump';
import { WinBase } from '#common/windows/WinBase';
import { ActivityData } from '#data/ActivityData';
import { BagData } from '#data/BagData';
import { FuncCfg } from '#data/FuncCfg';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { OfferFamily } from '#rules/OfferFamily';
import type { Source } from './PassSource';

/** The type of sources that are rooms. All others are activities. */
const room = 1;
const refusals = { tooFew: 'voyage_no_pieces', unknown: 'tip_23', over: 'tip_60' } as const;

/** Shows how to get certificates for the ships of the idle voyage: they can be made from pieces, bought, or won elsewhere. */
export class Win2AC3062Recharge extends WinBase {
  readonly pieces!: Rows<Offer>;
  readonly packs!: Rows<Pack>;
  readonly rooms!: Rows<Source>;
  readonly activities!: Rows<Source>;

  private needed = 0;

  override onLoad(): void {
    const sources = FuncCfg.findCfg('CfgActivityJump');
    this.rooms.fill(sources.filter(({ TypeId }) => TypeId === room));
    this.activities.fill(sources.filter(({ TypeId }) => TypeId !== room));
    this.asks('GuaJiConvertVoucherInfoResp', (reply) => this.show(reply));
    this.earns('GuaJiConvertVoucherResp', ({ Voucher1 = 0 }) => [{ ID: ItemId.SailingPass, Counts: Voucher1 }], { refusals });
  }

  onExchangeBtnClicked(): void {
    if (BagData.getItemCnt(ItemId.SailingPiece) >= this.needed) this.sends('GuaJiConvertVoucherResp');
    else Mgr.alertTxt(refusals.tooFew);
  }

  onSource({ TypeId, GoTarget }: Source): void {
    if (TypeId === room) {
      gameJump({ GoType: TypeId, GoTarget });
      return;
    }
    // The activity may not be running today.
    if (ActivityData.isActivityOpen(GoTarget)) LNotificationCenter.postNotification(NotifyKey.ChangeActivity, GoTarget);
    else Mgr.alertTxt('tip_35');
    this.close();
  }

  private show({ Voucher0 = 0, List: [rule] }: ResponseOf<'GuaJiConvertVoucherInfoResp'>): void {
    this.needed = rule?.Cost ?? 0;
    BagData.setItemCnt(ItemId.SailingPiece, Voucher0);
    // After the last day, certificates are useless. That day may end while this window is open.
    const locked = ActivityData.isActivityLastDay(3062) ? 'tip_60' : undefined;
    const packs = FuncCfg.getPaymentCfg(OfferFamily.Certificates);
    this.packs.fill(packs.map((pack): Pack => ({ ...packFrom(pack), seal: '-50%', locked })));
    this.pieces.fill([{ cost: [ItemId.SailingPiece, this.needed], have: Voucher0, awards: [rule?.PropID ?? 0, 1] }]);
  }
}
