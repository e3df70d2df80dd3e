import type { Pages } from '#common/forms/Pages';
import { WinBase } from '#common/windows/WinBase';

const drawTab = 1;

/** The window about everything that new players get in the fishing rooms during their first week. */
export class Win1PlaySev extends WinBase {
  readonly pages!: Pages;
  /** The lowest multiple with which bullets count for a draw. */
  minCannon = 1;
  /** Whether a card can be drawn. The window then opens on that page. */
  hasDraw = false;

  override onLoad(): void {
    this.pages.fill(
      this.pages.tabs.map((tab) => ({ ...tab, minCannon: this.minCannon })),
      this.hasDraw ? drawTab : 0,
    );
  }
}
