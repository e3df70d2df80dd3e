import type { Pages } from '#common/forms/Pages';
import { WinBase } from '#common/windows/WinBase';

/** The window about the dragon king's eggs. */
export class Win1DragonKingbirthAndKeystand extends WinBase {
  readonly pages!: Pages;

  /** Opens a page, counted from 1. Must be called before the node is added to the scene. */
  init(page: number): void {
    this.pages.fill(this.pages.tabs, page - 1);
  }
}
