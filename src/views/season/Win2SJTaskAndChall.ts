import type { Pages } from '#common/forms/Pages';
import { WinBase } from '#common/windows/WinBase';

/** The season's challenges, by weeks and for the whole season, and its store. */
export class Win2SJTaskAndChall extends WinBase {
  readonly pages!: Pages;

  private first = 0;

  /** The page to begin with. */
  setShowType(page: number): void {
    this.first = page;
  }

  override onLoad(): void {
    this.pages.fill(this.pages.tabs, this.first);
  }
}
