/*
 * Shows the seconds handed to `count` and lowers them once a second; at zero it runs the callback
 * and then destroys its own node. `count` has to come before `onLoad`, which writes the first
 * number.
 */
import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';

/** Counts down the seconds until a game that was won starts automatically. */
export class GameWait extends Component {
  seconds!: Label;

  private left = 0;
  private over: (() => void) | null = null;

  count(seconds: number, over: () => void): void {
    this.left = seconds;
    this.over = over;
  }

  override onLoad(): void {
    this.seconds.string = String(this.left);
    this.schedule(() => this.tick(), 1);
  }

  private tick(): void {
    this.left--;
    if (this.left >= 0) this.seconds.string = String(this.left);
    if (this.left !== 0) return;
    this.over?.();
    this.node.destroy();
  }
}
