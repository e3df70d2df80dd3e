import { setSpriteFrame } from '#common/res/loading';
import { Component } from '#engine/Component';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';

/** Down to which part of its strength a guard's bar has which colour. */
const colours = [
  [0.8, 'img_8'],
  [0.5, 'img_3'],
  [0.2, 'img_14'],
  [0, 'img_4'],
] as const;

/** How strong a guard still is. Nothing stands there before its first wound. */
export class GuardHealth extends Component {
  /** The bar with its number. */
  plate!: Node;
  bar!: ProgressBar;
  percent!: Label;

  /** In tenths of a per cent. */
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
