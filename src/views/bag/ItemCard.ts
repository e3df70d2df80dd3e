/*
 * Shows one item's picture, texts and amount, and sets up a single button from the action that
 * `itemActions` finds for it. The last item shown is remembered, so that the card can redraw
 * itself when the bag changes and the button knows what to act on.
 */
import { setSpriteFrame } from '#common/res/loading';
import { resPaths } from '#common/res/resPaths';
import { BagData } from '#data/BagData';
import { Component } from '#engine/Component';
import type { Button } from '#engine/controls/Button';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { ItemId } from '#rules/ItemId';
import type { ItemRow } from '#rules/Tables';
import { act, actionName, actionOf, canAct, spends } from './itemActions';

/** How many shards are needed for a phone. */
const phoneShard = { item: ItemId.PhoneShard, needed: 10 };

/** Describes an item, and offers what can be done with it. */
export class ItemCard extends Component {
  readonly itemIcon!: Sprite;
  readonly nameLabel!: Label;
  readonly kindLabel!: Label;
  readonly numLabel!: Label;
  readonly contentLabel!: Label;
  readonly btnHandle!: Button;
  readonly labHandle!: Label;

  /** Called when the player sells the item, for a card that closes then. */
  onSelling: (() => void) | null = null;

  private row: ItemRow | null = null;

  override onLoad(): void {
    // The bag can change before any item has been shown, and then there is nothing to redraw.
    LNotificationCenter.addObserver(this, NotifyKey.ON_BAG_DATA_UPDATE, () => this.row && this.show(this.row));
  }

  show(row: ItemRow): void {
    this.row = row;
    const count = BagData.getItemCnt(row.ID);
    setSpriteFrame(this.itemIcon, resPaths.imgItemPath(row.ID));
    say(this.nameLabel, row.Name);
    say(this.contentLabel, row.Description);
    // Phone shards show their progress in place of the item's type: 4 shards give "4/10".
    if (row.ID === phoneShard.item) say(this.kindLabel, `${count}/${phoneShard.needed}` as string);
    else say(this.kindLabel, 'tip_350', row.TypeTitle);
    this.numLabel.string = `${i18nMgr._getLabel('tip_284')}: ${count}`;
    const action = actionOf(row);
    this.btnHandle.node.active = action !== null;
    // The button is hidden at this point, so its old text and state can stay.
    if (!action) return;
    this.btnHandle.interactable = canAct(action);
    // Having none of an item that the action would spend only changes the button's look. Whether
    // it reacts to taps depends on `canAct` alone.
    this.btnHandle.looksOff = count === 0 && spends(action);
    say(this.labHandle, actionName(action, row));
  }

  onClickHandle(): void {
    // The action is worked out again at the tap and not kept from `show`. Before the first `show`
    // there is no row, and the tap does nothing.
    const action = this.row && actionOf(this.row);
    if (this.row && action) act(action, this.row, this);
  }
}
