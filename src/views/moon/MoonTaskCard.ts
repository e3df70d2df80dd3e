import { type Claim, ClaimRow } from '#common/forms/ClaimRow';
import type { Node } from '#engine/Node';

/** How far every second one hangs below its neighbours. */
const lower = 60;

/** A task of the full moon, a lantern among others. */
export class MoonTaskCard extends ClaimRow {
  readonly lantern!: Node;

  override show(claim: Claim, index = 0): void {
    super.show(claim);
    this.lantern.y = ((index % 2 === 0 ? 1 : -1) * lower) / 2;
  }
}
