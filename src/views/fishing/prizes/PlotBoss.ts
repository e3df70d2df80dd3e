import { startUpdateText } from '#common/counters/rolls';
import { setSpriteFrame } from '#common/res/loading';
import { GameSceneData } from '#data/room/GameSceneData';
import { call, delay, fadeOut, moveTo, parallel, scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { SocketMananger } from '#network/socket/SocketMananger';
import { GreatFish } from '#rules/GreatFish';
import { AutoDefine } from '#rules/room/AutoDefine';
import { heroStrikes } from '../room/OwnCannon';
import { PrizeShow } from './PrizeShow';

interface Look {
  skeleton: string;
  /** The animation that plays once before the strikes. */
  begins?: string;
  /** The animation of two blows. It is repeated until only the last two blows are left, which have their own. */
  strikes: string;
  leaves: string;
  /** The sounds of the beginning, of the strikes in turn, and of the end. */
  sounds: { begins?: string; strikes: readonly [string, string]; leaves?: string };
  /** The number that tells the server which hero strikes. */
  type: number;
  /** The picture of the board with the score. */
  picture: string;
}

const { bajietaopao, zhusiwang, zhuchudi, zhuzadi, wukongsiwang, wukongbangji, wukonghengsao, wukongtaopao } = AudioManager.GAME_SFX;
const pig: Look = {
  skeleton: 'bajie2',
  strikes: 'skill3',
  leaves: 'jump2',
  sounds: { begins: zhusiwang, strikes: [zhuchudi, zhuzadi], leaves: bajietaopao },
  type: 1,
  picture: 'boss_img_4200',
};
const monkey: Look = {
  skeleton: 'wukong',
  begins: 'skill1',
  strikes: 'skill',
  leaves: 'fly',
  sounds: { begins: wukongsiwang, strikes: [wukongbangji, wukonghengsao], leaves: wukongtaopao },
  type: 2,
  picture: 'boss_img_4300',
};
/** The monkey king has a second number. */
const monkeys: readonly number[] = [GreatFish.MonkeyKing, 1650];

const maxAniCnt = 10;
/** The number of blows before the last two, which have another animation. */
const usual = 8;
/** How far above the middle the hero is. Otherwise the board with the score would cover the temple's weapons. */
const higher = 32;
/** Seconds for which the animation stops when a blow hits. */
const stops = { usual: 0.05, last: 0.16 };

/** A beaten hero of the temple strikes the sea ten times for his catcher. Each blow kills fish, and the score grows. */
export class PlotBoss extends PrizeShow {
  boss!: Skeleton;
  /** The point that the weapon hits, and the splash there. */
  hit!: Node;
  blow!: Skeleton;
  plotBossRecodeNode!: Node;
  picture!: Sprite;
  plotScore!: Label;
  /** The lamps on the board, one for each blow. */
  lamps: Node[] = [];

  protected override readonly endReport = AutoDefine.PlotBossFish;
  protected override readonly isForAll = true;
  private nowAniCnt = 0;
  private goOn: (() => void) | null = null;

  override onLoad(): void {
    const { node, boss, hit, look } = this;
    const { x, y } = this.place();
    setSpriteFrame(this.picture, `res/temple/img/${look.picture}`);
    node.runAction(parallel(moveTo(0.5, x, y + higher * this.size), scaleTo(0.5, this.size)));
    boss.attach(hit, 'hit');
    assets.load('skeleton', `res/temple/fishani/${look.skeleton}`, (_error, data) => {
      if (!data) node.destroy();
      else if (boss.isValid) {
        boss.data = data;
        this.begin();
      }
    });
  }

  override onDestroy(): void {
    this.goOn?.();
  }

  private get look(): Look {
    return monkeys.includes(this.win.kind) ? monkey : pig;
  }

  private begin(): void {
    const { boss } = this;
    const { begins, strikes, sounds } = this.look;
    // The cannon is only paused when the animation has loaded, so that the player can go on firing until then.
    if (this.isOwn) this.goOn = this.room.cannon.pause(heroStrikes);
    boss.onEvent = () => this.strike();
    if (begins) boss.setAnimation(0, begins);
    if (sounds.begins) this.sound(sounds.begins);
    if (begins) boss.addAnimation(0, strikes, true);
    else boss.setAnimation(0, strikes, true);
  }

  private strike(): void {
    const { win, nowAniCnt, boss } = this;
    if (nowAniCnt >= maxAniCnt) return;
    const { sounds, type } = this.look;
    const each = Math.floor(win.score / maxAniCnt);
    const isLast = ++this.nowAniCnt === maxAniCnt;
    if (this.isOwn) SocketMananger.send('WestBossKillFish', { Type: type });
    this.sound(sounds.strikes[this.nowAniCnt % 2] ?? '');
    this.land(isLast);
    this.count(each * nowAniCnt, isLast ? win.score : each * this.nowAniCnt);
    if (this.nowAniCnt === usual) boss.addAnimation(0, 'last');
    if (isLast) boss.onEnd = () => this.leave();
  }

  /** Shows the splash of a blow and lets all fish on the screen flash. */
  private land(isLast: boolean): void {
    const { node, boss, blow, hit, room } = this;
    blow.node.position = node.convertToNodeSpace(hit.worldPosition);
    blow.node.active = true;
    blow.setAnimation(0, isLast ? 'last' : 'blow');
    boss.paused = true;
    this.scheduleOnce(
      () => {
        boss.paused = false;
      },
      stops[isLast ? 'last' : 'usual'],
    );
    this.shake(isLast ? 5 : 1);
    for (const fish of room.fish.getAllFishes()) if (fish.chkIsInScreen()) fish.playHited();
  }

  private count(from: number, to: number): void {
    const { plotScore, plotBossRecodeNode: board } = this;
    const lamp = this.lamps[this.nowAniCnt - 1];
    if (lamp) lamp.active = true;
    board.runAction(sequence(scaleTo(0.06, 1.14), scaleTo(0.16, 1)));
    if (GameSceneData.isRoom('temple', 2)) this.sound('effect/Jin_gd');
    startUpdateText(plotScore.node, plotScore, from, to, 0.08);
  }

  private leave(): void {
    const { boss, plotBossRecodeNode: board } = this;
    const { leaves, sounds } = this.look;
    if (sounds.leaves) this.sound(sounds.leaves);
    boss.onEvent = null;
    boss.onEnd = () => {
      boss.node.active = false;
    };
    boss.setAnimation(0, leaves);
    const { x, y } = this.seat();
    const to = board.parent?.convertToNodeSpace(this.node.parent?.convertToWorldSpace({ x, y }) ?? { x, y }) ?? { x: 0, y: 0 };
    board.runAction(
      sequence(
        scaleTo(0.2, 1.25),
        delay(1),
        parallel(moveTo(0.4, to.x, to.y), scaleTo(0.4, 0.7)),
        delay(0.4),
        fadeOut(0.2),
        call(() => this.end()),
      ),
    );
  }
}
