/*
 * Draws one row of a growth fund's list from a configured step and the state number that comes
 * with it. `show` does all the work: it writes the multiple, scales the bar, fills the award cells
 * and picks the face. It reads the player's cannon when it is called, so a row is as current as
 * its last `show`.
 */
import { RowBase } from '#common/forms/Rows';
import type { CommProp } from '#common/items/CommProp';
import { PlayerRecord } from '#data/PlayerRecord';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { fmtSecToLnShort } from '#GameUtils/durations';
import { shortNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import { StepState } from '#rules/offers/growthFunds';
import type { FundStep } from '#rules/schemas/offers';

/**
 * The index is the state number, so the order must match `StepState`.
 */
const faces = ['claim', 'locked', 'claimed'];
/** Shown when the cannon has reached the multiple, but the fund isn't bought. */
const unbought = 'unbought';

export interface FundRow {
  readonly step: FundStep;
  readonly state: number;
}

/** A step of a growth fund: the multiple that it needs, the player's progress, and the award. */
export class Win1GrowthFundItem extends RowBase<FundRow> {
  readonly multiple!: Label;
  readonly bar!: ProgressBar;
  /**
   * `cells`, `items` and `counts` run in parallel: index i in each belongs to the award's entry i.
   */
  readonly cells!: Node[];
  readonly items!: CommProp[];
  readonly counts!: Label[];
  readonly face!: Faces;

  show({ step: { GetCannon, Award }, state }: FundRow): void {
    say(this.multiple, 'game_502', GetCannon);
    // Capped because the cannon can pass the goal: 250 of 500 gives 0.5, and 800 of 500 gives 1
    // instead of 1.6.
    this.bar.progress = Math.min(1, PlayerRecord.Cannon() / GetCannon);
    this.cells.forEach((cell, i) => {
      const [id = 0, count = 0, seconds = 0] = Award[i] ?? [];
      cell.active = i < Award.length;
      if (!cell.active) return;
      this.items[i]?.setData({ id }, true);
      const label = this.counts[i];
      // An entry with a duration shows that instead of its count.
      if (label) label.string = seconds > 0 ? fmtSecToLnShort(seconds) : `${shortNumber(count)}`;
    });
    const isReached = PlayerRecord.Cannon() >= GetCannon;
    // A state without a name in `faces` falls back to the locked face.
    this.face.shown = state === StepState.locked && isReached ? unbought : (faces[state] ?? 'locked');
  }
}
