import { byState, type ClaimWithId } from '#common/forms/ClaimRow';
import type { Rows } from '#common/forms/Rows';
import type { Refusals } from '#common/page/refusals';
import { type LadderStep, ladderOf } from '#data/activityLadder';
import { moneyText, paidOf } from '#data/sums';
import { shortNumber } from '#GameUtils/numbers';
import { ActivityPage } from '../ActivityPage';

/** The messages for the server's reasons not to pay a step. */
export const refusals: Refusals<'CatchAwardReq'> = {
  failed: 'tip_13',
  unknown: 'tip_14',
  playing: 'tip_15',
  taken: 'tip_16',
  early: 'tip_17',
  refused: 'tip_13',
};

/** A page with steps towards one goal, each of which has an award. */
export abstract class LadderPage extends ActivityPage {
  readonly list!: Rows<ClaimWithId>;

  /** The activity to which the steps belong, and the key of the text that says what a step needs. */
  protected abstract readonly activity: number;
  protected abstract readonly text: string;
  /** Whether the steps are payments in yuan. */
  protected readonly isMoney: boolean = false;
  /** Whether steps that can be claimed come first and claimed ones last. */
  protected readonly isSorted: boolean = false;

  /** The path of the picture in front of a step, for pages with pictures. */
  protected pictureOf(_need: number): string | undefined {
    return undefined;
  }

  /** Called by the button in the page's head, if there is one. */
  onMore(): void {}

  protected show(value: number, claimed: readonly number[]): void {
    this.fill(value, ladderOf(this.activity, value, claimed));
  }

  protected fill(value: number, steps: readonly LadderStep[]): void {
    const { text, isMoney } = this;
    const claims = steps.map((step): ClaimWithId => {
      const { need } = step;
      const have = Math.min(value, need);
      return isMoney
        ? { ...step, text, params: [moneyText(need)], ...paidOf(have, need) }
        : { ...step, text, params: [shortNumber(need)], have, picture: this.pictureOf(need) };
    });
    this.list.fill(this.isSorted ? claims.sort(byState) : claims);
  }

  /** Handles the answers to claims: shows the step's award, or why the server refuses. */
  protected pays(name: 'CatchAwardReq' | 'ActivityChargeAwardReq' | 'ActivityWeekChargeAwardReq' | 'RichAwardReq'): void {
    this.earns(name, ({ AwardID = 0 }) => ladderOf(this.activity).find(({ id }) => id === AwardID)?.awards, { refusals });
  }
}
