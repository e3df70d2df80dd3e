import { call, delay, fadeOut, moveTo, parallel, scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { startUpdateText } from '../../../common/utilFunc/rolls';
import { setSpriteFrame } from '../../../common/utils/loading';
import { AudioManager } from '../../../GameUtils/AudioManager';
import { SocketMananger } from '../../../network/socket/SocketMananger';
import { heroStrikes } from '../room/OwnCannon';
import { PrizeShow } from './PrizeShow';

interface Look {
  skeleton: string;
  /** Once, before it strikes. */
  begins?: string;
  strikes: string;
  leaves: string;
  /** Sounds of its begin, of its strikes in turn, and of its end. */
  sounds: { begins?: string; strikes: readonly [string, string]; leaves?: string };
  /** How the server knows its strikes. */
  type: number;
  /** On the score's board, and how high it lies there. */
  picture: string;
  height: number;
}

const { bajietaopao, zhuchudi, zhuzadi, wukongsiwang, wukongbangji, wukonghengsao } = AudioManager.GAME_SFX;
const pig: Look = {
  skeleton: 'bajie2',
  strikes: 'skill3',
  leaves: 'jump2',
  sounds: { strikes: [zhuchudi, zhuzadi], leaves: bajietaopao },
  type: 1,
  picture: 'boss_img_4200',
  height: 30,
};
const monkey: Look = {
  skeleton: 'wukong',
  begins: 'skill1',
  strikes: 'skill',
  leaves: 'fly',
  sounds: { begins: wukongsiwang, strikes: [wukongbangji, wukonghengsao] },
  type: 2,
  picture: 'boss_img_4300',
  height: 55,
};
const monkeys: readonly number[] = [4300, 1650];

const maxAniCnt = 10;

/** A beaten hero of the temple strikes the sea ten times for its catcher: fish die of it, and the score grows. */
export class PlotBoss extends PrizeShow {
  boss!: Skeleton;
  plotBossRecodeNode!: Node;
  picture!: Sprite;
  plotScore!: Label;

  private nowAniCnt = 0;
  private goOn: (() => void) | null = null;

  override onLoad(): void {
    const { node, boss, look } = this;
    const { x, y } = this.isOwn ? this.middle() : this.seat();
    setSpriteFrame(this.picture, `res/temple/img/${look.picture}`);
    this.picture.node.y = look.height;
    node.runAction(parallel(moveTo(0.5, x, y), scaleTo(0.5, this.size)));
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
    // Until its pictures are there nothing keeps the player from firing.
    if (this.isOwn) this.goOn = this.room.cannon.pause(heroStrikes);
    boss.onEvent = () => this.strike();
    if (begins) boss.setAnimation(0, begins);
    if (sounds.begins) this.sound(sounds.begins);
    if (begins) boss.addAnimation(0, strikes, true);
    else boss.setAnimation(0, strikes, true);
  }

  private strike(): void {
    const { win, nowAniCnt, plotScore } = this;
    if (nowAniCnt >= maxAniCnt) return;
    const { sounds, type } = this.look;
    const each = Math.floor(win.score / maxAniCnt);
    const isLast = ++this.nowAniCnt === maxAniCnt;
    if (this.isOwn) SocketMananger.send('WestBossKillFish', { Type: type });
    this.sound(sounds.strikes[this.nowAniCnt % 2] ?? '');
    this.shake(isLast ? 5 : 1);
    startUpdateText(plotScore.node, plotScore, each * nowAniCnt, isLast ? win.score : each * this.nowAniCnt, 0.08);
    if (isLast) this.scheduleOnce(() => this.leave(), 0.9);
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
        delay(1.6),
        parallel(moveTo(0.4, to.x, to.y), scaleTo(0.4, 0.7)),
        delay(0.5),
        fadeOut(0.2),
        call(() => this.node.destroy()),
      ),
    );
  }
}
