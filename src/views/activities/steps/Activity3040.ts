import type { BoxTrack, BoxWithId } from '#common/forms/BoxTrack';
import type { ClaimWithId } from '#common/forms/ClaimRow';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { claimRefusals } from '#common/page/refusals';
import { ActivityData } from '#data/ActivityData';
import { awardsOfStep } from '#data/activityLadder';
import type { Label } from '#engine/text/Label';
import { rewardStates } from '#rules/states';
import { ActivityPage } from '../ActivityPage';
import { dayClaims } from '../dayClaims';

/** The server's numbers for the two kinds of claim. */
const [box, ofDay] = [1, 2];
/** Number of days that have an award. In the table, the boxes come after them. */
const days = 7;

/** Awards for logging in on each of seven days, and boxes for being active on them. */
export class Activity3040 extends ActivityPage {
  readonly active!: Label;
  readonly list!: Rows<ClaimWithId>;
  readonly boxes!: BoxTrack;

  private readonly steps = ActivityData.getActiveList(3040);

  override onLoad(): void {
    this.asks('NationalDayInfoResp', ({ ActiveValue = 0, LoginInfo, ActiveInfo }) => {
      this.active.string = `${ActiveValue}`;
      this.list.fill(dayClaims(this.steps.slice(0, days), LoginInfo));
      const boxes = this.steps.slice(days).map((step, i): BoxWithId => {
        const { ID: id = 0, State } = ActiveInfo[i] ?? {};
        return { id, at: step.Value, awards: awardsOfStep(step), taken: State === rewardStates.claimed };
      });
      this.boxes.fill(ActiveValue, boxes);
    });
    this.earns('NationalDayAwardReq', undefined, { refusals: claimRefusals });
  }

  onDay({ id }: ClaimWithId): void {
    this.sends('NationalDayAwardReq', { Type: ofDay, ID: id });
  }

  onBox({ id }: BoxWithId): void {
    this.sends('NationalDayAwardReq', { Type: box, ID: id });
  }

  onGoBtnClicked(): void {
    Mgr.showWin1('Win1Task');
  }
}
