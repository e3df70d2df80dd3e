import type { Pages } from '#common/forms/Pages';
import { WinBase } from '#common/windows/WinBase';

/** What a newcomer's first week brings in the fishing rooms. */
export class Win1PlaySev extends WinBase {
  readonly pages!: Pages;
  /** The least multiple whose bullets earn draws. */
  minCannon = 1;

  override onLoad(): void {
    this.pages.fill(this.pages.tabs.map((tab) => ({ ...tab, minCannon: this.minCannon })));
  }
}
