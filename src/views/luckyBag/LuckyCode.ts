import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';

const digits = 8;
/** The names of the first prize and of three lower ones, by the server's numbers. */
const grades = ['tee', 'yi', 'er', 'san'];

/** A code from a lucky bag, and the prize that it has won. */
export class LuckyCode extends Component {
  readonly words!: Label;
  readonly grade!: Faces;

  show(code: number, grade = grades.length): void {
    this.words.string = `${code}`.padStart(digits, '0');
    this.grade.shown = grades[grade] ?? '';
  }
}
