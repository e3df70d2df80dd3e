import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { say } from '../../i18n/say';
import type { Awards } from '../items/awardItems';
import type { ItemStrip } from './ItemStrip';
import { RowBase } from './Rows';

/** Something that can be won. Its texts are keys, or shown as they are. */
export interface Winnable {
  readonly award: Awards;
  /** What it is, where a number doesn't tell enough. */
  readonly text?: string;
  /** Where it is won, with what stands for its {a}. */
  readonly place?: readonly [text: string, ...params: (string | number)[]];
  /** Among the best. */
  readonly great?: boolean;
}

/** A cell of `Prizes`. */
export class PrizeCell extends RowBase<Winnable> {
  readonly face!: Faces;
  readonly award!: ItemStrip;
  readonly words!: Label;
  readonly place!: Label;

  show({ award, text = '', place: [place, ...params] = [''], great = false }: Winnable): void {
    this.face.shown = great ? 'great' : 'plain';
    this.award.fill(award);
    say(this.words, text);
    say(this.place, place, ...params);
  }
}
