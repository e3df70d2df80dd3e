import { delay, fadeOut, removeSelf, scaleTo, sequence, sineOut } from '#engine/actions/index';
import { Component } from '#engine/Component';
import { Sprite } from '#engine/draw/Sprite';
import { stage } from '#engine/Stage';

/** The size of the picture. It is stretched over the whole screen. */
const [width, height] = [480, 320];
/**
 * The picture starts outside the screen and shrinks in steps, with a pause after each. The numbers are how much larger than the screen it
 * is after each step.
 */
const steps = [1.34, 1.14, 1] as const;
const outside = 1.8;
const grows = 0.22;
const halts = 0.1;

/** Frost that grows from the edge of the screen towards its middle while the sea is frozen. */
export class EffectIce extends Component {
  static override readonly requires = [Sprite];

  override onLoad(): void {
    const { node } = this;
    const [x, y] = [stage.width / width, stage.height / height];
    node.setScale(x * outside, y * outside);
    node.runAction(sequence(...steps.flatMap((size) => [scaleTo(grows, x * size, y * size).easing(sineOut), delay(halts)])));
  }

  /** Lets the frost melt within some seconds, then removes it. */
  doEnd(seconds: number): void {
    if (this.isValid) this.node.runAction(sequence(fadeOut(seconds), removeSelf()));
  }
}
