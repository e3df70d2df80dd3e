import type { LuckBoxAwardNode } from '#cache/proto/schema';
import type { ItemStrip } from '#common/forms/ItemStrip';
import { setSpriteFrame } from '#common/res/loading';
import { bezierTo, moveTo, parallel, rotateTo, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';

/** The place of the lid while the box is shut, and while it is open. */
const shut = { x: 0, y: 54 };
const away = { x: 34, y: 112, angle: 24 };

/** One of the boxes that swap places. */
export class PrizeBox extends Component {
  front!: Sprite;
  lid!: Sprite;
  /** The light behind the box that the player has chosen. */
  glow!: Node;
  /** The plate above the open box, which shows what was in it. */
  plate!: Node;
  worth!: Label;
  /** The items that are in the box beside the coins. */
  items!: ItemStrip;

  prize = 0;
  score = 0;

  /** Shows the pictures for a level of difficulty. */
  dress(level: number): void {
    setSpriteFrame(this.front, `res/img/prizes/box_${level}`);
    setSpriteFrame(this.lid, `res/img/prizes/lid_${level}`);
  }

  hold({ ID = 0, Score = 0, Award }: LuckBoxAwardNode): void {
    this.prize = ID;
    this.score = Score;
    this.worth.string = fullNumber(Score);
    this.items.fill(Award);
  }

  open(): void {
    const { lid, plate } = this;
    lid.node.runAction(parallel(moveTo(0.22, away.x, away.y), rotateTo(0.22, away.angle)));
    plate.active = true;
    plate.setScale(0.2);
    plate.runAction(sequence(scaleTo(0.2, 1.15), scaleTo(0.1, 1)));
  }

  close(): void {
    this.lid.node.runAction(parallel(moveTo(0.2, shut.x, shut.y), rotateTo(0.2, 0)));
    this.plate.active = false;
  }

  /** Moves the box to another place, in front of the others (1) or behind them (-1). */
  pass(x: number, seconds: number, side: 1 | -1): void {
    const { node } = this;
    node.zIndex = side;
    const way = [node.x, x].map((at) => ({ x: at, y: -70 * side })) as [{ x: number; y: number }, { x: number; y: number }];
    node.runAction(bezierTo(seconds, ...way, { x, y: 0 }));
  }
}
