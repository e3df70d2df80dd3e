import { delay, fadeOut, removeSelf, scaleTo, sequence, sineOut } from '#engine/actions/index';
import { Component } from '#engine/Component';
import { Sprite } from '#engine/draw/Sprite';
import { stage } from '#engine/Stage';

/** The picture's own size: it is stretched over the whole screen. */
const [width, height] = [480, 320];
/** It shoots inwards from beyond the screen's edge, and halts in between: how much too large it is after each step. */
const steps = [1.34, 1.14, 1] as const;
const outside = 1.8;
const grows = 0.22;
const halts = 0.1;

/** Frost that grows from the edge of the screen towards its middle, for as long as the sea is frozen. */
export class EffectIce extends Component {
  static override readonly requires = [Sprite];

  override onLoad(): void {
    const { node } = this;
    const [x, y] = [stage.width / width, stage.height / height];
    node.setScale(x * outside, y * outside);
    node.runAction(sequence(...steps.flatMap((size) => [scaleTo(grows, x * size, y * size).easing(sineOut), delay(halts)])));
  }

  /** Melts, and is gone. */
  doEnd(seconds: number): void {
    if (this.isValid) this.node.runAction(sequence(fadeOut(seconds), removeSelf()));
  }
}
