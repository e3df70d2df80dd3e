import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { shortNumber } from '#GameUtils/numbers';
import { setSpriteFrame } from '../res/loading';
import { resPaths } from '../res/resPaths';

export type ItemCount = readonly [id: number, count: number];

/** The price on a button, as an item's picture and a number. It shrinks if it is too wide for the button. */
export class Cost extends Component {
  readonly coin!: Sprite;
  readonly count!: Label;
  /** The node that holds both, and a text before them. */
  readonly words!: Node;

  override onLoad(): void {
    const { node, words } = this;
    const fit = () => {
      words.scale = Math.min(1, node.width / (words.width || 1));
    };
    words.events.on('area', fit);
    fit();
  }

  show([id, count]: ItemCount): void {
    setSpriteFrame(this.coin, resPaths.imgItemPath(id));
    this.count.string = shortNumber(count);
  }
}
