import { easeIn, easeOut, repeatForever, rotateBy, scaleTo, sequence } from '#engine/actions/index';
import type { Button } from '#engine/controls/Button';
import type { Node } from '#engine/Node';
import { AmountWindow } from './AmountWindow';

/** The window that shows what a game in the room has won. */
export class Win3AlertReward extends AmountWindow {
  readonly parent!: Node;
  /** The light behind the amount. */
  readonly gh!: Node;
  readonly closeBtn!: Button;

  /** Shows the amount. The player can close the window when the number has been counted up. */
  init(amount: number): void {
    this.closeBtn.interactable = false;
    this.roll(amount, 0.3, () => {
      this.closeBtn.interactable = true;
    });
  }

  override onEnable(): void {
    this.parent.setScale(0);
    this.parent.runAction(sequence(scaleTo(0.2, 1.3).easing(easeOut(2)), scaleTo(0.1, 1).easing(easeIn(2))));
    this.gh.runAction(repeatForever(rotateBy(0.5, 10)));
    this.scheduleOnce(this.close, 3.5);
  }
}
