import { priceBefore, sayDiscount } from '#common/charges/discounts';
import type { Pack } from '#common/forms/PackCard';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { ActivityData } from '#data/ActivityData';
import type { Label } from '#engine/text/Label';
import { activityRow } from '#rules/activities';
import { lovePacks, TRIAL_PACK } from '#rules/love';
import { sayPeriod } from '../activities/ActivityTab';
import { endsWith } from '../festivals/endFestival';

/** Sells the lovers' packs. The largest one opens their trial. */
export class Win1QiXiGift extends WinBase {
  readonly packs!: Rows<Pack>;
  /** Says when the festival ends. The trial ends with it, no matter when the pack was bought. */
  readonly period!: Label;

  override onLoad(): void {
    this.needsRoom();
    const { id = 0 } = activityRow('love');
    const feast = ActivityData.getActivityListById(id);
    if (feast) sayPeriod(this.period, feast);
    endsWith(this, [id]);
    this.asks('SCGetQiXiGift', ({ GiftInfo }) => {
      const bought = GiftInfo.flatMap(({ GoodsId = 0, IsBuy }) => (IsBuy ? [GoodsId] : []));
      // The room announces the trial that the pack opens.
      if (bought.includes(TRIAL_PACK)) this.close();
      else this.fill(bought);
    });
  }

  onYLBtnClicked(_event: unknown, preview: string): void {
    Mgr.showWin2(preview === '0' ? 'Win2QixiYulan' : 'Win2QixiYulan2');
  }

  private fill(bought: readonly number[]): void {
    this.packs.fill(
      lovePacks.map(({ goods, title, discount, awards }) => ({
        goods,
        title,
        awards,
        note: goods === TRIAL_PACK ? 'game_982' : '',
        was: priceBefore(goods, discount),
        seal: sayDiscount(discount),
        limit: [Number(bought.includes(goods)), 1],
      })),
    );
  }
}
