import type { Claim, ClaimRow } from '../../common/forms/ClaimRow';
import type { Pack, PackCard } from '../../common/forms/PackCard';
import { RowBase } from '../../common/forms/Rows';

export interface Rebate {
  readonly goods: number;
  readonly claim: Claim;
  readonly pack: Pack;
}

/** What an amount brings: an award at the left, a pack at the right. */
export class LcflItemInfo extends RowBase<Rebate> {
  readonly claim!: ClaimRow;
  readonly pack!: PackCard;

  show({ claim, pack }: Rebate): void {
    this.claim.show(claim);
    this.pack.show(pack);
  }
}
