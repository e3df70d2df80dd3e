import { playStrip } from '#common/animations/strips';
import { GameSceneData } from '#data/room/GameSceneData';
import { delay, removeSelf, rotateTo, scaleTo, sequence } from '#engine/actions/index';
import { Sprite } from '#engine/draw/Sprite';
import type { Point } from '#engine/Matrix';
import { Node } from '#engine/Node';
import { AudioManager } from '#GameUtils/AudioManager';
import { G } from '#GameUtils/G';
import { gamestate } from '#GameUtils/gamestate';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import type { Fish, Room } from '../room/parts';
import { inBeam } from './beam';

/** Seconds until the beam hits, in which it grows, for which it stays, and in which it disappears. */
const [strikes, grows, stays, goes] = [0.2, 0.3, 0.3, 0.3];
/** Seconds in which the beam turns to the direction of the next shot. */
const turns = 0.12;
const frame = 0.06;
/** The part of the beam's picture that is inside the cannon. */
const mouth = 0.02;
/** The opacity of other players' beams, so that the player can see through them. */
const faint = 150;
/** The roles of fish that the laser can hit. All others have a show of their own. */
const roles: readonly number[] = [0, 1, 3, 4, 5, 10];

/** The laser, a game that a seat can win. It has a limited number of shots. Each hits all fish in a line. */
export class Laser {
  /** The beam of each seat. Quick shots use the same beam again, because several beams above each other would be too bright. */
  private readonly beams = new Map<number, Node>();

  constructor(private readonly room: Room) {
    observe(room.control, 'ThunderCrashReq', (answer) => this.onThunderCrashResp(answer));
  }

  /** Gives the laser to a seat for so many shots. With 0 the seat gets its own cannon back. */
  changeJGPPao(chair: number, charges: number): void {
    const { seats } = this.room;
    GameSceneData.updatePlayerAttributeByField(chair, 'GameCounts', charges);
    seats.crtPlayerInfoView(chair, false);
    if (charges > 0 && GameSceneData.isOwnChair(chair)) {
      // The player must fire each shot of the laser by hand, so automatic fire is switched off. It stays off after the last shot.
      this.room.cannon.doAutoShoot(false);
      G.SUODINGAUTO = G.KUANGBAOAUTO = false;
    }
    seats.onUserDataRefresh();
  }

  fire(chair: number, from: Point, angle: number): void {
    const { control, camera } = this.room;
    const lit = this.beams.get(chair);
    const beam = lit?.isValid ? lit : this.light(chair, angle);
    beam.position = camera.convertToNodeSpace(from);
    beam.stopAllActions();
    beam.runAction(rotateTo(turns, angle - 90));
    beam.runAction(sequence(scaleTo(grows, 1.6, 2), delay(stays), scaleTo(goes, 1.5, 0), removeSelf()));
    if (!GameSceneData.isOwnChair(chair)) return;
    AudioManager.sound(AudioManager.GAME_SFX.leitingpaotai);
    control.scheduleOnce(() => this.doReqThunderCrash(from, angle), strikes);
  }

  private light(chair: number, angle: number): Node {
    const beam = new Node('beam');
    beam.rotation = angle - 90;
    beam.setAnchor(mouth, 0.5);
    beam.setScale(1.6, 0.4);
    if (!GameSceneData.isOwnChair(chair)) beam.opacity = faint;
    const sprite = beam.addComponent(Sprite);
    sprite.blend = 'add';
    this.room.camera.addChild(beam);
    playStrip(sprite, 'res/ui/jiguang', 'jiguang_', 5, { loops: true, seconds: frame });
    this.beams.set(chair, beam);
    return beam;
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
      .map((one) => ({ one, at: one.node.worldPosition }));
  }

  private onThunderCrashResp(answer: ResponseOf<'ThunderCrashReq'>): void {
    const { ledger, seats } = this.room;
    const { ChairID: chair = 0, Angle, Score, Lottery, Diamond, GameCounts = 0 } = answer;
    if (Angle !== undefined && !GameSceneData.isOwnChair(chair)) seats.fireAt(chair, Angle);
    // The server's balance already includes everything that was owed.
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
