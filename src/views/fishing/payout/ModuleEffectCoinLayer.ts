import type { Roll } from '#common/forms/Roll';
import { delay, fadeOut, removeSelf, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';

/** Seconds between two fountains, until everything has ended, and in which the amount counts up. */
const every = 0.5;
const stays = 3.8;
const counts = 1.6;

/** Fountains of coins above the player's own seat, when a player without gold gets free coins. */
export class ModuleEffectCoinLayer extends Component {
  /** The fountains start one after the other. */
  fountains: Skeleton[] = [];
  amount!: Roll;

  private relief = 0;

  /** Must be called before the node is added to the scene. */
  playJiujijin(amount: number): void {
    this.relief = amount;
  }

  override onLoad(): void {
    for (const [i, fountain] of this.fountains.entries()) this.scheduleOnce(() => fountain.setAnimation(0, 'animation'), i * every);
    this.amount.roll(this.relief, counts);
    this.node.runAction(sequence(delay(stays), fadeOut(0.2), removeSelf()));
  }
}
