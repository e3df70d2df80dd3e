import { RowBase } from '#common/forms/Rows';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import type { Tables } from '#rules/Tables';

export type Source = Tables['CfgActivityJump'][number];

/** A way to get certificates, with a button that leads there. */
export class PassSource extends RowBase<Source> {
  readonly words!: Label;

  show({ Desc }: Source): void {
    say(this.words, Desc);
  }
}
