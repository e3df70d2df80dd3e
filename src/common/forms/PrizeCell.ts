import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { say } from '#i18n/say';
import type { Awards } from '../items/awardItems';
import type { ItemStrip } from './ItemStrip';
import { RowBase } from './Rows';

/** Something that can be won. */
export interface Winnable {
  readonly award: Awards;
  /** What it is, where a number doesn't tell enough: a key, or shown as it is. */
  readonly text?: string;
  /** Among the best. */
  readonly great?: boolean;
}

/** A cell of `Prizes`. */
export class PrizeCell extends RowBase<Winnable> {
  readonly face!: Faces;
  readonly award!: ItemStrip;
  readonly words!: Label;

  show({ award, text = '', great = false }: Winnable): void {
    this.face.shown = great ? 'great' : 'plain';
    this.award.fill(award);
    say(this.words, text);
  }
}
