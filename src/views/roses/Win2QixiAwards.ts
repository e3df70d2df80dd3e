import type { Winnable } from '#common/forms/PrizeCell';
import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import { rosePrizes } from '#rules/roses';

/** What a rose may bring. */
export class Win2QixiAwards extends WinBase {
  readonly list!: Rows<Winnable>;

  override onLoad(): void {
    this.list.fill(rosePrizes.map(([item, count, seconds = 0, light = 0]) => ({ award: [item, count, seconds], great: light > 1 })));
  }
}
