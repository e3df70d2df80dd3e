import type { NumericScrolling } from '#common/counters/NumericScrolling';
import type { TopPanel } from '#common/forms/TopPanel';
import { GuestPanel } from '../bosses/GuestPanel';

/** Hangs at the upper edge while somebody is there who brings a share of a pool, and tells what lies in it. */
export abstract class PoolPanel extends GuestPanel {
  readonly panel!: TopPanel;
  /** On wide screens, and on narrow ones. */
  readonly numbers!: NumericScrolling[];

  /** Asks the server for it. */
  protected abstract ask(): void;

  show({ Pool = 0 }: { Pool?: number }): void {
    for (const number of this.numbers) number.setData(Pool);
  }

  protected comes(): void {
    this.ask();
    this.panel.come();
  }

  protected goes(): void {
    this.panel.leave();
  }
}
