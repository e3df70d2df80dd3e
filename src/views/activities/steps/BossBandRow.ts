import type { ItemStrip } from '#common/forms/ItemStrip';
import { RowBase } from '#common/forms/Rows';
import type { Awards } from '#common/items/awardItems';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { fullNumber } from '#GameUtils/numbers';
import { hideNickStr } from '#GameUtils/texts';
import { i18nMgr } from '#i18n/i18nMgr';

/** Neighbouring places of the ranking that bring the same prize. */
export interface BossBand {
  readonly from: number;
  readonly to: number;
  /** The player at this place and their points. If there are several places, `value` is the points of the last one. */
  readonly name: string | undefined;
  readonly value: number | undefined;
  readonly awards: Awards;
}

export class BossBandRow extends RowBase<BossBand> {
  readonly frame!: Faces;
  readonly medal!: Faces;
  readonly words!: Label;
  readonly score!: Label;
  readonly awards!: ItemStrip;

  show({ from, to, name, value = 0, awards }: BossBand): void {
    const isOne = from === to;
    this.frame.shown = isOne ? `rank_${to}` : 'row';
    this.medal.shown = isOne ? `${to}` : 'other';
    this.medal.string = `${from}-${to}`;
    const free = () => (isOne ? i18nMgr._getLabel('虚位以待') : i18nMgr._getLabel('进入前{a}名所需', [to]));
    this.words.string = isOne && name ? hideNickStr(name) : free();
    this.score.string = fullNumber(value);
    this.awards.fill(awards);
  }
}
