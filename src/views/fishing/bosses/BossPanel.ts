import type { TextKey } from '#cache/names';
import type { TopPanel } from '#common/forms/TopPanel';
import { Mgr } from '#common/Mgr';
import { Component } from '#engine/Component';
import { clampPart, type ProgressBar } from '#engine/controls/ProgressBar';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { fmtSecToMMSS } from '#GameUtils/durations';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { say } from '#i18n/say';
import { flashLine } from './flashLine';

/** The places of the time and of the strength when both are shown. If only one is shown, it is in the middle. */
const together = { time: -140, strength: 52 };
/** Seconds between two updates. */
const lookEvery = 0.25;

/** A panel at the upper edge about a world boss. It shows when the boss comes, how long it stays, and how strong it still is. */
export class BossPanel extends Component {
  readonly panel!: TopPanel;
  scoreLabel!: Label;
  /** The text for narrow screens, which don't have room for more: the time, or the strength if there is no time. */
  readonly brief!: Label;
  /** The strength, as three bars above each other. */
  proNode!: Node;
  bars!: ProgressBar[];
  bloodBarTxt!: Label;
  tipNode!: Node;
  tipLabel!: Label;

  /** The window that a tap on the panel opens. Null if there is none. */
  window: 'Win1holyMonsterFish' | 'Win1XuanWufish' | null = null;
  /** The end of the countdown, in seconds on the server's clock. */
  private until = 0;
  /** The text that is shown when the countdown has ended. */
  private next: TextKey | null = null;

  override onLoad(): void {
    this.schedule(() => this.tick(), lookEvery);
  }

  onBtnClick(): void {
    if (this.window) Mgr.showWin1(this.window);
  }

  showNode(): void {
    this.panel.come();
  }

  hideNode(): void {
    this.panel.leave();
  }

  /** Shows `text` and counts down. When the time is over, `next` is shown instead. Without `seconds` there is no countdown. */
  countTo(text: TextKey, seconds = -1, next: TextKey | null = null): void {
    this.until = seconds < 0 ? 0 : GlobalTimer.getServerTimeM() + seconds;
    this.next = next;
    say(this.panel.title, text);
    this.tick();
  }

  get left(): number {
    return Math.max(0, this.until - GlobalTimer.getServerTimeM());
  }

  /** Shows how strong the boss still is. 3 is the full strength. */
  showStrength(thirds: number): void {
    this.proNode.active = true;
    for (const [i, bar] of this.bars.entries()) bar.progress = clampPart(thirds - i);
    this.bloodBarTxt.string = `X${Math.max(1, Math.ceil(thirds))}`;
    this.tick();
  }

  hideStrength(): void {
    this.proNode.active = false;
  }

  private tick(): void {
    const { scoreLabel, proNode, until, next } = this;
    if (next && GlobalTimer.getServerTimeM() > until) {
      this.countTo(next);
      return;
    }
    const areBoth = proNode.active && until > 0;
    scoreLabel.string = until > 0 ? fmtSecToMMSS(this.left) : '';
    scoreLabel.node.x = areBoth ? together.time : 0;
    proNode.x = areBoth ? together.strength : 0;
    this.brief.string = scoreLabel.string || (proNode.active ? this.bloodBarTxt.string : '');
  }

  /** Shows a line in the middle of the screen for a moment. */
  tip(text: string, done: (() => void) | null = null): void {
    flashLine(this.tipNode, this.tipLabel, text, done);
  }
}
