import { byState, type Claim, claimState } from '#common/forms/ClaimRow';
import type { Rows } from '#common/forms/Rows';
import { ActivityData } from '#data/ActivityData';
import { awardsOfStep } from '#data/activityLadder';
import type { Faces } from '#GamePrefab/Faces';
import { ActivityPage } from '../ActivityPage';

interface DayClaim extends Claim {
  readonly day: number;
}

/** Sells a bag that is bought once and brings something on each of seven days. */
export class Activity3041 extends ActivityPage {
  /** Shows the button that buys the bag, or that it has been bought. */
  readonly sale!: Faces;
  readonly list!: Rows<DayClaim>;

  private readonly steps = ActivityData.getActiveList(3041);

  override onLoad(): void {
    this.asks('HolidayGiftBagInfoResp', ({ BuyState, GotState }) => {
      this.sale.shown = BuyState ? 'bought' : 'open';
      this.list.fill(
        this.steps
          .map((step, i): DayClaim => {
            const { AwardName: text = '', Value: day } = step;
            return { day, text, awards: awardsOfStep(step), state: claimState(GotState[i]?.State) };
          })
          .sort(byState),
      );
    });
    this.earns('HolidayGiftBagAwardReq', undefined, {
      refusals: { taken: 'tip_140', early: 'tip_142', unpaid: 'tip_143', unknown: 'game_283' },
    });
  }

  onClaim({ day }: DayClaim): void {
    this.sends('HolidayGiftBagAwardReq', { ID: day });
  }
}
