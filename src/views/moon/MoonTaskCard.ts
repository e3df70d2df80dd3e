import { type Claim, ClaimRow } from '#common/forms/ClaimRow';
import type { Node } from '#engine/Node';

/** How much lower every second lantern hangs. */
const lower = 60;

/** A task of the moon festival, shown on a lantern. */
export class MoonTaskCard extends ClaimRow {
  readonly lantern!: Node;

  override show(claim: Claim, index = 0): void {
    super.show(claim);
    this.lantern.y = ((index % 2 === 0 ? 1 : -1) * lower) / 2;
  }
}
