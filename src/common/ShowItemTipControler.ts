/*
 * Turns clicks on a node into a tip about the item whose id is set here.
 */
import { Component } from '#engine/Component';
import { Button } from '#engine/controls/Button';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { showItemTipsByID } from './mgr/tips';
import { doubleClickAvoid } from './utils/clicks';

/** Explains an item when its node is tapped. */
export class ShowItemTipControler extends Component {
  static override readonly requires = [Button];

  /** The item; -1 for none. */
  popId = -1;

  override onLoad(): void {
    this.node.events.on('click', this.onItemClicked, this);
  }

  onItemClicked(event: TouchEvent): void {
    // The id is read at each click, so it may be set after onLoad. Without an item, the event
    // isn't passed to doubleClickAvoid either.
    if (this.popId === -1) return;
    doubleClickAvoid(event);
    showItemTipsByID(this.node, this.popId);
  }
}
