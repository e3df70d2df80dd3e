import type { ClaimState } from '#common/forms/ClaimRow';
import type { ItemStrip } from '#common/forms/ItemStrip';
import { RowBase } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import type { InvitationRow } from '#rules/Tables';
import { growthText } from './growthText';

export interface Island {
  readonly row: InvitationRow;
  readonly state: ClaimState;
}

/** How far the islands are above or below the middle. */
const swing = 70;

/** An island on a new player's way, with its task and its award. */
export class GrowTaskItemScr extends RowBase<Island> {
  readonly itemNode!: Node;
  /** The paths to the next island, upwards and downwards. Only one of them is shown. */
  readonly up!: Node;
  readonly down!: Node;
  /** Shown behind an island whose award can be claimed. */
  readonly rays!: Node;
  readonly land!: Faces;
  readonly mark!: Faces;
  readonly award!: ItemStrip;
  readonly nameLabel!: Label;

  show({ row, state }: Island, index: number): void {
    const isLow = index % 2 === 1;
    this.itemNode.y = isLow ? -swing : swing;
    this.up.active = isLow;
    this.down.active = !isLow;
    this.land.shown = `${(index % 3) + 1}`;
    this.rays.active = state === 'claim';
    this.mark.shown = state;
    this.award.fill(row.Award, state === 'done');
    this.nameLabel.string = growthText(row);
  }
}
