import type { Toggle } from '#engine/controls/Toggle';
import type { Label } from '#engine/text/Label';
import type { BoxTrack } from '../../common/forms/BoxTrack';
import type { Pack } from '../../common/forms/PackCard';
import type { Rows } from '../../common/forms/Rows';
import { alertTxt } from '../../common/mgr/overlays';
import { PageBase } from '../../common/page/PageBase';
import { FuncCfg } from '../../data/FuncCfg';
import { luckyBags } from '../../data/moon';
import { i18nMgr } from '../../i18n/i18nMgr';
import { say } from '../../i18n/say';

/** Other packs on each of seven days, and lucky bags for the energy that comes with them. */
export class ModuleHHYYZhongQiuYingFu extends PageBase {
  readonly days!: Toggle[];
  readonly packs!: Rows<Pack>;
  readonly points!: Label;
  readonly bags!: BoxTrack;

  private openDays = 0;
  private day = 1;

  override onLoad(): void {
    this.asks('CSGetOpenDay', ({ Day = 1 }) => {
      if (Day === this.openDays) return;
      Object.assign(this, { openDays: Day, day: Day });
      this.showDays();
      this.refresh();
    });
    this.asks(
      'CSGetZhongQiuYingFu',
      ({ GiftInfo, MyEnergy = 0 }) => {
        this.packs.fill(
          GiftInfo.map(({ GiftId = 0, BuyTimes = 0, LimitTimes = 0 }) => {
            const { gift_title_res, prize } = FuncCfg.getPaymentCfgById(GiftId) ?? { gift_title_res: '', prize: [] };
            return { goods: GiftId, title: gift_title_res, awards: prize as [number, number][], limit: [BuyTimes, LimitTimes] as const };
          }),
        );
        say(this.points, 'game_1263', MyEnergy);
        // Only the greatest that is reached can be opened: it takes its energy.
        const best = luckyBags.findLastIndex(({ energy }) => MyEnergy >= energy);
        this.bags.fill(
          MyEnergy,
          luckyBags.map(({ energy, gold, experience }, i) => ({
            at: energy,
            awards: [
              [0, gold],
              [10774, experience],
            ] as const,
            taken: i < best,
          })),
        );
      },
      () => ({ Id: this.day }),
    );
    this.earns('CSOpenEnergyGift');
  }

  onDay(_event: unknown, day: string): void {
    const chosen = Number(day);
    if (chosen > this.openDays) {
      alertTxt(i18nMgr._getLabel('game_1265', [chosen]));
      this.showDays();
      return;
    }
    this.day = chosen;
    this.refresh();
  }

  onBag(): void {
    this.plays(async () => {
      await this.ask('CSOpenEnergyGift');
      await this.celebrate();
    });
  }

  private showDays(): void {
    this.days.forEach((toggle, i) => {
      toggle.isChecked = i + 1 === this.day;
      toggle.node.opacity = i < this.openDays ? 255 : 130;
    });
  }
}
