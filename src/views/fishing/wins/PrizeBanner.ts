import { playStrip } from '#common/animations/strips';
import { delay, removeSelf, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';

const othersSize = 0.6;

/** Shows a rare prize above the seat that has won it, with a burst of coins behind it. */
export class PrizeBanner extends Component {
  aniSp!: Sprite;
  /** The prize is added to this node. */
  innerNode!: Node;
  number!: Label;

  private size = 1;
  private stays = 0;

  /** `stays` is for how many seconds the banner stays after it has grown. */
  init(prize: Node, text: string, isOwn: boolean, stays = 4): void {
    this.innerNode.addChild(prize);
    this.number.string = text;
    this.size = isOwn ? 1 : othersSize;
    this.stays = stays;
  }

  override onLoad(): void {
    const { node, aniSp, size, stays } = this;
    playStrip(aniSp, 'res/ui/dantoudiaoluo', 'rotarytable_fx_coins_', 22, {
      done: () => {
        aniSp.node.active = false;
      },
    });
    node.setScale(0.2 * size);
    node.runAction(sequence(scaleTo(0.8, 2 * size), scaleTo(0.8, size), delay(stays), removeSelf()));
  }
}
