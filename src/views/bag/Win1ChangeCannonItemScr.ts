import { CannonData } from '#data/CannonData';
import type { Faces } from '#GamePrefab/Faces';
import { WearCell } from './WearCell';
import { timeLeft, type Wearable } from './wearables';

/** A cannon or a wing at the table. */
export class Win1ChangeCannonItemScr extends WearCell {
  readonly state!: Faces;

  protected showState({ row, isWorn }: Wearable): void {
    const isOwned = CannonData.chkIsValid(row);
    this.timeLabel.string = isOwned ? timeLeft(row) : '';
    this.state.shown = isWorn ? 'worn' : isOwned ? 'owned' : 'locked';
  }
}
