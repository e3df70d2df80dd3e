import { WinBase } from '#common/windows/WinBase';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { say } from '#i18n/say';

/** Four pages that tell how the lovers' trial goes. A tap leads to the next. */
export class Win2QixiYulan2 extends WinBase {
  readonly page!: Faces;
  /** What a tap does. */
  readonly hint!: Label;

  onBgClicked(): void {
    const { names, shown } = this.page;
    const next = names[names.indexOf(shown) + 1];
    if (!next) {
      this.close();
      return;
    }
    this.page.shown = next;
    if (next === names.at(-1)) say(this.hint, 'game_988');
  }
}
