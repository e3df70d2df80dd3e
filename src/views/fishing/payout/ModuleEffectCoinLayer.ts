import { delay, removeSelf, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';

const bursts = 5;

/** Coins that gush out over the own seat: relief for a player who had none left. */
export class ModuleEffectCoinLayer extends Component {
  fountain!: Skeleton;
  amount!: Label;

  playJiujijin(amount: number): void {
    this.amount.string = `${amount}`;
  }

  override onLoad(): void {
    const { fountain } = this;
    this.schedule(() => fountain.setAnimation(0, 'animation'), 0.5, bursts - 1, 0);
    this.node.runAction(sequence(delay(4), removeSelf()));
  }
}
