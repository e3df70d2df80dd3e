/*
 * Shows one title, the multiple that it needs, and whether the player's cannon has reached it.
 */
import { RowBase } from '#common/forms/Rows';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';

/** A title, and the cannon's multiple that it needs. */
export type Title = readonly [name: string, cannon: number];

export class TitleCell extends RowBase<Title> {
  /** "earned" or "ahead". */
  readonly state!: Faces;
  readonly title!: Label;
  readonly asks!: Label;

  show([name, cannon]: Title): void {
    say(this.title, name);
    this.asks.string = `${i18nMgr._getLabel('game_122')} ≥ ${cannon}`;
    // The bound is inclusive: for a title that needs 500, a multiple of 500 is "earned" and 499 is
    // "ahead".
    this.state.shown = PlayerRecord.Cannon() >= cannon ? 'earned' : 'ahead';
  }
}
