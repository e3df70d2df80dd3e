import type { Rows } from '#common/forms/Rows';
import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import type { CannonRow } from '#rules/Tables';
import type { CannonStage } from '../profile/CannonStage';
import type { Wearable } from './wearables';

/** Cannons or wings to choose from, and how the chosen one looks with the rest of what is worn. */
export class Wardrobe extends Component {
  readonly mList!: Rows<Wearable>;
  readonly aniNode!: CannonStage;
  readonly nameLabel!: Label;
  readonly desLabel!: Label;

  /** Another one has been chosen. */
  onChosen: ((item: Wearable) => void) | null = null;
  /** The chosen one was tapped once more. */
  onOpened: ((item: Wearable) => void) | null = null;
  /** A card's own button. */
  onAsked: ((item: Wearable) => void) | null = null;

  private items: readonly Wearable[] = [];
  /** What a chosen wing hangs on, or what hangs on a chosen cannon. */
  private worn: CannonRow | null = null;

  /** Chooses the first one. */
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
