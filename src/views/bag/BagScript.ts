/*
 * Loads the bag from the server, lists its items and passes the chosen one to the card. Each new
 * bag answer rebuilds the items and chooses the first, while a mere change of amounts keeps both
 * the items and the choice.
 */
import type { Rows } from '#common/forms/Rows';
import { PageBase } from '#common/page/PageBase';
import { BagData } from '#data/BagData';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { type BagItem, bagItems } from './bagItems';
import type { ItemCard } from './ItemCard';

/** Shows the player's items, and what can be done with the chosen one. */
export class BagScript extends PageBase {
  readonly mList!: Rows<BagItem>;
  readonly card!: ItemCard;

  private items: BagItem[] = [];

  override onLoad(): void {
    this.hears('BackPackResp', () => {
      this.items = bagItems();
      const [first] = this.items;
      this.card.node.active = first !== undefined;
      if (first) this.onBagItemChecked(first);
    });
    LNotificationCenter.addObserver(this, NotifyKey.ON_BAG_DATA_UPDATE, this.recount);
    this.sends('BackPackResp');
  }

  onBagItemChecked(chosen: BagItem): void {
    // Compares objects, not IDs, so `chosen` must come from the current `items`.
    for (const item of this.items) item.isChosen = item === chosen;
    this.mList.fill(this.items);
    this.card.show(chosen.row);
  }

  /**
   * An item whose count falls to 0 stays in the list until the next `BackPackResp`. The card isn't
   * touched, because it observes the same notification itself.
   */
  private recount(): void {
    for (const item of this.items) item.count = BagData.getItemCnt(item.row.ID);
    this.mList.fill(this.items);
  }
}
