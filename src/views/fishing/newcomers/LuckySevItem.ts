import type { Countdown } from '#common/counters/Countdown';
import type { ItemStrip } from '#common/forms/ItemStrip';
import { RowBase } from '#common/forms/Rows';
import { delay, repeatForever, scaleTo, sequence } from '#engine/actions/index';
import type { Node } from '#engine/Node';
import type { Faces } from '#GamePrefab/Faces';
import type { ResponseOf } from '#proto/messages';
import { rewardStates } from '#rules/states';

export type LuckyDay = NonNullable<ResponseOf<'XinShouSevenHappyChooseReq'>['Info']>;

/** One of a day's cells: its place from 1, and when its prize can be claimed, in seconds on the server's clock. */
export interface LuckyCell {
  readonly day: LuckyDay;
  readonly place: number;
  readonly due: number;
}

const { ahead, claimed } = rewardStates;
const marks = ['later', 'due', 'claimed'];

/** A cell of a lucky day. Nobody knows what is in it until the player has chosen. */
export class LuckySevItem extends RowBase<LuckyCell> {
  /** Hidden, the player's, or not. */
  readonly face!: Faces;
  readonly hidden!: Node;
  /** Over what can be chosen; then a tap on a prize explains it. */
  readonly choice!: Node;
  readonly award!: ItemStrip;
  readonly mark!: Faces;
  readonly timeLab!: Countdown;

  show({ day, place, due }: LuckyCell): void {
    const { ChooseID = 0, AllAward, CanGetAll = false, Status = ahead } = day;
    const isChosen = ChooseID > 0;
    const isOwn = isChosen && (CanGetAll || place === ChooseID);
    this.face.shown = isOwn ? 'own' : isChosen ? 'lost' : 'hidden';
    this.award.fill(isChosen ? AllAward?.Info[place - 1] : null, Status === claimed && isOwn);
    // Who gets them all claims them all with one button.
    this.mark.shown = isOwn && !(CanGetAll && Status === 1) ? (marks[Status] ?? '') : '';
    if (isOwn && Status === ahead) this.timeLab.count(due);
    this.hidden.active = !isChosen;
    this.choice.active = !isChosen;
    this.hidden.stopAllActions();
    this.hidden.scale = 1;
    if (!isChosen) this.hidden.runAction(repeatForever(sequence(scaleTo(1, 1.12), delay(1), scaleTo(0.7, 1))));
  }
}
