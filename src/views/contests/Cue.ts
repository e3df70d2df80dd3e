import type { TextKey } from '#cache/names';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import { Fleeting } from '../fishing/effects/Fleeting';

/** Tells the players of a match that it is about to begin, has begun, or ends soon. */
export class Cue extends Fleeting {
  readonly words!: Label;
  override seconds = 2.2;

  init(text: TextKey): void {
    say(this.words, text);
  }
}
