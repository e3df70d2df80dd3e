import { call, delay, removeSelf, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';

/** Seconds until all coins have fallen and were collected. */
const lasts = 3.3;

/** Shows coins that rain down and are then collected. */
export class CoinEffect extends Component {
  readonly coins!: Skeleton;
  private callFunc = (): void => {};

  /** Sets the function that is called when the last coin is gone. */
  setCallFunc(gathered: () => void): void {
    this.callFunc = gathered;
  }

  override onLoad(): void {
    this.coins.setAnimation(0, 'luo');
    this.coins.addAnimation(0, 'jian');
    this.node.runAction(
      sequence(
        delay(lasts),
        call(() => this.callFunc()),
        removeSelf(),
      ),
    );
  }
}
