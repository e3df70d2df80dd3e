import { AppConfig } from '#cfg/AppConfig';
import { ShopFunControler } from '#common/charges/ShopFunControler';
import type { Pages } from '#common/forms/Pages';
import { Mgr } from '#common/Mgr';
import { Story } from '#common/page/Story';
import { FunSwitchManager } from '#common/windows/FunSwitchManager';
import { WinBase } from '#common/windows/WinBase';
import type { Activity } from '#data/ActivityData';
import { RecodeData } from '#data/RecodeData';
import { UserConfigData } from '#data/UserConfigData';
import { assets } from '#engine/assets/Assets';
import { gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { pageRow } from '#rules/activities';
import type { ActivityTab } from './ActivityTab';

/** The activity centre. It has a tab for each activity that is running and has something left for the player. */
export class Win1Activity extends WinBase {
  /** The player may leave during a draw: the prize is theirs already and is shown then. */
  readonly isFree = true;
  readonly pages!: Pages;

  private readonly visited = new Set<number>();
  private running: readonly Activity[] = [];

  override onLoad(): void {
    // The server also sends this list whenever an activity begins or ends.
    this.asks('ActivityList', () => {}, { SpreaderID: AppConfig.release.APP_CHANEL });
    this.hears('ActivityList', ({ Info }) => {
      this.running = Info;
      return this.list();
    });
    // Pages use this notification to lead to each other.
    LNotificationCenter.addObserver(this, NotifyKey.ChangeActivity, (id: number) => this.pages.choose(this.placeOf(id)));
  }

  onPage({ activity: { ActivityID: id = 0 } }: ActivityTab): void {
    const { point } = pageRow(id) ?? {};
    if (point && !this.visited.has(id)) RecodeData.sendRecodeById(point);
    this.visited.add(id);
  }

  private async list(): Promise<void> {
    const { FinishID } = await this.ask('ActivityFinish');
    const { running } = this;
    if (Story.playsIn(this.node)) {
      // The list must wait until the draw is over, so that the player sees what it brings.
      this.scheduleOnce(() => this.refresh(), 1);
      return;
    }
    const shown = running.filter(({ ActivityID: id = 0, ActivityName }) => ActivityName && hasPage(id) && !FinishID.includes(id));
    const { activity } = (this.pages.tabs[this.pages.current] as ActivityTab | undefined) ?? {};
    const tabs = shown.sort(byPlace).map((one): ActivityTab => {
      const { ActivityID: id = 0, ActivityName = '' } = one;
      const { isLimited, isNew, item, named } = pageRow(id) ?? {};
      const [text = ActivityName] = UserConfigData.getControllerList<string>('CurrencyActivityRes').slice(named ?? Infinity);
      return { text, page: pageOf(id), isLimited, isNew, item, red: ['active', id], activity: one };
    });
    const current = tabs.findIndex((tab) => tab.activity.ActivityID === activity?.ActivityID);
    if (activity && running.every(({ ActivityID }) => ActivityID !== activity.ActivityID)) Mgr.alertTxt('tip_60');
    this.pages.fill(tabs, Math.max(0, current));
  }

  private placeOf(id: number): number {
    return (this.pages.tabs as readonly ActivityTab[]).findIndex(({ activity }) => activity.ActivityID === id);
  }
}

const pageOf = (id: number) => `Win1/Activity/activity${id}`;

function hasPage(id: number): boolean {
  const row = pageRow(id);
  if (!row || !assets.hasPrefab(pageOf(id))) return false;
  if (row.isPaid && ShopFunControler.checkIsNeedContr()) return false;
  if (row.inLobby && gamestate.chkCanSendInFishing()) return false;
  return !row.switch || FunSwitchManager.getSwitchState(row.switch);
}

function byPlace(a: Activity, b: Activity): number {
  return (b.Sort ?? 0) - (a.Sort ?? 0) || (b.ActivityID ?? 0) - (a.ActivityID ?? 0);
}
