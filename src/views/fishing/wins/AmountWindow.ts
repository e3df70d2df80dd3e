import { startUpdateText } from '#common/counters/rolls';
import { WinBase } from '#common/windows/WinBase';
import { whenGone } from '#common/windows/whenGone';
import type { Node } from '#engine/Node';
import { guarded } from '#engine/report';
import type { Label } from '#engine/text/Label';

/** Celebrates an amount of gold won in the room, and closes by itself. */
export abstract class AmountWindow extends WinBase {
  /** Switches off the usual opening animation, because these windows have their own. */
  override noaction = false;
  /** Shows the amount. */
  readonly label!: Label;

  /** Lets the number grow from 0. `seconds` is passed on to `startUpdateText`, which takes up to five times as long. */
  protected roll(amount: number, seconds: number, done?: () => void): void {
    const { label } = this;
    startUpdateText(label.node, label, 0, amount, seconds, done);
  }

  /** Lets lights shine in turn. One of them must be on, the other off. */
  protected shineInTurn(...lights: readonly Node[]): void {
    this.schedule(() => {
      for (const light of lights) light.active = !light.active;
    }, 0.2);
  }

  /**
   * Calls `call` once after the window has closed, for whatever reason. Callers then credit the amount. The returned function makes the
   * call earlier.
   */
  protected afterwards(call: (() => void) | null | undefined): () => void {
    let due = call;
    const settle = () => {
      const now = due;
      due = null;
      if (now) guarded('end of a celebration', now);
    };
    if (call) whenGone(this.node, settle);
    return settle;
  }
}
