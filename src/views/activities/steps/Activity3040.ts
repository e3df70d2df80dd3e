import type { BoxTrack, PointsBox } from '#common/forms/BoxTrack';
import type { ItemStrip } from '#common/forms/ItemStrip';
import { Mgr } from '#common/Mgr';
import { claimRefusals } from '#common/page/refusals';
import { ActivityData } from '#data/ActivityData';
import { awardsOfStep } from '#data/activityLadder';
import type { Label } from '#engine/text/Label';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import type { Faces } from '#GamePrefab/Faces';
import { ActivityPage } from '../ActivityPage';

/** What a claim is about. */
const [box, day] = [1, 2];
const claimed = 2;
/** The looks of a day by its state, and of the last one's mark. */
const looks = ['ahead', 'today', 'taken'];

interface ActiveBox extends PointsBox {
  readonly id: number;
}

/** An award for each of seven days on which the player comes, and boxes for being active on them. */
export class Activity3040 extends ActivityPage {
  readonly active!: Label;
  /** The first six; the last day has a frame of its own. */
  readonly days!: Faces[];
  /** Over each day: a button, or that it was taken. */
  readonly marks!: Faces[];
  readonly awards!: ItemStrip[];
  readonly boxes!: BoxTrack;

  private readonly steps = ActivityData.getActiveList(3040);

  override onLoad(): void {
    this.asks('NationalDayInfoResp', ({ ActiveValue = 0, LoginInfo, ActiveInfo }) => {
      this.active.string = `${ActiveValue}`;
      this.marks.forEach((mark, i) => {
        const { State = 0 } = LoginInfo[i] ?? {};
        const look = looks[State] ?? 'ahead';
        mark.shown = look;
        const day = this.days[i];
        if (day) day.shown = look;
        this.awards[i]?.fill(awardsOfStep(this.steps[i]), State === claimed);
      });
      const boxes = this.steps.slice(this.marks.length).map((step, i): ActiveBox => {
        const { ID: id = i + 1, State } = ActiveInfo[i] ?? {};
        return { id, at: step.Value, awards: awardsOfStep(step), taken: State === claimed };
      });
      this.boxes.fill(ActiveValue, boxes);
    });
    this.earns('NationalDayAwardReq', undefined, { refusals: claimRefusals });
  }

  onDay(_event: TouchEvent, place: string): void {
    this.sends('NationalDayAwardReq', { Type: day, ID: Number(place) + 1 });
  }

  onBox({ id }: ActiveBox): void {
    this.sends('NationalDayAwardReq', { Type: box, ID: id });
  }

  onGoBtnClicked(): void {
    Mgr.showWin1('Win1Task');
  }
}
