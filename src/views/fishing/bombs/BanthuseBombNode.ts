import { fadeOut, parallel, removeSelf, scaleTo, sequence } from '#engine/actions/index';
import { CountPicker } from './CountPicker';

/** A window that asks how many nuclear bombs the player wants to drop at once. */
export class BanthuseBombNode extends CountPicker {
  private send: ((count: number) => void) | null = null;

  init(count: number, send: (count: number) => void): void {
    this.totalCount = count;
    this.send = send;
  }

  onBtnSend(): void {
    this.send?.(this.useCount);
    this.onBtnClose();
  }

  onBtnClose(): void {
    this.send = null;
    this.node.runAction(sequence(parallel(scaleTo(0.3, 0.1), fadeOut(0.3)), removeSelf()));
  }
}
