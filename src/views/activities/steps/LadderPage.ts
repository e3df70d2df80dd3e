import { byState, type Claim } from '#common/forms/ClaimRow';
import type { Rows } from '#common/forms/Rows';
import type { Refusals } from '#common/page/refusals';
import { ladderOf } from '#data/activityLadder';
import { moneyText, paidOf } from '#data/sums';
import { shortNumber } from '#GameUtils/numbers';
import { ActivityPage } from '../ActivityPage';

/** Why a step pays nothing. */
export const refusals: Refusals<'CatchAwardReq'> = {
  failed: 'tip_13',
  unknown: 'tip_14',
  playing: 'tip_15',
  taken: 'tip_16',
  early: 'tip_17',
  refused: 'tip_13',
};

/** A step, with the number by which the server knows it. */
export interface LadderClaim extends Claim {
  readonly id: number;
}

/** Steps towards one value, each with an award of its own. */
export abstract class LadderPage extends ActivityPage {
  readonly list!: Rows<LadderClaim>;

  /** The activity whose steps these are, and the text key of what it takes to reach one. */
  protected abstract readonly activity: number;
  protected abstract readonly text: string;
  /** The value is what was paid, in yuan. */
  protected readonly isMoney: boolean = false;
  /** What can be claimed comes first, what has been claimed goes to the end. */
  protected readonly isSorted: boolean = false;

  /** Path of what stands before a step, for pages with pictures. */
  protected pictureOf(_need: number): string | undefined {
    return undefined;
  }

  /** What the button in its head does, if there is one. */
  onMore(): void {}

  protected show(value: number, claimed: readonly number[]): void {
    const { text, isMoney } = this;
    const claims = ladderOf(this.activity, value, claimed).map((step): LadderClaim => {
      const { need } = step;
      const have = Math.min(value, need);
      return isMoney
        ? { ...step, text, params: [moneyText(need)], ...paidOf(have, need) }
        : { ...step, text, params: [shortNumber(need)], have, picture: this.pictureOf(need) };
    });
    this.list.fill(this.isSorted ? claims.sort(byState) : claims);
  }

  /** The answers of this name pay steps, or say why not. */
  protected pays(name: 'CatchAwardReq' | 'ActivityChargeAwardReq' | 'ActivityWeekChargeAwardReq' | 'RichAwardReq'): void {
    this.earns(name, ({ AwardID = 0 }) => ladderOf(this.activity).find(({ id }) => id === AwardID)?.awards, { refusals });
  }
}
