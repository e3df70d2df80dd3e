import { WinBase } from '#common/windows/WinBase';
import type { Faces } from '#GamePrefab/Faces';

/** Four pages that tell how the lovers' trial goes. A tap leads to the next. */
export class Win2QixiYulan2 extends WinBase {
  readonly page!: Faces;

  onBgClicked(): void {
    const { names, shown } = this.page;
    const next = names[names.indexOf(shown) + 1];
    if (next) this.page.shown = next;
    else this.close();
  }
}
