/*
 * Decides on load which goods the two buttons sell and whether each is still for sale, from the
 * passes the player owns at that moment. A tap only notes the chosen goods in SaiJiInfoDate. The
 * buttons aren't recalculated, because the window closes once ownership changes.
 */
import type { BuyButton } from '#common/forms/BuyButton';
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import type { Label } from '#engine/text/Label';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { passes } from '#rules/season';

/** Sells the season's two passes. Players who have the first one pay less for the second. */
export class Win3SJZhiZun extends WinBase {
  readonly desLab1!: Label;
  /** Says when the pass brings its awards. */
  readonly terms!: Label;
  readonly leftBtn!: BuyButton;
  readonly rightBtn!: BuyButton;

  override onLoad(): void {
    const names = SaiJiInfoDate.looks.map(({ Name }) => i18nMgr._getLabel(Name));
    say(this.desLab1, FuncCfg.getPaymentCfgById(passes.supreme)?.gift_desc2 ?? '', ...names);
    const { GotSuper, GotGls, SeasonEndTime = '' } = SaiJiInfoDate.saiJiInfo ?? {};
    // Cuts off the year and its hyphen: YYYY-MM-DD becomes MM.DD.
    say(this.terms, 'season_pass_terms', SeasonEndTime.slice(5).replace('-', '.'));
    this.leftBtn.goods = passes.supreme;
    // Owning either pass ends the sale of the first one.
    this.leftBtn.setLeft(GotSuper || GotGls ? 0 : 1);
    this.rightBtn.goods = GotSuper ? passes.upgrade : passes.deluxe;
    this.rightBtn.setLeft(GotGls ? 0 : 1);
    LNotificationCenter.addObserver(this, NotifyKey.ZLINFO_UPDATE, () => {
      const { saiJiInfo } = SaiJiInfoDate;
      // Other updates, such as new points, leave the window open.
      if (saiJiInfo?.GotSuper !== GotSuper || saiJiInfo?.GotGls !== GotGls) this.close();
    });
  }

  /**
   * The name must match a field of this class, since it's used as the key.
   */
  onPayBtnClicked(_event: unknown, button: 'leftBtn' | 'rightBtn'): void {
    SaiJiInfoDate.payJiFeiPoint = this[button].goods;
  }
}
