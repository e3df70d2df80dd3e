import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import type { ItemStrip } from '../../../common/forms/ItemStrip';
import { RowBase } from '../../../common/forms/Rows';
import type { Awards } from '../../../common/items/awardItems';
import { fullNumber } from '../../../GameUtils/func/numbers';
import { hideNickStr } from '../../../GameUtils/func/texts';
import { say } from '../../../i18n/say';

/** Places that bring the same prize. */
export interface BossBand {
  readonly from: number;
  readonly to: number;
  /** Who has the place, and what they or the last of several have. */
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
    if (!isOne) say(this.words, '进入前{a}名所需', to);
    else if (name) this.words.string = hideNickStr(name);
    else say(this.words, '虚位以待');
    this.score.string = fullNumber(value);
    this.awards.fill(awards);
  }
}
