import type { Pages } from '#common/forms/Pages';
import { WinBase } from '#common/windows/WinBase';
import { gamestate } from '#GameUtils/gamestate';

/** The window of daily and weekly tasks. In a room there are only daily ones. */
export class Win1Task extends WinBase {
  readonly pages!: Pages;

  override onLoad(): void {
    if (gamestate.chkCanSendInFishing()) this.pages.fill(this.pages.tabs.slice(0, 1));
  }
}
