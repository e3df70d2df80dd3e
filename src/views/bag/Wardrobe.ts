import type { Rows } from '#common/forms/Rows';
import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import type { CannonRow } from '#rules/Tables';
import type { CannonStage } from '../profile/CannonStage';
import type { Wearable } from './wearables';

/** Lists cannons or wings, and shows how the chosen one looks together with the wings or the cannon that the player wears. */
export class Wardrobe extends Component {
  readonly mList!: Rows<Wearable>;
  readonly aniNode!: CannonStage;
  readonly nameLabel!: Label;
  readonly desLabel!: Label;

  /** Called when another cannon or wing is chosen. */
  onChosen: ((item: Wearable) => void) | null = null;
  /** Called when the chosen cannon or wing is tapped again. */
  onOpened: ((item: Wearable) => void) | null = null;
  /** Called when the button on a card is tapped. */
  onAsked: ((item: Wearable) => void) | null = null;

  private items: readonly Wearable[] = [];
  /** The cannon that is shown with a chosen wing, or the wing that is shown with a chosen cannon. */
  private worn: CannonRow | null = null;

  /** Fills the list and chooses the first entry. */
  fill(items: readonly Wearable[], worn: CannonRow | null): void {
    this.items = items;
    this.worn = worn;
    const [first] = items;
    if (first) this.choose(first);
    this.mList.scrollTo(0);
  }

  onItemClicked(item: Wearable): void {
    if (item.isChosen) this.onOpened?.(item);
    else this.choose(item);
  }

  onBtnClicked(item: Wearable): void {
    this.onAsked?.(item);
  }

  private choose(chosen: Wearable): void {
    for (const item of this.items) item.isChosen = item === chosen;
    this.mList.fill(this.items);
    const { row } = chosen;
    say(this.nameLabel, row.Name);
    say(this.desLabel, row.Desc);
    if (row.CannonType === 0) this.aniNode.show(row, this.worn);
    else this.aniNode.show(this.worn, row);
    this.onChosen?.(chosen);
  }
}
