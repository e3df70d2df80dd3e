/*
 * Fills one row of past draws: the period's title, and then one node per winner. The nodes,
 * grades, names and coupons are parallel lists, joined by their index.
 */
import { RowBase } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { hideNickStr } from '#GameUtils/texts';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { periodName } from './periodName';

export type Draw = ResponseOf<'CSGetLotteryInfo'>['WinnerRank'][number];

/** A past draw with its three best winners. */
export class PastDraw extends RowBase<Draw> {
  readonly title!: Label;
  readonly winners!: readonly Node[];
  readonly grades!: readonly Faces[];
  readonly names!: readonly Label[];
  readonly coupons!: readonly Label[];

  show({ Infos, ...period }: Draw): void {
    say(this.title, 'game_1508', periodName(period));
    for (const [i, winner] of this.winners.entries()) {
      const info = Infos[i];
      // Set in both directions, since a row may be filled again with another draw. With a single
      // winner, `Infos[1]` is undefined and the second node is hidden.
      winner.active = info !== undefined;
      if (!info) continue;
      const [grade, name, coupons] = [this.grades[i], this.names[i], this.coupons[i]];
      // Faces are chosen by name, so the level becomes text. A missing level selects `0`.
      if (grade) grade.shown = `${info.AwardLevel ?? 0}`;
      if (name) name.string = hideNickStr(info.NickName ?? '');
      if (coupons) coupons.string = `${info.AwardNumber ?? 0}`;
    }
  }
}
