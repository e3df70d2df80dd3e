import type { Pages } from '#common/forms/Pages';
import { WinBase } from '#common/windows/WinBase';

const drawTab = 1;

/** What a newcomer's first week brings in the fishing rooms. */
export class Win1PlaySev extends WinBase {
  readonly pages!: Pages;
  /** The least multiple whose bullets earn draws. */
  minCannon = 1;
  /** A draw of cards waits: it opens there. */
  hasDraw = false;

  override onLoad(): void {
    this.pages.fill(
      this.pages.tabs.map((tab) => ({ ...tab, minCannon: this.minCannon })),
      this.hasDraw ? drawTab : 0,
    );
  }
}
