import { setSpriteFrame } from '#common/res/loading';
import { Component } from '#engine/Component';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';

/** The colour of a guard's bar, by the part of its strength that is left. */
const colours = [
  [0.8, 'img_8'],
  [0.5, 'img_3'],
  [0.2, 'img_14'],
  [0, 'img_4'],
] as const;

/** A bar that shows how strong a guard still is. It is hidden until the guard is hit for the first time. */
export class GuardHealth extends Component {
  /** The bar together with its number. */
  plate!: Node;
  bar!: ProgressBar;
  percent!: Label;

  /** `strength` is in tenths of a per cent. */
  show(strength: number): void {
    const { bar, plate, percent } = this;
    bar.progress = strength / 1000;
    plate.active = strength > 0 && strength < 1000;
    percent.string = `${Math.ceil(strength / 10)}%`;
    const sprite = bar.bar?.getComponent(Sprite);
    const [, colour] = colours.find(([least]) => bar.progress >= least) ?? colours[3];
    if (sprite) setSpriteFrame(sprite, `res/img/xuanWu/${colour}`);
  }
}
