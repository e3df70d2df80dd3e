import { WinBase } from '#common/windows/WinBase';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';

/** The window with the rules for sharing the Rock Star's pool. */
export class Win2HumanSkeleon extends WinBase {
  readonly oneLab!: Label;
  readonly fiveLab!: Label;

  setBaseScore(pool: number): void {
    this.oneLab.string = fullNumber(Math.floor(pool * 0.01));
    this.fiveLab.string = fullNumber(Math.floor(pool * 0.05));
  }
}
