import { Component } from '#engine/Component';
import type { Toggle } from '#engine/controls/Toggle';

/** The stakes of a game of bets. A tap on a card lays the chosen one. */
export class Stakes extends Component {
  readonly toggles!: readonly Toggle[];
  /** From 1. */
  chosen = 1;

  set canChoose(can: boolean) {
    for (const toggle of this.toggles) toggle.interactable = can;
  }

  onSelectBet(_event: unknown, stake: string): void {
    this.chosen = Number(stake);
  }
}
