import type { Pages } from '#common/forms/Pages';
import { WinBase } from '#common/windows/WinBase';
import { gamestate } from '#GameUtils/gamestate';

/** The tasks of the day and of the week. A room has only those of the day. */
export class Win1Task extends WinBase {
  readonly pages!: Pages;

  override onLoad(): void {
    if (gamestate.chkCanSendInFishing()) this.pages.fill(this.pages.tabs.slice(0, 1));
  }
}
