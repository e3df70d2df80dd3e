/*
 * Builds the voucher offers from the server's answer for one activity. onLoad asks for it, and
 * show decodes the list that the answer carries as text and makes a pack of each entry.
 */
import type { Pack } from '#common/forms/PackCard';
import type { Rows } from '#common/forms/Rows';
import type { Label } from '#engine/text/Label';
import { decodeNumbers } from '#GameUtils/json';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { ActivityPage } from '../ActivityPage';

const activity = { AcvitityID: 3031 };
const vouchersAYuan = 10;

/** A number of vouchers, and the vouchers that are added as a bonus. */
interface Coupons {
  readonly Value: number;
  readonly Award: readonly (readonly [id: number, count: number])[];
  readonly AwardName: number;
}

/** Sells vouchers. Each amount has a bonus. */
export class Activity3031 extends ActivityPage {
  readonly tipText!: Label;
  readonly list!: Rows<Pack>;

  override onLoad(): void {
    this.asks('ActivityInfo', (reply) => this.show(reply), activity);
  }

  private show({ ActivityInfo = '[]', Format = 0 }: ResponseOf<'ActivityInfo'>): void {
    say(this.tipText, 'coupons_head', Format);
    // Only the first award of an entry counts. An entry with an empty award list is taken as 0
    // vouchers instead of failing here.
    this.list.fill(
      decodeNumbers<Coupons[]>(ActivityInfo).map(({ Value, Award: [[, count] = [ItemId.Vouchers, 0]], AwardName: more }): Pack => {
        // With 100 vouchers and 15 more, the price is 100 / 10 = 10 yuan and the seal says +15%.
        // The lower bound of 1 prevents a division by 0.
        const part = Math.round((100 * more) / Math.max(1, count));
        return {
          goods: Value,
          yuan: count / vouchersAYuan,
          heap: ['res/ui/goods/spot_1', ItemId.Vouchers, count],
          awards: null,
          note: `+${more}`,
          seal: `+${part}%`,
        };
      }),
    );
  }
}
