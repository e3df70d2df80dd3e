import { Mgr } from '#common/Mgr';
import { FuncCfg } from '#data/FuncCfg';
import { Component } from '#engine/Component';
import type { ItemCard } from './ItemCard';

/** Shows an item's card beside the item. A tap outside the card closes it. */
export class Win3BagTips extends Component {
  readonly card!: ItemCard;

  init(itemId: number, x: number, y: number): void {
    this.node.setPosition(x, y);
    const row = FuncCfg.getItemDataByID(itemId);
    if (row) this.card.show(row);
    this.card.onSelling = () => Mgr.closeWin3();
  }

  onCloseBtnClicked(): void {
    Mgr.closeWin3();
  }
}
