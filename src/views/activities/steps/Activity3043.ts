/*
 * Shows three kinds of payment awards from one table and one server answer. The table is read by
 * position: the first row is today's award, the second the chest, and the others are steps of the
 * total. Claims of all three kinds share one request and differ in its Type, and one handler takes
 * their answers.
 */
import type { ClaimWithId } from '#common/forms/ClaimRow';
import { claimState } from '#common/forms/ClaimRow';
import type { ItemStrip } from '#common/forms/ItemStrip';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { showItemTipsByDes } from '#common/navigation/tips';
import { claimRefusals } from '#common/page/refusals';
import { ActivityData } from '#data/ActivityData';
import { awardsOfStep } from '#data/activityLadder';
import { moneyText, paidOf, paidText } from '#data/sums';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { i18nMgr } from '#i18n/i18nMgr';
import { PAID_DAYS } from '#rules/activities/packs';
import { ActivityPage } from '../ActivityPage';

/** The server's numbers for the three kinds of claim. */
const [ofDay, chest, ofTotal] = [1, 2, 3];

/** Awards for payments: one for today's sum, a chest for seven days with a payment, and several for the total of all payments. */
export class Activity3043 extends ActivityPage {
  readonly dayAwards!: ItemStrip;
  readonly dayBar!: ProgressBar;
  readonly dayProgress!: Label;
  /** The button of today's award. */
  readonly dayButton!: Faces;
  readonly chestBar!: ProgressBar;
  readonly chestProgress!: Label;
  readonly chestButton!: Faces;
  readonly list!: Rows<ClaimWithId>;

  private readonly steps = ActivityData.getActiveList(3043);

  override onLoad(): void {
    // The gap skips the chest's row, which onBaoXiangClicked() reads as `steps[1]`.
    const [goal, , ...totals] = this.steps;
    this.dayAwards.fill(awardsOfStep(goal));
    this.asks(
      'AddRechargeInfoResp',
      ({ CurRecharge = 0, CurGotState, RecDayCnt = 0, RecDayGotState, TotalRecharge = 0, TotalGotState }) => {
        // The 1 keeps the division below valid when the table has no first row.
        const { Value = 1 } = goal ?? {};
        // Paying 80 towards a goal of 50 would give 1.6, so the bar is capped at 1.
        this.dayBar.progress = Math.min(1, CurRecharge / Value);
        this.dayProgress.string = paidText(CurRecharge, Value);
        this.dayButton.shown = claimState(CurGotState);
        this.chestBar.progress = RecDayCnt / PAID_DAYS;
        this.chestProgress.string = `${RecDayCnt}/${PAID_DAYS}`;
        this.chestButton.shown = claimState(RecDayGotState);
        this.list.fill(
          totals.map((step, i): ClaimWithId => {
            // Matched by position among the totals, so `totals` must keep the order of the table.
            // A step without an entry gets number 0.
            const { ID: id = 0, State } = TotalGotState[i] ?? {};
            // With 300 paid in total, a step of 100 shows 100 as paid and a step of 500 shows 300.
            const have = Math.min(TotalRecharge, step.Value);
            const text = { text: 'activity_total_step', params: [moneyText(step.Value)] };
            return {
              id,
              ...text,
              ...paidOf(have, step.Value),
              awards: awardsOfStep(step),
              state: claimState(State),
            };
          }),
        );
      },
    );
    this.earns('AddRechargeAwardReq', undefined, { refusals: claimRefusals });
  }

  onClaim({ id }: ClaimWithId): void {
    this.sends('AddRechargeAwardReq', { Type: ofTotal, ID: id });
  }

  onDayClaim(): void {
    // Needs no ID, since there is a single award of this kind. The same goes for the chest.
    this.sends('AddRechargeAwardReq', { Type: ofDay });
  }

  onChestClaim(): void {
    this.sends('AddRechargeAwardReq', { Type: chest });
  }

  /** Claims the chest if it is full. Otherwise explains how to fill it. */
  onBaoXiangClicked(): void {
    // The face of the button is the page's only record of the chest's state, so it is read back
    // here.
    if (this.chestButton.shown === 'claim') this.onChestClaim();
    else showItemTipsByDes(this.chestButton.node, i18nMgr._getLabel(this.steps[1]?.AwardStp ?? ''));
  }

  onGo(): void {
    Mgr.showShop();
  }
}
