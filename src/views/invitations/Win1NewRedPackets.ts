import type { Pages } from '#common/forms/Pages';
import { WinBase } from '#common/windows/WinBase';
import { GlobalManager } from '#GameUtils/GlobalManager';

export const [gifts, friends, growth] = [0, 1, 2];

/** Whom the player has invited, and what a player who was invited grows to. */
export class Win1NewRedPackets extends WinBase {
  readonly pages!: Pages;
  /** The page that it opens with. Who has come by a friend's link has a code to enter on the last. */
  first = GlobalManager.inviteId > 0 ? growth : gifts;

  override onLoad(): void {
    this.pages.fill(this.pages.tabs, this.first);
  }
}
