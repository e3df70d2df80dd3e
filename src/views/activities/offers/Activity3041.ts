import type { ClaimWithId } from '#common/forms/ClaimRow';
import type { Rows } from '#common/forms/Rows';
import { ActivityData } from '#data/ActivityData';
import type { Faces } from '#GamePrefab/Faces';
import { ActivityPage } from '../ActivityPage';
import { dayClaims } from '../dayClaims';

/** Sells a bag that is bought once and brings something on each of seven days. */
export class Activity3041 extends ActivityPage {
  /** Shows the button that buys the bag, or that it has been bought. */
  readonly sale!: Faces;
  readonly list!: Rows<ClaimWithId>;

  private readonly steps = ActivityData.getActiveList(3041);

  override onLoad(): void {
    this.asks('HolidayGiftBagInfoResp', ({ BuyState, GotState }) => {
      this.sale.shown = BuyState ? 'bought' : 'open';
      this.list.fill(dayClaims(this.steps, GotState));
    });
    this.earns('HolidayGiftBagAwardReq', undefined, {
      refusals: { taken: 'tip_140', early: 'tip_142', unpaid: 'tip_143', unknown: 'game_283' },
    });
  }

  onClaim({ id }: ClaimWithId): void {
    this.sends('HolidayGiftBagAwardReq', { ID: id });
  }
}
