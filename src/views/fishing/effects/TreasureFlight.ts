import type { TextKey } from '#cache/names';
import { setSpriteFrame } from '#common/res/loading';
import { call, delay, fadeOut, moveTo, parallel, removeSelf, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { shortNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import type { Room } from '../room/parts';

/** An award that flies to a seat. */
export interface Treasure {
  readonly text: TextKey;
  /** The path of the award's picture, and the scale of the picture. */
  readonly icon: string;
  readonly size: number;
}

/** Shows an award in the middle of the screen. Then it flies to the cannon that has won it and bursts there. */
export class TreasureFlight extends Component {
  icon!: Sprite;
  words!: Label;
  /** The part that flies, and the light in which it bursts. */
  thing!: Node;
  burst!: Node;

  private chair = 0;
  private room!: Pick<Room, 'seats'>;

  /** Must be called before the node is added to the scene. */
  init({ text, icon, size }: Treasure, amount: number, chair: number, room: Pick<Room, 'seats'>): void {
    this.chair = chair;
    this.room = room;
    this.words.string = `${i18nMgr._getLabel(text)}\nX${shortNumber(amount)}`;
    setSpriteFrame(this.icon, icon);
    this.icon.node.setScale(size);
  }

  override onLoad(): void {
    const { node } = this;
    node.setScale(0.5);
    node.runAction(
      sequence(
        scaleTo(0.6, 1.5),
        delay(2),
        call(() => this.fly()),
      ),
    );
  }

  private fly(): void {
    const { node, room, chair } = this;
    const at = room.seats.getCannonWorldPos(chair);
    const { x, y } = (at && node.parent?.convertToNodeSpace(at)) ?? node;
    node.runAction(
      sequence(
        moveTo(0.5, x, y),
        scaleTo(0.2, 0.1),
        call(() => this.end()),
      ),
    );
  }

  private end(): void {
    const { node, thing, burst } = this;
    thing.active = false;
    burst.active = true;
    node.setScale(0.3);
    node.runAction(sequence(parallel(scaleTo(0.4, 1.2), fadeOut(0.4)), removeSelf()));
  }
}
