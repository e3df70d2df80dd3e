import { Component } from '#engine/Component';
import { Label } from '#engine/text/Label';
import { fmtSecToHHMMSS } from '#GameUtils/durations';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { i18nMgr } from '#i18n/i18nMgr';

/** Seconds between two updates. They are short, so that no displayed second seems to last longer than the others. */
const lookEvery = 0.2;
/** Seconds until the listener is called if no time is left from the beginning: it may ask the server, which may say the same again. */
const pause = 1;

/** Shows on its label how much time is left until a given moment, and calls a listener when that has come. */
export class Countdown extends Component {
  static override readonly requires = [Label];
  static override readonly single = true;

  /** Formats a number of seconds. */
  write: (seconds: number) => string = fmtSecToHHMMSS;

  /** The key of a text around the time, with {a} in the time's place. */
  text = '';

  /** The key of a text that replaces the time when none is left. */
  over = '';

  private until = 0;
  private ended: (() => void) | null = null;

  /** Starts to count down. `until` is in seconds on the server's clock. `ended` is called once, and not while the node is hidden. */
  count(until: number, ended: (() => void) | null = null): void {
    Object.assign(this, { until, ended });
    this.schedule(this.look, this.show() > 0 ? lookEvery : pause);
  }

  override onEnable(): void {
    if (this.until > 0) this.show();
  }

  private readonly look = (): void => {
    if (this.show() > 0) return;
    this.unschedule(this.look);
    this.ended?.();
  };

  private show(): number {
    const left = Math.max(0, this.until - GlobalTimer.getServerTimeM());
    const label = this.getComponent(Label);
    const time = left === 0 && this.over ? i18nMgr._getLabel(this.over) : this.write(left);
    if (label) label.string = this.text ? i18nMgr._getLabel(this.text, [time]) : time;
    return left;
  }
}
