import { setSpriteFrame, setVipBadge } from '#common/res/loading';
import { delay, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { Purse } from './Purse';
import type { SeatLook } from './seatLooks';

/** The plate with a player's name and two numbers. */
export class SeatPlate extends Component {
  plate!: Sprite;
  nameLabel!: Label;
  /** The place to which coins fly. */
  purse!: Node;
  upIcon!: Sprite;
  dwIcon!: Sprite;
  text1!: Label;
  text2!: Label;
  vip!: Sprite;

  private first!: Purse;
  private second!: Purse;

  override onLoad(): void {
    this.first = new Purse(this.text1);
    this.second = new Purse(this.text2);
  }

  /** Shows another player's name and level. */
  dress(name: string, vip: number, look: SeatLook): void {
    setSpriteFrame(this.plate, `res/ui/room/${look.plate}`);
    this.nameLabel.string = name;
    this.nameLabel.node.color = look.letters;
    this.text1.node.color = look.numbers;
    this.vip.node.active = vip > 0;
    if (vip > 0) setVipBadge(this.vip, vip);
    this.first.forget();
    this.second.forget();
  }

  /** Shows new numbers. A number that has grown counts up, one that has shrunk changes at once. */
  write(first: number, second: number): void {
    this.first.set(first);
    this.second.set(second);
  }

  override update(dt: number): void {
    this.first.update(dt);
    this.second.update(dt);
  }

  /** Called when a coin has arrived. */
  pulse(): void {
    beat(this.purse, 0.2, 1.3);
  }

  /** Called when the first number has grown. It only swells a little, because a long number already fills the plate. */
  pulseNumber(): void {
    beat(this.text1.node, 0.1, 1.08);
  }
}

function beat(node: Node, seconds: number, size: number): void {
  node.stopAllActions();
  node.runAction(sequence(scaleTo(seconds, size), delay(0.05), scaleTo(0.1, 1)));
}
