import type { Claim, ClaimRow } from '#common/forms/ClaimRow';
import type { Pack, PackCard } from '#common/forms/PackCard';
import { RowBase } from '#common/forms/Rows';

/** A free award. It is claimed with the id of the pack beside it. */
export interface FreeAward extends Claim {
  readonly goods: number;
}

export interface Rebate {
  readonly claim: FreeAward;
  readonly pack: Pack;
}

/** A step of the carnival's rebate: the free award on the left, the pack on the right. */
export class LcflItemInfo extends RowBase<Rebate> {
  readonly claim!: ClaimRow;
  readonly pack!: PackCard;

  show({ claim, pack }: Rebate, index: number): void {
    // The claim's buttons call the page through the list of this row.
    if (this.rows) this.claim.fill(this.rows, claim, index);
    this.pack.show(pack);
  }
}
