/*
 * Lists the tiger hunt's wares and the points reward from two server replies, and sends the
 * player's exchange or claim. onLoad registers both replies and what each success earns; the
 * buttons only send. The points reply is kept in part, which onGetBtnClicked needs later.
 */
import type { ItemStrip } from '#common/forms/ItemStrip';
import type { Rows } from '#common/forms/Rows';
import { withLengths } from '#common/items/awardItems';
import { alertTxt } from '#common/navigation/overlays';
import { WinBase } from '#common/windows/WinBase';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { tigerWares } from '#rules/activities/tigerHunt';
import { canPay, exchanged, type Ware, waresOf } from '../../worldBosses/wares';

/** Exchanges the tokens of the white tiger's hunt for goods, and pays a reward for many points. */
export class Win2AC3057Charge extends WinBase {
  readonly list!: Rows<Ware>;
  readonly needLab!: Label;
  readonly awards!: ItemStrip;

  private part: ResponseOf<'TigerKingPartInfoResp'> | null = null;

  override onLoad(): void {
    this.asks('TigerKingConvertInfoResp', (reply) => {
      const limited = i18nMgr._getLabel('game_203');
      // Ware ids count from 1 and tigerWares from 0, so ware 3 takes the limit in tigerWares[2]. A
      // ware without a row gets the label with no number.
      this.list.fill(waresOf(reply).map((ware) => ({ ...ware, title: `${limited} ${tigerWares[ware.ware - 1]?.times ?? ''}` })));
    });
    this.asks('TigerKingPartInfoResp', (part) => {
      this.part = part;
      say(this.needLab, 'hunt_points', fullNumber(part.cfgScore ?? 0));
      this.awards.fill(part.Info);
    });
    this.earns('TigerKingConvertReq', exchanged, {
      refusals: { tooFew: 'tip_521', tooOften: 'tip_877' },
    });
    this.earns('TigerKingPartResp', ({ AddAward, ShowAward }) => withLengths(AddAward, ShowAward), {
      refusals: { tooFew: 'hunt_too_few', early: 'hunt_too_few', taken: 'tip_140' },
    });
  }

  exchange(ware: Ware): void {
    if (canPay(ware)) this.sends('TigerKingConvertReq', { ID: ware.ware });
  }

  onGetBtnClicked(): void {
    const { part } = this;
    // Until the points reply has arrived there is no target to compare with, so a tap does
    // nothing.
    if (!part) return;
    // Reaching the target exactly is enough: with a target of 500, 499 points bring the message
    // and 500 send the claim.
    if ((part.selfScore ?? 0) < (part.cfgScore ?? 0)) alertTxt('hunt_too_few');
    else this.sends('TigerKingPartResp');
  }
}
