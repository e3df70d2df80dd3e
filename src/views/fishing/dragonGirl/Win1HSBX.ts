import { appear, done } from '#common/forms/reveal';
import { type Refusals, tellRefusal } from '#common/page/refusals';
import { ResManager } from '#common/res/ResManager';
import { WinBase } from '#common/windows/WinBase';
import { delay, moveTo, scaleTo, sequence } from '#engine/actions/index';
import { Skeleton } from '#engine/animation/Skeleton';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import type { RoyalReward } from './RoyalReward';

type Chest = ResponseOf<'LongNvHuangShiBoxResp'>;

/** The texts for refused requests. */
const refusals: Refusals<'HuangShiBoxRandReq'> = { tooOften: 'tip_1036', failed: 'tip_1037' };

/**
 * The window with the royal chest of the dragon girl's wheel. The player can have a few of its rewards drawn again, then takes all of them.
 */
export class Win1HSBX extends WinBase {
  /** The chest, and its animation. */
  readonly xzNode!: Node;
  readonly xzAni!: Skeleton;
  readonly state1!: Node;
  readonly state2!: Node;
  readonly cells!: RoyalReward[];
  readonly timeLab!: Label;
  readonly tipLab!: Label;
  /** A ball of light that flies to a reward and bursts there when it is drawn again. It is copied each time. */
  readonly guangQiu!: Node;

  private chest: Chest | null = null;
  private left = 0;
  private seconds = 0;
  private isOpen = false;

  /** Must be called before the node is added to the scene. */
  setWinInfo(chest: Chest): void {
    this.chest = chest;
    this.left = chest.LeftTimes ?? 0;
  }

  override onLoad(): void {
    const rewards = this.chest?.Award?.Info ?? [];
    for (const [i, cell] of this.cells.entries()) {
      const reward = rewards[i];
      cell.node.active = reward !== undefined;
      if (reward) cell.show(reward);
    }
    this.hears('HuangShiBoxRandReq', (answer) => void this.replace(answer));
    this.hears('HuangShiBoxReceiveResq', (answer) => {
      if (tellRefusal('HuangShiBoxReceiveResq', answer, refusals)) {
        // The chest may have been paid while the connection was lost. Then no answer would ever close the window.
        this.canClose = true;
      } else {
        this.close();
        LNotificationCenter.postNotification(NotifyKey.checkJxLBInfo);
      }
    });
  }

  /** Opens the chest. Called when the player taps it. */
  async onStartBtnClicked(): Promise<void> {
    if (this.isOpen) return;
    this.isOpen = true;
    this.state1.active = false;
    AudioManager.sound('effect/bossDragon/kbaoxiang');
    this.xzAni.setAnimation(0, 'Baoxiang_dakai02');
    this.xzAni.addAnimation(0, 'open', true);
    await this.wait(1);
    void done(this.xzNode, sequence(moveTo(0.5, 0, 150), scaleTo(0.2, 0.7)));
    await appear(this.state2);
    this.tellLeft();
    this.countDown();
  }

  onItemClicked(_event: unknown, place: string): void {
    if (this.left > 0) this.sends('HuangShiBoxRandReq', { ID: Number(place) + 1 });
  }

  onGetBtnClicked(): void {
    this.unschedule(this.tick);
    this.sends('HuangShiBoxReceiveResq');
  }

  private async replace(answer: ResponseOf<'HuangShiBoxRandReq'>): Promise<void> {
    const { ID = 0, Count = 0 } = answer;
    const cell = this.cells[ID - 1];
    if (tellRefusal('HuangShiBoxRandReq', answer, refusals) || !cell) return;
    this.left--;
    this.tellLeft();
    this.countDown();
    // A copy, because the last ball may still be flying.
    const ball = ResManager.instance().instantiateNode(this.guangQiu);
    this.state2.addChild(ball);
    const { x, y } = this.state2.convertToNodeSpace(cell.node.worldPosition);
    ball.active = true;
    ball.setPosition(0, 250);
    AudioManager.sound('effect/longnv/refesh');
    await done(ball, moveTo(0.5, x, y));
    ball.getComponentInChildren(Skeleton)?.setAnimation(0, 'animation');
    await done(ball, delay(1));
    ball.destroy();
    await cell.replace(Count);
  }

  private tellLeft(): void {
    say(this.tipLab, i18nMgr._getLabel('tip_1039', [this.left]));
  }

  /** Counts down from the beginning. When the time is over, the player gets the rewards as they are. */
  private countDown(): void {
    this.unschedule(this.tick);
    this.seconds = (this.chest?.LeftSeconds ?? 0) + 1;
    this.schedule(this.tick, 1);
    this.tick();
  }

  private readonly tick = (): void => {
    this.seconds--;
    this.timeLab.string = `(${Math.max(0, this.seconds)}s)`;
    if (this.seconds <= 0) this.onGetBtnClicked();
  };
}
