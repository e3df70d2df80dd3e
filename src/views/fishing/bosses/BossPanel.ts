import type { TopPanel } from '#common/forms/TopPanel';
import { Mgr } from '#common/Mgr';
import { Component } from '#engine/Component';
import { clampPart, type ProgressBar } from '#engine/controls/ProgressBar';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { fmtSecToMMSS } from '#GameUtils/durations';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { say } from '#i18n/say';
import type { TextKey } from '../../../../.cache/names';
import { flashLine } from './flashLine';

/** Where the time and the strength stand when both are shown. Alone, each stands in the middle. */
const together = { time: -140, strength: 52 };
/** Seconds between two looks at the clock. */
const lookEvery = 0.25;

/** A panel at the upper edge that tells when a world boss comes, how long it stays, and how strong it still is. */
export class BossPanel extends Component {
  readonly panel!: TopPanel;
  scoreLabel!: Label;
  /** All that narrow screens have room for: the time or, without one, the strength. */
  readonly brief!: Label;
  /** The strength, in three bars over one another. */
  proNode!: Node;
  bars!: ProgressBar[];
  bloodBarTxt!: Label;
  tipNode!: Node;
  tipLabel!: Label;

  /** What a tap on it opens, if there is more to tell. */
  window: 'Win1holyMonsterFish' | 'Win1XuanWufish' | null = null;
  /** Seconds on the server's clock. */
  private until = 0;
  /** The text that stands there when the time is over. */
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

  /** Counts down to what `text` names; then `next` takes its place. Without `seconds` the text stands alone. */
  countTo(text: TextKey, seconds = -1, next: TextKey | null = null): void {
    this.until = seconds < 0 ? 0 : GlobalTimer.getServerTimeM() + seconds;
    this.next = next;
    say(this.panel.title, text);
    this.tick();
  }

  get left(): number {
    return Math.max(0, this.until - GlobalTimer.getServerTimeM());
  }

  /** How strong the boss still is, in thirds: 3 is its full strength. */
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
