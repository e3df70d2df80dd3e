import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { say } from '#i18n/say';
import type { Awards } from '../items/awardItems';
import type { ItemStrip } from './ItemStrip';
import { RowBase } from './Rows';

/** Something that can be won. */
export interface Winnable {
  readonly award: Awards;
  /** A description, where the number of items doesn't say enough. It is a text key, or is shown as it is. */
  readonly text?: string;
  /** Whether it is one of the best prizes. */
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
