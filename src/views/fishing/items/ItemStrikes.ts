import type { UsePropResp } from '#cache/proto/schema';
import { Mgr } from '#common/Mgr';
import { setSpriteFrame } from '#common/res/loading';
import { whenGone } from '#common/windows/whenGone';
import { FuncCfg } from '#data/FuncCfg';
import { GameSceneData } from '#data/room/GameSceneData';
import { call, delay, moveTo, parallel, removeSelf, scaleTo, sequence } from '#engine/actions/index';
import { Sprite } from '#engine/draw/Sprite';
import type { Point } from '#engine/Matrix';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { AudioManager } from '#GameUtils/AudioManager';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { GreatFish } from '#rules/GreatFish';
import { ItemId } from '#rules/ItemId';
import { Wrath } from '../../wrath/Wrath';
import { type CrashAnswer, sumOf } from '../catches/Catches';
import { middle } from '../effects/placeOfCatch';
import { playOnce } from '../effects/playOnce';
import { showPrefab } from '../effects/showPrefab';
import { axePath } from '../prizes/bullAxe';
import type { Room, Winnings } from '../room/parts';
import { overCannon } from '../room/seatPlaces';
import { gameOver } from '../wins/steps';
import { type Call, calls } from './calls';
import { isTempleWeapon, playXiYouPlotSkill } from './templeWeapons';

/** The distance from the cannon at which a call is shown. */
const calledAt = 150;

/** Shows items that strike the whole sea. The fish that they catch only die when the strike is seen. */
export class ItemStrikes {
  private wrath: Node | null = null;

  constructor(
    private readonly layer: Node,
    private readonly room: Pick<Room, 'catches' | 'fish' | 'ledger' | 'low' | 'scenery' | 'turns'>,
    /** Shows an amount and a name above a seat. */
    private readonly showPlate: (chair: number, score: number, name: string) => void,
    /** Lets coins fly from a point to a seat. */
    private readonly toss: (from: Point, chair: number, score: number) => void,
  ) {}

  show(answer: UsePropResp, won: Winnings): void {
    const deal = () => {
      won.pay();
      this.room.catches.deal(answer, false);
    };
    const call = calls.find(({ item }) => item === answer.PID);
    if (call) this.announce(call, answer.ChairID ?? 0);
    if (answer.PID === ItemId.NuclearBomb) this.bomb(answer, deal);
    else if (answer.PID === ItemId.Axe) {
      this.doZhanFuAni(() => {
        deal();
        this.tellSum(answer, won);
      });
    } else if (isTempleWeapon(answer.PID ?? 0)) {
      const { ChairID: chair = 0, PID = 0, WinScore: score = 0 } = answer;
      playXiYouPlotSkill(this.layer, chair, PID, () => {
        this.room.scenery.shakeScreen(3);
        deal();
        this.toss(middle(), chair, score);
      });
    } else if (answer.PID === ItemId.SoulStone) this.unleash(answer, deal);
  }

  /** Shows the wrath of the sea king. If another one still plays, it ends. */
  private unleash(answer: UsePropResp, deal: () => void): void {
    let isDealt = false;
    const strike = () => {
      if (isDealt || !this.layer.isValid) return;
      isDealt = true;
      deal();
    };
    // The button that calls the sea king can't be used while he is there.
    const tell = (playing: UsePropResp | null) => LNotificationCenter.postNotification(NotifyKey.play_haiwangzhinu, playing);
    tell(answer);
    showPrefab(this.layer, 'wrath', middle(), (node) => {
      if (this.wrath?.isValid) this.wrath.destroy();
      this.wrath = node;
      node?.getComponent(Wrath)?.init(answer, this.room, strike);
      whenGone(node, () => {
        strike();
        if (this.wrath === node) tell(null);
      });
    });
  }

  /** Shows an axe that splits the sea. */
  private doZhanFuAni(hit: () => void): void {
    AudioManager.sound(AudioManager.GAME_SFX.lianxubaozha);
    playOnce(this.layer, axePath, 'animation', middle(), () => {
      this.room.scenery.shakeScreen(3);
      hit();
    });
  }

  /** In the time temple, shows the jade that the player's axe has won in the middle of the screen. */
  private tellSum(answer: UsePropResp, claim: Winnings): void {
    const Score = sumOf(answer.DeadInfo);
    if (Score === 0 || !GameSceneData.isTimeTemple() || !GameSceneData.isOwnChair(answer.ChairID)) return;
    const win = { KindID: GreatFish.BullKing, Type: gameOver, ownerChairId: claim.chair, Cannon: 0, Params: [] };
    this.room.low.tellWin({ ...win, Score, claim }, middle());
  }

  /** Shows the axe of the bull king, which falls for the player who has beaten him. */
  dropAxe(answer: CrashAnswer): void {
    const won = this.room.ledger.owe(answer.ChairID ?? 0, sumOf(answer.DeadInfo));
    this.doZhanFuAni(() => {
      won.pay();
      this.room.catches.deal(answer, false);
    });
  }

  /**
   * Plays the sound and the animation of a call. A call with an animation is only shown to the player who called: the others see the boss
   * when it comes.
   */
  private announce({ sound, show }: Call, chair: number): void {
    if (show && !GameSceneData.isOwnChair(chair)) return;
    if (sound) AudioManager.sound(sound);
    if (show) playOnce(this.layer, `res/ani/callboss/${show}`, 'animation', overCannon(chair, calledAt, calledAt));
  }

  /** Shows a plane that crosses the sea and drops three bombs behind each other. They win as one. */
  private bomb({ ChairID: chair = 0, WinScore: score = 0 }: UsePropResp, deal: () => void): void {
    const { planeComing, bombFly, mineBomb } = AudioManager.GAME_SFX;
    const high = -stage.height / 3;
    const { x, y } = this.layer.convertToNodeSpace(middle());
    const plane = this.add('fishui_plane', stage.width + 200, high);
    if (GameSceneData.isOwnChair(chair)) this.room.turns.holdWindowsFor(plane);
    AudioManager.sound(planeComing);
    const drop = () => {
      AudioManager.sound(bombFly);
      const bomb = this.add('fishui_mine2', x, high);
      bomb.setScale(1.5);
      const explode = () => {
        AudioManager.sound(mineBomb);
        playOnce(this.layer, 'res/ani/blast', 'nuclear', middle(), deal);
      };
      const more = () => {
        for (const behind of [50, 100]) this.add('fishui_mine2', -behind, behind, bomb);
      };
      bomb.runAction(sequence(delay(0.2), call(more)));
      bomb.runAction(sequence(parallel(moveTo(0.5, x, y), scaleTo(0.5, 0.6)), call(explode), removeSelf()));
    };
    const award = () => {
      if (GameSceneData.isOwnChair(chair)) Mgr.showWin3('Win3AlertmineAward', (_window, script) => script?.init(score));
      else this.showPlate(chair, score, FuncCfg.getItemDataByID(ItemId.NuclearBomb)?.Name ?? '');
    };
    plane.runAction(sequence(moveTo(1, x, high), call(drop), moveTo(1, -200, high), delay(2), call(award), removeSelf()));
  }

  private add(picture: string, x: number, y: number, parent = this.layer): Node {
    const node = new Node(picture);
    setSpriteFrame(node.addComponent(Sprite), `res/img/fishing/${picture}`);
    node.setPosition(x, y);
    parent.addChild(node);
    return node;
  }
}
