import { ResManager } from '#common/res/ResManager';
import type { Room } from '../room/parts';
import { overWeapons } from '../room/seatPlaces';
import { FoldOut } from '../sideButtons/FoldOut';
import type { BossTabs } from './BossTabs';
import type { Buying } from './Buying';
import { CallButton } from './CallButton';
import { calls } from './calls';

/** All that can be called into the sea, behind one button. */
export class CallColumn extends FoldOut {
  override point = 101;
  /** What one of them looks like. */
  template!: CallButton;
  /** Who a horn can call in the temple. */
  tabs!: BossTabs;

  private buttons: readonly CallButton[] = [];
  private heights: { row: number; tabs: number } | null = null;

  join(room: Room, buying: Buying): void {
    this.buttons = calls.map((call) => {
      const button = ResManager.instance().instantiateNode(this.template.node).getComponent(CallButton) as CallButton;
      this.row.addChild(button.node);
      button.join(call, room, buying);
      if (call.choosesBoss) button.tabs = this.tabs;
      return button;
    });
  }

  refresh(): void {
    for (const button of this.buttons) button.refresh();
    this.node.active = !this.isEmpty;
  }

  find(name: string): CallButton | undefined {
    return this.buttons.find(({ node }) => node.active && node.name === name);
  }

  override unfold(): void {
    this.heights ??= { row: this.row.y, tabs: this.tabs.node.y };
    this.row.y = this.heights.row + overWeapons();
    this.tabs.node.y = this.heights.tabs + overWeapons();
    super.unfold();
  }

  override fold(): void {
    this.tabs.node.active = false;
    super.fold();
  }
}
