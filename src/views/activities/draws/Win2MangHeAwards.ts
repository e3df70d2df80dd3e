import type { Winnable } from '#common/forms/PrizeCell';
import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import { CannonData } from '#data/CannonData';
import { FuncCfg } from '#data/FuncCfg';

/** An item, its amount, for how many seconds it lasts, and the effect that it is shown with. */
export type BoxPrize = readonly [id: number, count: number, seconds?: number, light?: number];

/** Shows what one of the lucky boxes may contain. */
export class Win2MangHeAwards extends WinBase {
  readonly list!: Rows<Winnable>;

  private prizes: readonly BoxPrize[] = [];

  setRewardList(prizes: readonly BoxPrize[]): void {
    this.prizes = prizes;
  }

  override onLoad(): void {
    this.list.fill(
      this.prizes.map(([ID, Counts, Expire = 0, Light = 0]) => ({
        award: { ID, Counts, Expire, Light },
        text: (CannonData.getCfg(ID) ?? FuncCfg.getItemDataByID(ID))?.Name,
        great: Light > 1,
      })),
    );
  }
}
