import { setSpriteFrame } from '#common/res/loading';
import { call, delay, fadeOut, moveTo, parallel, removeSelf, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { shortNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import type { TextKey } from '../../../../.cache/names';
import type { Room } from '../room/parts';

/** Something that a seat has won. */
export interface Treasure {
  readonly text: TextKey;
  /** Path of its picture, or of the fish that brings it, and how large the picture is drawn. */
  readonly icon: string;
  readonly size: number;
}

/** A treasure shows in the middle of the screen, then flies to the cannon that has won it and bursts there. */
export class TreasureFlight extends Component {
  icon!: Sprite;
  words!: Label;
  /** What flies, and the light in which it bursts. */
  thing!: Node;
  burst!: Node;

  private chair = 0;
  private room!: Pick<Room, 'seats'>;

  /** Before any hook. */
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
