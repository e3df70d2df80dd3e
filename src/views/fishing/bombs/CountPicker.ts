import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';

/** Chooses a number from 1 to `totalCount`. After the last number comes the first again. */
export class CountPicker extends Component {
  dantouNum!: Label;
  useCount = 1;
  protected totalCount = 1;

  onBtnAdd(): void {
    this.choose(this.useCount < this.totalCount ? this.useCount + 1 : 1);
  }

  onBtnReduce(): void {
    this.choose(this.useCount > 1 ? this.useCount - 1 : this.totalCount);
  }

  onBtnMax(): void {
    this.choose(this.totalCount);
  }

  protected choose(count: number): void {
    this.useCount = count;
    this.dantouNum.string = String(count);
  }
}
