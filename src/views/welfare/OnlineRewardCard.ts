import { RowBase } from '#common/forms/Rows';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { fullNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';

export interface OnlineReward {
  /** In the table; the server knows it by that. */
  readonly place: number;
  readonly minutes: number;
  readonly gold: number;
  readonly state: 'wait' | 'claim' | 'done';
}

/** Gold for so many minutes. */
export class OnlineRewardCard extends RowBase<OnlineReward> {
  readonly face!: Faces;
  readonly time!: Label;
  readonly gold!: Label;

  show({ minutes, gold, state }: OnlineReward): void {
    this.face.shown = state;
    say(this.time, 'common_25', minutes);
    // Beside the button there is less room.
    this.gold.node.width = state === 'claim' ? 66 : 90;
    this.gold.string = fullNumber(gold);
    this.gold.node.opacity = state === 'done' ? 130 : 255;
  }
}
