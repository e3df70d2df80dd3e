import type { Label } from '#engine/text/Label';
import { FishTag } from './FishTag';

/** The number of coupons that a fish brings, written below it. */
export class FishCoupons extends FishTag {
  protected readonly above = -112;
  count!: Label;

  override onLoad(): void {
    this.count.string = String(this.fish.Times);
  }
}
