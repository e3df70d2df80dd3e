/*
 * Fills a list once from the rules' table of rose prizes, without asking the server.
 */
import type { Winnable } from '#common/forms/PrizeCell';
import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import { rosePrizes } from '#rules/roses';

/** Shows what a rose may bring. */
export class Win2QixiAwards extends WinBase {
  readonly list!: Rows<Winnable>;

  override onLoad(): void {
    // Only a Light above 1 marks a great prize.
    this.list.fill(rosePrizes.map(([ID, Counts, Expire = 0, Light = 0]) => ({ award: { ID, Counts, Expire, Light }, great: Light > 1 })));
  }
}
