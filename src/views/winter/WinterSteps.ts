import { byState, type ClaimWithId } from '#common/forms/ClaimRow';
import type { Rows } from '#common/forms/Rows';
import { moneyText, paidOf } from '#data/sums';
import { shortNumber } from '#GameUtils/numbers';
import type { ResponseOf } from '#proto/messages';
import type { winterTasks } from '#rules/winter';
import { FestivalPage } from '../festivals/FestivalPage';

/** A list of steps of the winter festival. Each step pays once. */
export abstract class WinterSteps extends FestivalPage {
  readonly steps!: Rows<ClaimWithId>;

  protected abstract readonly part: number;
  /** The state of steps that aren't done yet: with a button that leads somewhere, or without. */
  protected readonly undone: 'wait' | 'go' = 'wait';
  /** Whether the steps are payments in yuan. */
  protected readonly isMoney: boolean = false;
  /** Whether an award can be claimed. */
  protected waits = false;

  onClaim({ id }: ClaimWithId): void {
    this.sends('DoubleDanGetAwardReq', { OptType: this.part, ListID: id });
  }

  protected fill(rows: typeof winterTasks, states: ResponseOf<'DoubleDanInfoReq'>['CatchFishInfo']): void {
    const steps = rows.map(({ text, need, awards }, i): ClaimWithId => {
      const { State = 0, UserValue = 0 } = states[i] ?? {};
      const state = ([this.undone, 'claim', 'done'] as const)[State] ?? 'done';
      const step = { id: i + 1, text, awards, state, later: 'tip_141' };
      return this.isMoney
        ? { ...step, params: [moneyText(need)], ...paidOf(UserValue, need) }
        : { ...step, params: [shortNumber(need)], have: UserValue, need };
    });
    this.steps.fill(steps.sort(byState));
    this.waits = steps[0]?.state === 'claim';
  }
}
