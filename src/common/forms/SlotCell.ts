import type { Node } from '#engine/Node';
import type { Awards } from '../items/awardItems';
import type { ItemStrip } from './ItemStrip';
import { RowBase } from './Rows';

/** A place for a prize, or a prize that can be put into such a place. */
export interface Slot {
  /** The prize, or undefined in an empty place. */
  readonly award?: Awards;
  /** How many stars a prize for this place must have. */
  readonly stars?: number;
  /** now: this one is selected. taken: the prize has been put into a place and can't be tapped. */
  readonly state?: 'now' | 'taken';
  /** Whether a tap replaces the prize by another one. */
  readonly canChange?: boolean;
}

/** A cell of `Slots`. */
export class SlotCell extends RowBase<Slot> {
  readonly award!: ItemStrip;
  readonly plus!: Node;
  readonly light!: Node;
  readonly swap!: Node;
  readonly stamp!: Node;
  readonly stars!: Node[];

  show({ award, stars = 0, state, canChange = false }: Slot): void {
    this.award.explains = false;
    this.award.fill(award, state === 'taken');
    this.plus.active = !award;
    this.light.active = state === 'now';
    this.swap.active = canChange;
    this.stamp.active = state === 'taken';
    this.stars.forEach((star, i) => {
      star.active = i < stars;
    });
  }

  onTap(): void {
    if (this.data?.state !== 'taken') this.act(null, 'tap');
  }
}
