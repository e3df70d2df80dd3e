import type { Room } from '../room/parts';
import { FoldOut } from '../sideButtons/FoldOut';
import type { Buying } from './Buying';
import { CallButton } from './CallButton';
import { calls } from './calls';

/** The calls that change the sea, as buttons that fold out of a single one. */
export class CallColumn extends FoldOut {
  override point = 101;
  /** The button that is copied for each call. */
  template!: CallButton;

  private buttons: readonly CallButton[] = [];

  join(room: Room, buying: Buying): void {
    this.buttons = CallButton.all(
      calls.filter(({ changesSea }) => changesSea),
      this.template,
      room,
      buying,
    );
    for (const button of this.buttons) button.buys = () => this.isFold || this.fold();
  }

  find(name: string): CallButton | undefined {
    return this.buttons.find(({ node }) => node.active && node.name === name);
  }

  refresh(): void {
    for (const button of this.buttons) button.refresh();
    this.node.active = !this.isEmpty;
  }
}
