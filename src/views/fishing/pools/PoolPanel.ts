import type { NumericScrolling } from '#common/counters/NumericScrolling';
import type { TopPanel } from '#common/forms/TopPanel';
import { GuestPanel } from '../bosses/GuestPanel';

/** A panel at the upper edge that shows how much is in a pool, as long as a fish is there that pays a share of it. */
export abstract class PoolPanel extends GuestPanel {
  readonly panel!: TopPanel;
  /** The number for wide screens, and the one for narrow screens. */
  readonly numbers!: NumericScrolling[];

  /** Asks the server for the pool. */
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
