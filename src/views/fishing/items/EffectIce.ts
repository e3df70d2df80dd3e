import { fadeOut, removeSelf, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import { Sprite } from '#engine/draw/Sprite';
import { stage } from '#engine/Stage';

/** The picture's own size: it is stretched over the whole screen. */
const [width, height] = [480, 320];
/** The part of the screen's edge that freezes in a step. */
const growth = 0.03;

/** Frost that grows round the edge of the screen, for as long as the sea is frozen. */
export class EffectIce extends Component {
  static override readonly requires = [Sprite];

  private sprite!: Sprite;

  override onLoad(): void {
    this.sprite = this.getComponent(Sprite) as Sprite;
    Object.assign(this.sprite, { type: 'filled', fillType: 'radial', fillStart: 0.25, fillRange: 0 });
    this.node.setScale(Math.max(stage.width / width, stage.height / height));
  }

  override update(): void {
    const { sprite } = this;
    if (sprite.fillRange > -1) sprite.fillRange = Math.max(-1, sprite.fillRange - growth);
  }

  /** Melts, and is gone. */
  doEnd(seconds: number): void {
    if (this.isValid) this.node.runAction(sequence(fadeOut(seconds), removeSelf()));
  }
}
