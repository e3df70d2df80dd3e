import { playFrameAni } from '#common/animations/strips';
import { GameSceneData } from '#data/room/GameSceneData';
import { call, delay, removeSelf, scaleTo, sequence } from '#engine/actions/index';
import { Sprite } from '#engine/draw/Sprite';
import type { Point } from '#engine/Matrix';
import { Node } from '#engine/Node';
import { AudioManager } from '#GameUtils/AudioManager';
import { rad } from '#GameUtils/angles';
import { gamestate } from '#GameUtils/gamestate';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import type { Fish, Room } from '../room/parts';
import { inBeam } from './beam';

/** From the cannon's mouth to the middle of the beam. */
const ahead = 560;
/** Seconds until the beam is at its full width and burns, that it stays, and in which it goes. */
const [strikes, stays, goes] = [0.2, 0.4, 0.3];
const frame = 0.06;
/** Roles of fish that it can touch; the others have a show of their own. */
const roles: readonly number[] = [0, 1, 3, 4, 5, 10];

/** The laser that a seat has won: so many fish, and it takes all that stand in a line. */
export class Laser {
  constructor(private readonly room: Room) {
    observe(room.control, 'ThunderCrashReq', (answer) => this.onThunderCrashResp(answer));
  }

  /** The seat holds it from now on, for so many fish; for none it gets its own cannon back. */
  changeJGPPao(chair: number, charges: number): void {
    const { seats } = this.room;
    GameSceneData.updatePlayerAttributeByField(chair, 'GameCounts', charges);
    seats.crtPlayerInfoView(chair, false);
    if (charges > 0 && GameSceneData.isOwnChair(chair)) this.room.cannon.doAutoShoot(false);
    seats.onUserDataRefresh();
  }

  fire(chair: number, from: Point, angle: number): void {
    const isOwn = GameSceneData.isOwnChair(chair);
    if (isOwn) AudioManager.sound(AudioManager.GAME_SFX.leitingpaotai);
    const node = new Node('beam');
    const heading = rad(angle);
    const middle = { x: from.x + Math.sin(heading) * ahead, y: from.y + Math.cos(heading) * ahead };
    node.position = this.room.camera.convertToNodeSpace(middle);
    node.rotation = angle - 90;
    node.setScale(1.6, 0.4);
    const sprite = node.addComponent(Sprite);
    sprite.blend = 'add';
    this.room.camera.addChild(node);
    playFrameAni(sprite, 'res/ui/jiguang', true, 'jiguang_', 9, false, null, 0, frame);
    const burn = () => isOwn && this.doReqThunderCrash(from, angle);
    node.runAction(sequence(scaleTo(strikes, 1.6, 2), call(burn), delay(stays), scaleTo(goes, 1.5, 0), removeSelf()));
  }

  private doReqThunderCrash(from: Point, angle: number): void {
    const charges = GameSceneData.getPlayerAttributeByField(GameSceneData.getUserChairId(), 'GameCounts');
    if (charges <= 0 || !gamestate.chkCanSendInFishing()) return;
    const touched = inBeam(from, angle, this.targets()).slice(0, charges);
    for (const fish of touched) fish.playHited();
    SocketMananger.send('ThunderCrashReq', { Attach: touched.map(({ fishId }) => fishId), Angle: angle });
  }

  private targets(): { one: Fish; at: Point }[] {
    const { fish } = this.room;
    return fish
      .getAllFishes()
      .filter((one) => one.chkIsLive() && one.chkIsInScreen() && !one.chkIsSpecialCallFish() && roles.includes(one.newType))
      .map((one) => ({ one, at: one.node.convertToWorldSpace({ x: 0, y: 0 }) }));
  }

  private onThunderCrashResp(answer: ResponseOf<'ThunderCrashReq'>): void {
    const { ledger, seats } = this.room;
    const { ChairID: chair = 0, Angle, Score, Lottery, Diamond, GameCounts = 0 } = answer;
    if (Angle !== undefined && !GameSceneData.isOwnChair(chair)) seats.fireAt(chair, Angle);
    // What was owed before is in the balance that is told.
    if (Score !== undefined) {
      ledger.settle(chair);
      GameSceneData.setBalance(chair, Score);
    }
    if (Lottery) GameSceneData.updatePlayerLottery(chair, Lottery);
    if (Diamond) GameSceneData.updatePlayerDiamond(chair, Diamond);
    GameSceneData.updatePlayerAttributeByField(chair, 'GameCounts', GameCounts);
    this.room.catches.deal(answer);
    seats.onUserDataRefresh();
  }
}
