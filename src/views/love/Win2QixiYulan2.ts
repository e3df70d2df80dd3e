import { WinBase } from '#common/windows/WinBase';
import type { Faces } from '#GamePrefab/Faces';

/** Explains the lovers' trial on four pages. A tap leads to the next one. */
export class Win2QixiYulan2 extends WinBase {
  readonly page!: Faces;

  onBgClicked(): void {
    const { names, shown } = this.page;
    const next = names[names.indexOf(shown) + 1];
    if (next) this.page.shown = next;
    else this.close();
  }
}
