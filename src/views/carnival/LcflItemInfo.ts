import type { Claim, ClaimRow } from '#common/forms/ClaimRow';
import type { Pack, PackCard } from '#common/forms/PackCard';
import { RowBase } from '#common/forms/Rows';

/** Its number is that of the pack beside it. */
export interface FreeAward extends Claim {
  readonly goods: number;
}

export interface Rebate {
  readonly claim: FreeAward;
  readonly pack: Pack;
}

/** A step of the carnival's rebate, what an amount brings: an award at the left, a pack at the right. */
export class LcflItemInfo extends RowBase<Rebate> {
  readonly claim!: ClaimRow;
  readonly pack!: PackCard;

  show({ claim, pack }: Rebate, index: number): void {
    // Its buttons reach the page through the same list.
    if (this.rows) this.claim.fill(this.rows, claim, index);
    this.pack.show(pack);
  }
}
