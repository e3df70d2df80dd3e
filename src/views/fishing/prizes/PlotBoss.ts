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
}

const { bajietaopao, zhuchudi, zhuzadi, wukongsiwang, wukongbangji, wukonghengsao } = AudioManager.GAME_SFX;
const pig: Look = {
  skeleton: 'bajie2',
  strikes: 'skill3',
  leaves: 'jump2',
  sounds: { strikes: [zhuchudi, zhuzadi], leaves: bajietaopao },
  type: 1,
};
const monkey: Look = {
  skeleton: 'wukong',
  begins: 'skill1',
  strikes: 'skill',
  leaves: 'fly',
  sounds: { begins: wukongsiwang, strikes: [wukongbangji, wukonghengsao] },
  type: 2,
};
const isMonkey = (kind: number) => kind === 4300 || kind === 1650;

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
    const { node, boss, win } = this;
    const look = isMonkey(win.kind) ? monkey : pig;
    const { x, y } = this.isOwn ? this.middle() : this.seat();
    setSpriteFrame(this.picture, `res/temple/img/boss_img_${isMonkey(win.kind) ? 4300 : 4200}`);
    this.picture.node.y = isMonkey(win.kind) ? 55 : 30;
    node.runAction(parallel(moveTo(0.5, x, y), scaleTo(0.5, this.size)));
    assets.load('skeleton', `res/temple/fishani/${look.skeleton}`, (_error, data) => {
      if (!data) node.destroy();
      else if (boss.isValid) {
        boss.data = data;
        this.begin(look);
      }
    });
  }

  override onDestroy(): void {
    this.goOn?.();
  }

  private begin({ begins, strikes, sounds }: Look): void {
    const { boss } = this;
    // Until its pictures are there nothing keeps the player from firing.
    if (this.isOwn) this.goOn = this.room.control.pauseFire(heroStrikes);
    boss.onEvent = () => this.strike();
    if (begins) boss.setAnimation(0, begins);
    if (sounds.begins) this.sound(sounds.begins);
    if (begins) boss.addAnimation(0, strikes, true);
    else boss.setAnimation(0, strikes, true);
  }

  private strike(): void {
    const { win, nowAniCnt, plotScore } = this;
    if (nowAniCnt >= maxAniCnt) return;
    const { sounds, type } = isMonkey(win.kind) ? monkey : pig;
    const each = Math.floor(win.score / maxAniCnt);
    const isLast = ++this.nowAniCnt === maxAniCnt;
    if (this.isOwn) SocketMananger.send('WestBossKillFish', { Type: type });
    this.sound(sounds.strikes[this.nowAniCnt % 2] ?? '');
    this.shake(isLast ? 5 : 1);
    startUpdateText(plotScore.node, plotScore, each * nowAniCnt, isLast ? win.score : each * this.nowAniCnt, 0.08);
    if (isLast) this.scheduleOnce(() => this.leave(), 0.9);
  }

  private leave(): void {
    const { boss, plotBossRecodeNode: board, win } = this;
    const { leaves, sounds } = isMonkey(win.kind) ? monkey : pig;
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
