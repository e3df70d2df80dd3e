/*
 * Keeps the server's latest answer about a new player's first week and draws the page from it: the
 * points, the countdown, the boxes and the quests of the selected day. Quests and boxes share one
 * config table, in which Type 0 marks a box and a higher Type is the day of a quest. Choosing
 * another day only redraws the list from the stored answer. Claims go out as two separate
 * requests, one for quests and one for boxes.
 */
import type { Countdown } from '#common/counters/Countdown';
import type { BoxTrack, PointsBox } from '#common/forms/BoxTrack';
import { byState, type Claim, type ClaimState } from '#common/forms/ClaimRow';
import type { Pages } from '#common/forms/Pages';
import type { Rows } from '#common/forms/Rows';
import { jump } from '#common/navigation/jump';
import { PageBase } from '#common/page/PageBase';
import { ConfigTables } from '#data/ConfigTables';
import { paidOf } from '#data/sums';
import type { Label } from '#engine/text/Label';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import type { ResponseOf } from '#proto/messages';
import { rewardStates } from '#rules/states';
import type { Tables } from '#rules/Tables';
import { fillDays } from './weekDays';

type Row = Tables['CfgNewUserTask'][number];

interface Quest extends Claim {
  readonly row: Row;
}
interface Box extends PointsBox {
  readonly id: number;
}

const { claimable, claimed } = rewardStates;
/** The id of the quest that counts how much the player has paid, in yuan. */
const pays = 7005;
/** The texts for refused claims. */
const refusals = { early: 'tip_874', taken: 'game_1118', unknown: 'game_283' } as const;

/** The page with the quests for each day of the first week, and the boxes that their points open. */
export class QiRiFuLiScript extends PageBase {
  readonly days!: Pages;
  readonly timeLabel!: Countdown;
  readonly numLabel!: Label;
  readonly boxes!: BoxTrack;
  readonly list!: Rows<Quest>;

  private state: ResponseOf<'XinShouWelfareInfoResp'> | null = null;

  override onLoad(): void {
    this.asks('XinShouWelfareInfoResp', (state) => {
      const { WhatDay = 1, LeftTime = 0, UserIntegral = 0 } = state;
      // Stored before anything is filled, because readBoxes and showDay look up their progress in
      // it.
      this.state = state;
      this.numLabel.string = `${UserIntegral}`;
      this.timeLabel.count(GlobalTimer.getServerTimeM() + LeftTime);
      this.boxes.fill(UserIntegral, this.readBoxes());
      fillDays(this.days, WhatDay, 11, 1);
      this.showDay();
    });
    this.earns('XinShouWelfareTaskAwardReq', undefined, { refusals });
    this.earns('XinShouWelfareIntegralAwardReq', undefined, { refusals });
  }

  onDay(): void {
    // Until the first answer has come there is no progress to show, and that answer fills the list
    // itself.
    if (this.state) this.showDay();
  }

  onClaim({ row }: Quest): void {
    this.sends('XinShouWelfareTaskAwardReq', { TaskID: row.TaskId });
  }

  onGo({ row }: Quest): void {
    jump(row.GoId);
  }

  onOpen({ id }: Box): void {
    this.sends('XinShouWelfareIntegralAwardReq', { IntegralID: id });
  }

  private showDay(): void {
    // Pages count from 0 and days from 1, so page 2 lists the rows with Type 3, and the first page
    // doesn't catch the boxes of Type 0.
    const day = this.days.current + 1;
    const quests = rowsOf(day).map((row): Quest => {
      const { UserRate = 0, Status = 0 } = this.state?.TaskList.find(({ TaskID }) => TaskID === row.TaskId) ?? {};
      // Progress stops at the goal: 130 of 100 is shown as 100 of 100. The quest about payments
      // takes both numbers from paidOf instead.
      return {
        row,
        text: row.TaskDesc,
        ...(row.TaskId === pays ? paidOf(UserRate, row.TaskValue) : { have: Math.min(UserRate, row.TaskValue), need: row.TaskValue }),
        awards: row.TaskReward,
        points: row.integral,
        state: stateOf(row, Status),
      };
    });
    this.list.fill(quests.sort(byState));
  }

  private readBoxes(): Box[] {
    return rowsOf(0).map(({ TaskId, TaskValue, TaskReward }) => {
      const box = this.state?.IntegralList.find(({ ID }) => ID === TaskId);
      // A box that the answer doesn't list counts as not taken.
      return { id: TaskId, at: TaskValue, awards: TaskReward, taken: box?.Status === claimed };
    });
  }
}

const rowsOf = (day: number) => ConfigTables.find('CfgNewUserTask').filter(({ Type }) => Type === day);

/**
 * GoId matters only if the reward is neither claimed nor claimable.
 */
function stateOf({ GoId }: Row, status: number): ClaimState {
  if (status === claimed) return 'done';
  if (status === claimable) return 'claim';
  return GoId.length > 0 ? 'go' : 'wait';
}
