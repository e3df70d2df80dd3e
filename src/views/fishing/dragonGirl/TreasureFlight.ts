import { call, delay, moveTo, removeSelf, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import { setSpriteFrame } from '../../../common/utils/loading';
import { GameSceneData } from '../../../data/room/GameSceneData';
import { shortNumber } from '../../../GameUtils/func/numbers';
import { i18nMgr } from '../../../i18n/i18nMgr';
import type { Room } from '../room/parts';
import { placeOf } from '../room/seatPlaces';
import { treasureAwards } from './treasureAwards';

/** From the screen's middle towards a seat, where the awards of others show, and how large. Several may win at once. */
const aside = { x: 300, y: 120 };
const othersSize = 0.6;

/** An award of the dragon girl's sea shows in the middle of its winner's screen, beside that on others', then flies to the seat that has won it. */
export class TreasureFlight extends Component {
  icon!: Sprite;
  words!: Label;

  private chair = 0;
  private room!: Pick<Room, 'seats'>;

  /** Before any hook. */
  init(amount: number, kind: number, chair: number, room: Pick<Room, 'seats'>): void {
    const award = treasureAwards[kind];
    this.chair = chair;
    this.room = room;
    if (!award) return;
    this.words.string = `${i18nMgr._getLabel(award.text)}\nX${shortNumber(amount)}`;
    setSpriteFrame(this.icon, award.icon);
    this.icon.node.setScale(award.size);
  }

  override onLoad(): void {
    const { node, chair } = this;
    const isOwn = GameSceneData.isOwnChair(chair);
    const size = isOwn ? 1 : othersSize;
    if (!isOwn) {
      const { isLeft, isTop } = placeOf(chair);
      node.setPosition(node.x + (isLeft ? -aside.x : aside.x), node.y + (isTop ? aside.y : -aside.y));
    }
    node.setScale(0.5 * size);
    node.runAction(
      sequence(
        scaleTo(0.6, 1.5 * size),
        delay(2),
        call(() => this.fly()),
      ),
    );
  }

  private fly(): void {
    const { node, room, chair } = this;
    const at = room.seats.getCannonWorldPos(chair);
    const { x, y } = (at && node.parent?.convertToNodeSpace(at)) ?? node;
    node.runAction(sequence(moveTo(0.5, x, y), scaleTo(0.2, 0.1), removeSelf()));
  }
}
