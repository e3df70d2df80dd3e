import { call, delay, fadeOut, moveTo, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import { clampPart, type ProgressBar } from '#engine/controls/ProgressBar';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { TextKey } from '../../../../.cache/names';
import { Mgr } from '../../../common/Mgr';
import { fmtSecToMMSS } from '../../../GameUtils/func/durations';
import { GlobalTimer } from '../../../GameUtils/GlobalTimer';
import { LNotificationCenter } from '../../../GameUtils/LNotificationCenter';
import { NotifyKey } from '../../../GameUtils/NotifyKey';
import { say } from '../../../i18n/say';

/** How far above its place the panel waits, and the seconds of its way. */
const away = 170;
const slides = 0.8;
/** Where the text ends. The time is in the middle: on narrow screens cannons reach over the ends of the panel. */
const textEnds = { alone: 138, besideTime: 20 };
/** Seconds between two looks at the clock. */
const lookEvery = 0.25;

/** Tells at the screen's upper edge of a world boss: when it comes, how long it stays, how much of it is left. */
export class BossPanel extends Component {
  taskNode!: Node;
  /** What is counted, and the time. */
  lastTip!: Label;
  scoreLabel!: Label;
  /** The strength, in three bars over one another. */
  proNode!: Node;
  bars!: ProgressBar[];
  bloodBarTxt!: Label;
  tipNode!: Node;
  tipLabel!: Label;

  /** What a tap on it opens. */
  window: 'Win1holyMonsterFish' | 'Win1XuanWufish' = 'Win1holyMonsterFish';
  isShow = false;
  /** Seconds on the server's clock. */
  private until = 0;

  override onLoad(): void {
    this.taskNode.y = away;
    this.schedule(() => this.tick(), lookEvery);
  }

  onBtnClick(): void {
    Mgr.showWin1(this.window);
  }

  showNode(): void {
    this.slide(true);
  }

  hideNode(): void {
    this.slide(false);
  }

  /** Seconds until what the text names; without any, the text stands alone. */
  countTo(text: TextKey, seconds = -1): void {
    this.until = seconds < 0 ? 0 : GlobalTimer.getServerTimeM() + seconds;
    say(this.lastTip, text);
    this.lastTip.node.x = seconds < 0 ? textEnds.alone : textEnds.besideTime;
    this.tick();
  }

  get left(): number {
    return Math.max(0, this.until - GlobalTimer.getServerTimeM());
  }

  /** What is left, in thirds: 3 is the whole. */
  showStrength(thirds: number): void {
    this.proNode.active = true;
    for (const [i, bar] of this.bars.entries()) bar.progress = clampPart(thirds - i);
    this.bloodBarTxt.string = `X${Math.max(1, Math.ceil(thirds))}`;
  }

  hideStrength(): void {
    this.proNode.active = false;
  }

  private tick(): void {
    this.scoreLabel.string = this.until > 0 ? fmtSecToMMSS(this.left) : '';
  }

  /** A line in the middle of the screen, for a moment. */
  tip(text: string, done: (() => void) | null = null): void {
    const { tipNode } = this;
    this.tipLabel.string = text;
    tipNode.stopAllActions();
    tipNode.active = true;
    tipNode.opacity = 255;
    tipNode.setScale(0.8);
    const hide = call(() => {
      tipNode.active = false;
      done?.();
    });
    tipNode.runAction(sequence(scaleTo(0.2, 1.2), delay(0.2), scaleTo(0.2, 1), delay(1.2), fadeOut(0.8), hide));
  }

  private slide(isShow: boolean): void {
    if (this.isShow === isShow) return;
    this.isShow = isShow;
    LNotificationCenter.postNotification(isShow ? NotifyKey.ON_Hide_NORMAR_TOP : NotifyKey.ON_SHOW_NORMAR_TOP);
    this.taskNode.stopAllActions();
    this.taskNode.runAction(moveTo(slides, 0, isShow ? 0 : away));
  }
}
