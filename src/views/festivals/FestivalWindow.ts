import { ShopFunControler } from '#common/charges/ShopFunControler';
import type { Pages, PageTab } from '#common/forms/Pages';
import { WinBase } from '#common/windows/WinBase';
import { GameSceneData } from '#data/room/GameSceneData';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import type { ResponseOf } from '#proto/messages';
import { endFestival } from './endFestival';

/** A page for one of the festival's parts. Parts may run at different times. */
export interface FestivalTab extends PageTab {
  /** The part's id in the server's list of times. */
  readonly part: number;
  readonly isPaid?: boolean;
  readonly time?: { readonly StartTime?: number; readonly EndTime?: number };
}

/** The window of a festival in the rooms. It has a page for each part that is running. */
export abstract class FestivalWindow extends WinBase {
  /** The player may leave while a wheel is turning: the prize is theirs already and is shown then. */
  readonly isFree = true;
  readonly pages!: Pages;

  protected abstract readonly parts: readonly FestivalTab[];
  /** When each part runs. */
  protected times: ResponseOf<'DoubleDanTimeListResp'>['Info'] = [];

  override onLoad(): void {
    // The cannon's next multiple isn't unlocked while this window is open.
    GameSceneData.setAutoUnlockCannon(false);
    this.asks('DoubleDanTimeListResp', ({ Info }) => {
      this.times = Info;
      const now = GlobalTimer.getServerTimeM();
      const sells = !ShopFunControler.checkIsNeedContr();
      const tabs = this.parts.flatMap((tab): FestivalTab[] => {
        const time = Info.find(({ ID, StartTime = 0, EndTime = 0 }) => ID === tab.part && StartTime <= now && now <= EndTime);
        return time && (sells || !tab.isPaid) ? [{ red: ['hzjActive', tab.part], ...tab, time }] : [];
      });
      // Pages that are open update themselves, so the list stays as it is until the festival is over.
      if (this.pages.current < 0) this.pages.fill(tabs);
      if (tabs.length === 0) endFestival(this, () => this.refresh());
    });
  }
}
