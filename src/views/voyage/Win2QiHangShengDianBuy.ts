import type { BuyButton } from '#common/forms/BuyButton';
import type { ItemStrip } from '#common/forms/ItemStrip';
import type { Ladder } from '#common/forms/Ladder';
import type { PrizeState } from '#common/forms/LadderStep';
import { WinBase } from '#common/windows/WinBase';
import { ConfigTables } from '#data/ConfigTables';
import type { ResponseOf } from '#proto/messages';
import { activityRow } from '#rules/activities';

/** Lists the awards of all levels of deeds: those for everybody, and those of the second track, which can be bought here. */
export class Win2QiHangShengDianBuy extends WinBase {
  readonly list!: Ladder;
  /** The total of each track. */
  readonly totals!: ItemStrip[];
  readonly payBtn!: BuyButton;

  override onLoad(): void {
    this.asks('CSBYCJInfo', (info) => this.show(info));
    // After the voyage, deeds don't count any more. The second track isn't sold then, because its levels can't be reached.
    this.asks(
      'CSQHSDSignInfo',
      ({ Days = 0 }) => {
        this.payBtn.node.active = Days <= activityRow('voyage').days;
      },
      { Category: 1 },
    );
    const all = ConfigTables.find('cfgcjdj').find(({ AchieveLevel }) => AchieveLevel === 0);
    this.totals.forEach((total, i) => {
      total.fill(i === 0 ? all?.AchieveAward1 : all?.AchieveAward2);
    });
  }

  private show({ AchieveLevel = 0, CurAchieveLevel = 0, IsBuy }: ResponseOf<'CSBYCJInfo'>): void {
    const levels = ConfigTables.find('cfgcjdj').filter((row) => row.AchieveLevel > 0);
    this.list.fill(
      levels.map(({ AchieveLevel: level, AchieveAward1, AchieveAward2 }) => {
        const state: PrizeState = level <= CurAchieveLevel ? 'done' : 'ahead';
        return {
          level,
          state: level < AchieveLevel ? 'reached' : level === AchieveLevel ? 'now' : 'ahead',
          great: level % 10 === 0,
          tracks: [
            { awards: AchieveAward1, state },
            { awards: AchieveAward2, state: IsBuy ? state : 'locked' },
          ],
        };
      }),
    );
    this.list.scrollTo(Math.max(0, AchieveLevel - 2));
    this.payBtn.setLeft(IsBuy ? 0 : 1);
  }
}
