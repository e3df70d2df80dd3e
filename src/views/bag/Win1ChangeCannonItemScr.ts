import { CannonData } from '#data/CannonData';
import type { Faces } from '#GamePrefab/Faces';
import { WearCell } from './WearCell';
import { timeLeft, type Wearable } from './wearables';

/** The card of a cannon or a wing in the window that changes them at the table. */
export class Win1ChangeCannonItemScr extends WearCell {
  readonly state!: Faces;

  protected showState({ row, isWorn }: Wearable): void {
    const isOwned = CannonData.chkIsValid(row);
    this.timeLabel.string = isOwned ? timeLeft(row) : '';
    this.state.shown = isWorn ? 'worn' : isOwned ? 'owned' : 'locked';
  }
}
