import { type Pack, PackCard } from '#common/forms/PackCard';
import type { Node } from '#engine/Node';

/** Shows several packs one at a time. After the last one comes the first one again. */
export class OfferPager extends PackCard {
  readonly arrows!: Node;

  /** Called when the player orders a pack. */
  ordered: ((pack: Pack) => void) | null = null;

  private packs: readonly Pack[] = [];
  private at = 0;

  /** Shows these packs. Hides everything if there are none. */
  offer(packs: readonly Pack[]): void {
    const shown = this.packs[this.at]?.goods;
    this.packs = packs;
    this.node.active = packs.length > 0;
    this.arrows.active = packs.length > 1;
    this.turnTo(
      Math.max(
        0,
        packs.findIndex(({ goods }) => goods === shown),
      ),
    );
  }

  onTurn(_event: unknown, by: string): void {
    this.turnTo(this.at + Number(by));
  }

  onOrdered(): void {
    const pack = this.packs[this.at];
    if (pack) this.ordered?.(pack);
  }

  private turnTo(at: number): void {
    const { length } = this.packs;
    this.at = (at + length) % (length || 1);
    const pack = this.packs[this.at];
    if (pack) this.show(pack);
  }
}
