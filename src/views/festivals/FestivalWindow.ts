import { ShopFunControler } from '#common/charges/ShopFunControler';
import type { Pages, PageTab } from '#common/forms/Pages';
import { WinBase } from '#common/windows/WinBase';
import { GameSceneData } from '#data/room/GameSceneData';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import type { ResponseOf } from '#proto/messages';
import { endFestival } from './endFestival';

/** A page of a festival, for one of its parts with a time of its own. */
export interface FestivalTab extends PageTab {
  /** Its number in the list of times. */
  readonly part: number;
  readonly isPaid?: boolean;
  readonly time?: { readonly StartTime?: number; readonly EndTime?: number };
}

/** A festival's window in the rooms: a page for each part that runs. */
export abstract class FestivalWindow extends WinBase {
  /** Whoever turns a wheel may leave: what it brings is theirs, and is shown then. */
  readonly isFree = true;
  readonly pages!: Pages;

  protected abstract readonly parts: readonly FestivalTab[];
  /** When each part runs, as the server has told it. */
  protected times: ResponseOf<'DoubleDanTimeListResp'>['Info'] = [];

  override onLoad(): void {
    // A new multiple waits until no window stands any more.
    GameSceneData.setAutoUnlockCannon(false);
    this.asks('DoubleDanTimeListResp', ({ Info }) => {
      this.times = Info;
      const now = GlobalTimer.getServerTimeM();
      const sells = !ShopFunControler.checkIsNeedContr();
      const tabs = this.parts.flatMap((tab): FestivalTab[] => {
        const time = Info.find(({ ID, StartTime = 0, EndTime = 0 }) => ID === tab.part && StartTime <= now && now <= EndTime);
        return time && (sells || !tab.isPaid) ? [{ red: ['hzjActive', tab.part], ...tab, time }] : [];
      });
      // Pages that are there follow their own news, until the festival is over.
      if (this.pages.current < 0) this.pages.fill(tabs);
      if (tabs.length === 0) endFestival(this, () => this.refresh());
    });
  }
}
