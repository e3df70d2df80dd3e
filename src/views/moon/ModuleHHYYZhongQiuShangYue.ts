/*
 * Turns the server's task list into rows with a capped progress, a text and a claim state, and
 * sends a claim when a row is tapped. The rows keep no state of their own, so `onClaim` ends with
 * a refresh to bring them up to date.
 */
import { type ClaimWithId, claimState } from '#common/forms/ClaimRow';
import type { Rows } from '#common/forms/Rows';
import { shining } from '#common/items/awardItems';
import { PageBase } from '#common/page/PageBase';
import { Alert } from '#common/windows/Alert';
import { moneySign, paidOf } from '#data/sums';
import { shortNumber } from '#GameUtils/numbers';
import { refusalIn } from '#network/message/refusals';
import { moonTasks } from '#rules/moon';

const refusals = { early: 'game_1203', taken: 'game_1204' } as const;

/** The tasks of the moon festival, stage by stage. */
export class ModuleHHYYZhongQiuShangYue extends PageBase {
  readonly tasks!: Rows<ClaimWithId>;

  override onLoad(): void {
    this.asks('ZhongQiuShangYueInfoResp', ({ TaskList }) =>
      this.tasks.fill(
        TaskList.map(({ ID: id = 0, Progress = 0, Condition = 0, Award, Status }, i): ClaimWithId => {
          // Texts are matched by position in the answer, not by ID. A task beyond the end of
          // `moonTasks` gets an empty text and counts as unpaid.
          const { text = '', isPaid } = moonTasks[i] ?? {};
          // Progress stops at the goal: 12 of 10 is shown as 10 of 10.
          const done = Math.min(Progress, Condition);
          const { have, need } = isPaid ? paidOf(done, Condition) : { have: done, need: Condition };
          const params = [`${isPaid ? `${moneySign()} ` : ''}${shortNumber(have)}`, shortNumber(need)];
          const state = claimState(Status);
          const awards = state === 'claim' ? shining(Award) : Award;
          return { id, text, params, have, need, isTold: true, awards, state };
        }),
      ),
    );
    this.earns('ZhongQiuShangYueAwardReq');
  }

  async onClaim({ id }: ClaimWithId): Promise<void> {
    const answer = await this.ask('ZhongQiuShangYueAwardReq', { ID: id });
    // This needs a dialog, because a short message would disappear too soon.
    if (answer.ResCode) Alert.alertTxt(refusalIn('ZhongQiuShangYueAwardReq', answer, refusals) ?? 'tip_998');
    await this.celebrate();
    // This also runs after a refusal, since the alert doesn't return early.
    this.refresh();
  }
}
