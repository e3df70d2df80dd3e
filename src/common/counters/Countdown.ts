import { Component } from '#engine/Component';
import { Label } from '#engine/text/Label';
import { fmtSecToHHMMSS } from '#GameUtils/durations';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { i18nMgr } from '#i18n/i18nMgr';

/** Seconds between two looks at the clock: often enough that no second is seen to last longer than the others. */
const lookEvery = 0.2;

/** Writes on its label how long it is until a moment, and tells when that has come. */
export class Countdown extends Component {
  static override readonly requires = [Label];
  static override readonly single = true;

  /** How a number of seconds reads. */
  write: (seconds: number) => string = fmtSecToHHMMSS;

  /** Text key around it, with {a} for the time. */
  text = '';

  /** Text key of what stands in place of the time once none is left. */
  over = '';

  private until = 0;
  private ended: (() => void) | null = null;

  /** `until`: seconds on the server's clock. `ended` is called once, and not before the node is shown. */
  count(until: number, ended: (() => void) | null = null): void {
    Object.assign(this, { until, ended });
    this.show();
    this.schedule(this.look, lookEvery);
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
