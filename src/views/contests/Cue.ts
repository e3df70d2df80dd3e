import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import type { TextKey } from '../../../.cache/names';
import { Fleeting } from '../fishing/effects/Fleeting';

/** Calls to the players of a match: it is about to begin, it has begun, it ends soon. */
export class Cue extends Fleeting {
  readonly words!: Label;
  override seconds = 2.2;

  init(text: TextKey): void {
    say(this.words, text);
  }
}
