import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';
import { type ActivityTab, sayPeriod } from './ActivityTab';

/** The great beasts of the sea, and when they come. */
export class Activity3046 extends Component {
  readonly timeLab!: Label;

  setTab({ activity }: ActivityTab): void {
    sayPeriod(this.timeLab, activity);
  }
}
