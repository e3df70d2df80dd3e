import type { RankList } from '#common/forms/RankList';
import { WinBase } from '#common/windows/WinBase';
import type { Toggle } from '#engine/controls/Toggle';
import { blue, red } from '#rules/camps';
import { campRow } from './campRow';

/** Who has given a camp most, today or in total. */
export class Win2DErank extends WinBase {
  readonly camps!: Toggle[];
  /** Of today, and of the whole battle. */
  readonly kinds!: Toggle[];
  readonly ranks!: RankList;

  private camp: number = red;
  private isWhole = false;

  /** Begins with that camp, and with the whole battle when that is decided. */
  setActiveInfo(camp: number, isWhole: boolean): void {
    Object.assign(this, { camp, isWhole });
  }

  override onLoad(): void {
    this.camps.forEach((toggle, i) => {
      toggle.isChecked = i + 1 === this.camp;
    });
    this.kinds.forEach((toggle, i) => {
      toggle.isChecked = (i === 1) === this.isWhole;
    });
    this.asks(
      'DDSnowmanRankInfoReq',
      ({ RankData, CampState, UserRankInfo }) =>
        this.ranks.fill(RankData.map(campRow), CampState === this.camp && UserRankInfo ? campRow(UserRankInfo) : null),
      // 5 and 6 are those of the day, 7 and 8 those of the whole battle.
      () => ({ InfoType: (this.isWhole ? 6 : 4) + this.camp }),
    );
  }

  onCamp(_event: unknown, camp: string): void {
    this.camp = camp === '2' ? blue : red;
    this.refresh();
  }

  onToggleChecked(_event: unknown, kind: string): void {
    this.isWhole = kind === '2';
    this.refresh();
  }
}
