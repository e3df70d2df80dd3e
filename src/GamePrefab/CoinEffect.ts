import { call, delay, removeSelf, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';

/** Seconds until all coins have fallen and are picked up. */
const lasts = 3.3;

/** It rains gold, and all of it is gathered. */
export class CoinEffect extends Component {
  readonly coins!: Skeleton;
  private callFunc = (): void => {};

  /** Called when the last coin has gone. */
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
