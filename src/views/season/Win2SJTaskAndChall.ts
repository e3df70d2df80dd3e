import type { Pages } from '#common/forms/Pages';
import { Mgr } from '#common/Mgr';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { WinBase } from '#common/windows/WinBase';
import type { Node } from '#engine/Node';

/** The part of the season's red point that stands for the pool. */
const poolPart = 130;

/** Shows the season's challenges, by weeks and for the whole season, and its store. */
export class Win2SJTaskAndChall extends WinBase {
  readonly pages!: Pages;
  readonly pool!: Node;

  private first = 0;

  /** Sets the page with which the window opens. */
  setShowType(page: number): void {
    this.first = page;
  }

  override onLoad(): void {
    this.pages.fill(this.pages.tabs, this.first);
    RedPointManager.onSetItemRedIcon(this.pool, 'sjZL', poolPart);
  }

  onGiftBtnClicked(): void {
    Mgr.showWin3('Win3SJGift');
  }
}
