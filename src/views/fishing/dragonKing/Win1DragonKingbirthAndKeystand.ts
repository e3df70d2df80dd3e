import type { Pages } from '#common/forms/Pages';
import { WinBase } from '#common/windows/WinBase';

/** The dragon king's eggs. */
export class Win1DragonKingbirthAndKeystand extends WinBase {
  readonly pages!: Pages;

  /** Opens the page of that number, from 1. Before all hooks. */
  init(page: number): void {
    this.pages.fill(this.pages.tabs, page - 1);
  }
}
