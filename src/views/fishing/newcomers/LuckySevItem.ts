import type { Countdown } from '#common/counters/Countdown';
import type { ItemStrip } from '#common/forms/ItemStrip';
import { RowBase } from '#common/forms/Rows';
import { delay, repeatForever, scaleTo, sequence } from '#engine/actions/index';
import type { Node } from '#engine/Node';
import type { Faces } from '#GamePrefab/Faces';
import type { ResponseOf } from '#proto/messages';
import { rewardStates } from '#rules/states';

export type LuckyDay = NonNullable<ResponseOf<'XinShouSevenHappyChooseReq'>['Info']>;

/**
 * One of a day's three cells. `place` starts at 1, and `due` is the moment at which the prize can be claimed, in seconds on the server's
 * clock.
 */
export interface LuckyCell {
  readonly day: LuckyDay;
  readonly place: number;
  readonly due: number;
}

const { ahead, claimed } = rewardStates;
const marks = ['later', 'due', 'claimed'];

/** A cell of a lucky day. Its prize is hidden until the player has chosen one of the cells. */
export class LuckySevItem extends RowBase<LuckyCell> {
  /** Shows whether the prize is hidden, the player's, or lost. */
  readonly face!: Faces;
  readonly hidden!: Node;
  /** Covers the cell as long as the player can choose. Afterwards it is hidden, so that a tap on the prize explains it. */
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
    // If the player gets all prizes, they are claimed with one button for all cells.
    this.mark.shown = isOwn && !(CanGetAll && Status === 1) ? (marks[Status] ?? '') : '';
    if (isOwn && Status === ahead) this.timeLab.count(due);
    this.hidden.active = !isChosen;
    this.choice.active = !isChosen;
    this.hidden.stopAllActions();
    this.hidden.scale = 1;
    if (!isChosen) this.hidden.runAction(repeatForever(sequence(scaleTo(1, 1.12), delay(1), scaleTo(0.7, 1))));
  }
}
