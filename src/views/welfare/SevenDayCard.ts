/*
 * Turns one prepared day into a card: `state` picks the face, the words and the stamp, while
 * `have` measured against the row's count drives the bar and the progress text. The card computes
 * nothing about dates, so whoever fills the list decides which day is today or tomorrow.
 */
import type { ItemStrip } from '#common/forms/ItemStrip';
import { RowBase } from '#common/forms/Rows';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { Tables } from '#rules/Tables';

export interface SevenDay {
  readonly row: Tables['CfgSvnDayReward'][number];
  /**
   * Progress towards `row.count`. It may be larger than the count.
   */
  readonly have: number;
  readonly state: 'taken' | 'today' | 'ahead';
  readonly isTomorrow: boolean;
}

/** One of a new player's seven rewards, with its condition. */
export class SevenDayCard extends RowBase<SevenDay> {
  readonly day!: Faces;
  readonly awards!: ItemStrip;
  readonly words!: Label;
  readonly bar!: ProgressBar;
  readonly progress!: Label;
  readonly stamp!: Node;
  readonly tomorrow!: Node;

  show({ row, have, state, isTomorrow }: SevenDay): void {
    this.day.shown = state;
    this.day.string = i18nMgr._getLabel(row.title);
    this.awards.fill(row.Quantity, state === 'taken');
    // The first reward has no condition. It only asks the player to come back on the next day.
    say(this.words, row.count > 0 || state === 'ahead' ? row.des : state === 'today' ? 'tip_340' : 'tip_140');
    this.stamp.active = state === 'taken';
    this.tomorrow.active = isTomorrow;
    // A count of 0 is over at once, which also keeps the division below from dividing by zero.
    const isOver = state === 'taken' || have >= row.count;
    // Tomorrow's card has an empty bar whatever the progress. Otherwise 3 of 5 gives 0.6, and 7 of
    // 5 gives a full bar with the text "5/5".
    this.bar.progress = isTomorrow ? 0 : isOver ? 1 : have / row.count;
    this.progress.string = row.count > 0 ? `${Math.min(have, row.count)}/${row.count}` : '';
  }
}
