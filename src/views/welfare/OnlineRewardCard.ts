import { RowBase } from '#common/forms/Rows';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { fullNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';

export interface OnlineReward {
  /** The index in the table, which is also the id on the server. */
  readonly place: number;
  readonly minutes: number;
  readonly gold: number;
  readonly state: 'wait' | 'claim' | 'done';
}

/** The gold for a number of minutes in the game. */
export class OnlineRewardCard extends RowBase<OnlineReward> {
  readonly face!: Faces;
  readonly time!: Label;
  readonly gold!: Label;

  show({ minutes, gold, state }: OnlineReward): void {
    this.face.shown = state;
    say(this.time, 'common_25', minutes);
    // There is less space beside the button.
    this.gold.node.width = state === 'claim' ? 66 : 90;
    this.gold.string = fullNumber(gold);
    this.gold.node.opacity = state === 'done' ? 130 : 255;
  }
}
