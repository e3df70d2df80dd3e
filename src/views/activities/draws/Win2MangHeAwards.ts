import type { Winnable } from '#common/forms/PrizeCell';
import type { Rows } from '#common/forms/Rows';
import type { Awards } from '#common/items/awardItems';
import { WinBase } from '#common/windows/WinBase';
import { CannonData } from '#data/CannonData';
import { FuncCfg } from '#data/FuncCfg';

/** An item, how many, for how many seconds, and how it sparkles. */
export type BoxPrize = readonly [id: number, count: number, seconds?: number, light?: number];

/** What may be in one of the lucky boxes. */
export class Win2MangHeAwards extends WinBase {
  readonly list!: Rows<Winnable>;

  private prizes: readonly BoxPrize[] = [];

  setRewardList(prizes: readonly BoxPrize[]): void {
    this.prizes = prizes;
  }

  override onLoad(): void {
    this.list.fill(
      this.prizes.map((award) => ({
        award: award as Awards,
        text: (CannonData.getCfg(award[0]) ?? FuncCfg.getItemDataByID(award[0]))?.Name,
        great: (award[3] ?? 0) > 1,
      })),
    );
  }
}
