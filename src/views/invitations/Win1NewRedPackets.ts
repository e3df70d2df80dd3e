import type { Pages } from '#common/forms/Pages';
import { WinBase } from '#common/windows/WinBase';
import { GlobalManager } from '#GameUtils/GlobalManager';

export const [gifts, friends, growth] = [0, 1, 2];

/** The window of invitations: the player's code, the invited friends, and the tasks of an invited player. */
export class Win1NewRedPackets extends WinBase {
  readonly pages!: Pages;
  /** The page with which the window opens. Players who have followed a friend's link begin where they can enter the code. */
  first = GlobalManager.inviteId > 0 ? growth : gifts;

  override onLoad(): void {
    this.pages.fill(this.pages.tabs, this.first);
  }
}
