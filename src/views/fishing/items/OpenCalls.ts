import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import type { Room } from '../room/parts';
import type { BossTabs } from './BossTabs';
import type { Buying } from './Buying';
import { CallButton } from './CallButton';
import { calls } from './calls';

/** The distance between two buttons. */
const step = 96;

/** The buttons that call something into the sea with one tap. They form a row in the temple, and a column in other rooms. */
export class OpenCalls extends Component {
  /** The button that is copied for each call. */
  template!: CallButton;
  /** The bosses that a horn can call in the temple. */
  tabs!: BossTabs;

  private buttons: readonly CallButton[] = [];

  join(room: Room, buying: Buying): void {
    this.buttons = CallButton.all(
      calls.filter(({ changesSea }) => !changesSea),
      this.template,
      room,
      buying,
      this.tabs,
    );
  }

  refresh(): void {
    for (const button of this.buttons) button.refresh();
    const isRow = GameSceneData.isRoom('temple');
    for (const [i, { node }] of this.buttons.filter(({ node }) => node.active).entries())
      node.setPosition(isRow ? i * step : 0, isRow ? 0 : -i * step);
  }

  find(name: string): CallButton | undefined {
    return this.buttons.find(({ node }) => node.active && node.name === name);
  }
}
