import type { UsePropResp } from '#cache/proto/schema';
import type { Roll } from '#common/forms/Roll';
import { done } from '#common/forms/reveal';
import { GameSceneData } from '#data/room/GameSceneData';
import { delay, elasticOut, moveTo, parallel, scaleTo } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import type { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { fullNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import type { Room } from '../fishing/room/parts';
import { overCannon } from '../fishing/room/seatPlaces';

/** The width of the screen for which the arms were drawn. */
const drawnFor = 1136;
/** The distance between a seat's cannon and the text about its winnings, and the scale of that text for other players. */
const seat = { distance: 185, size: 0.5 };
/** The scale of the king for the player who has called him. */
const ownSize = 0.8;

/** The sea king's wrath. His arms beat the sea, which kills fish, and then he shows what they have brought. */
export class Wrath extends Component {
  readonly title!: Node;
  readonly arms!: Skeleton;
  /** The king, and the gold below him. */
  readonly king!: Node;
  readonly gold!: Roll;
  readonly points!: Label;

  private answer!: UsePropResp;
  private room!: Pick<Room, 'scenery'>;
  private strike: () => void = () => {};

  /** Must be called before the node is loaded. `strike` is called when the fish must die. */
  init(answer: UsePropResp, room: Pick<Room, 'scenery'>, strike: () => void): void {
    this.answer = answer;
    this.room = room;
    this.strike = strike;
  }

  override onLoad(): void {
    void this.play();
  }

  private async play(): Promise<void> {
    const { title, king, gold, points, answer, node } = this;
    const { ChairID: chair = 0, WinScore = 0, Integral = 0 } = answer;
    const isOwn = GameSceneData.isOwnChair(chair);
    title.active = true;
    title.setScale(0.2);
    await done(title, scaleTo(0.6, 1).easing(elasticOut()), delay(1));
    title.active = false;
    await this.beat();

    const at = node.convertToNodeSpace(overCannon(chair, seat.distance, seat.distance));
    AudioManager.sound('effect/chushouzhuanpan');
    king.active = true;
    king.setScale(isOwn ? ownSize : seat.size);
    if (!isOwn) king.setPosition(at.x, at.y);
    await done(king, delay(0.5));
    await gold.roll(WinScore);
    await done(king, delay(1));
    if (isOwn) await done(king, parallel(moveTo(1, at.x, at.y), scaleTo(1, seat.size)));
    await done(king, delay(2));
    king.active = false;

    say(points, 'wrath_points', fullNumber(Integral));
    const score = points.node;
    score.active = true;
    if (!isOwn) score.setPosition(at.x, at.y);
    score.setScale(0.01);
    await done(score, scaleTo(0.6, isOwn ? 1 : seat.size).easing(elasticOut()), delay(1));
    const cannon = node.convertToNodeSpace(overCannon(chair, 0, 0));
    await done(score, parallel(moveTo(1, cannon.x, cannon.y), scaleTo(1, 0.3)));
    node.destroy();
  }

  /** Plays three blows. The fish die with the last one. */
  private beat(): Promise<void> {
    const { arms } = this;
    arms.node.active = true;
    arms.node.setScale(stage.width / drawnFor);
    AudioManager.sound('effect/chushou');
    return new Promise((over) => {
      let blows = 0;
      arms.onEvent = () => {
        blows++;
        this.room.scenery.shakeScreen(blows);
        if (blows === 3) this.strike();
      };
      arms.onEnd = () => {
        arms.node.active = false;
        over();
      };
      arms.setAnimation(0, 'animation');
    });
  }
}
