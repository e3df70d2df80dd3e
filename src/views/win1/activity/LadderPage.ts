import type { Label } from '#engine/text/Label';
import { byState, type Claim } from '../../../common/forms/ClaimRow';
import type { Rows } from '../../../common/forms/Rows';
import { alertTxt } from '../../../common/mgr/overlays';
import { PageBase } from '../../../common/page/PageBase';
import { ActivityData } from '../../../data/ActivityData';
import { type ActivityTab, sayPeriod } from './ActivityTab';

/** What the player is told by the code of a refused claim. Other codes are success. */
const refusals: Readonly<Record<number, string>> = { 0: 'tip_13', 2: 'tip_14', 3: 'tip_15', 4: 'tip_16', 5: 'tip_17', 6: 'tip_13' };

/** A step, with the number by which the server knows it. */
export interface Step extends Claim {
  readonly id: number;
}

/** Steps towards one value, each with an award of its own. */
export abstract class LadderPage extends PageBase {
  readonly timeLabel!: Label;
  readonly list!: Rows<Step>;

  /** The activity whose steps these are, the number of the first one, and the text key of what it takes to reach one. */
  protected abstract readonly ladder: { readonly id: number; readonly first: number; readonly text: string };

  setTab({ activity }: ActivityTab): void {
    sayPeriod(this.timeLabel, activity);
  }

  protected show(value: number, claimed: readonly number[]): void {
    this.list.fill(this.steps(value, claimed).sort(byState));
  }

  /** The answers of this name pay steps, or say why not. */
  protected pays(name: 'CatchAwardReq' | 'ActivityWeekChargeAwardReq'): void {
    this.earns(name, ({ ResCode = 0, AwardID = 0 }) => {
      return refusals[ResCode] ? null : this.steps().find(({ id }) => id === AwardID)?.awards;
    });
    this.hears(name, ({ ResCode = 0 }) => {
      const refusal = refusals[ResCode];
      if (refusal) alertTxt(refusal);
    });
  }

  private steps(value = 0, claimed: readonly number[] = []): Step[] {
    const { id: activity, first, text } = this.ladder;
    return ActivityData.getActiveList(activity).map(({ Value, Award }, i) => {
      const id = first + i;
      const state = claimed.includes(id) ? 'done' : value >= Value ? 'claim' : 'go';
      return { id, text, params: [Value], have: Math.min(value, Value), need: Value, awards: Award, state };
    });
  }
}
