import { RowBase } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { hideNickStr } from '#GameUtils/texts';

/** A player who has codes for the draw. */
export interface Holder {
  /** The place in the ranking, or 0 for players without one. */
  readonly place: number;
  readonly name: string;
  readonly codes: number;
  /** The chance of winning the first prize, in hundredths of a percent. */
  readonly rate: number;
  /** Whether this is the player who is looking. All other names are partly hidden. */
  readonly own?: boolean;
}

/** Shows how many codes a player has, and the chance of winning the first prize. */
export class Win2YuQuanFuDaiRightItem extends RowBase<Holder> {
  readonly frame!: Faces;
  readonly medal!: Faces;
  readonly wsbImg!: Node;
  readonly words!: Label;
  readonly count!: Label;
  readonly chance!: Label;

  show({ place, name, codes, rate, own = false }: Holder): void {
    const best = place >= 1 && place <= 3;
    this.frame.shown = own ? 'own' : best ? `rank_${place}` : 'row';
    this.medal.node.active = place > 0;
    this.medal.shown = best ? `${place}` : 'other';
    this.medal.string = `${place}`;
    this.wsbImg.active = place <= 0;
    this.words.string = own ? name : hideNickStr(name);
    this.count.string = `${codes}`;
    this.chance.string = `${(rate / 100).toFixed(2)}%`;
  }
}
