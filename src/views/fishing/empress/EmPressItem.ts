import { RowBase } from '#common/forms/Rows';
import type { CommProp } from '#common/items/CommProp';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { say } from '#i18n/say';
import type { EmpressAward } from '#rules/empress';

const badges = ['none', 'sure', 'chance'];

/** A row with one of the empress's awards. It shows whether the award is certain. */
export class EmPressItem extends RowBase<EmpressAward> {
  readonly item!: CommProp;
  readonly desLab!: Label;
  readonly badge!: Faces;

  show([item, caption, , sparkles, badge]: EmpressAward): void {
    this.item.setData({ id: item, effId: sparkles }, true);
    say(this.desLab, caption);
    this.badge.shown = badges[badge] ?? 'none';
  }
}
