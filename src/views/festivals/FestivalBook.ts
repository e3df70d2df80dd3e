import type { Pages, PageTab } from '#common/forms/Pages';
import { showWin2RankHuanlezhaRule } from '#common/navigation/features';
import { WinBase } from '#common/windows/WinBase';
import { ActivityData } from '#data/ActivityData';
import { assets } from '#engine/assets/Assets';
import { Button } from '#engine/controls/Button';
import type { Label } from '#engine/text/Label';
import { timeStampToYYMMDD } from '#GameUtils/dates';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { i18nMgr } from '#i18n/i18nMgr';
import { endsWith } from './endFestival';

export interface BookTab extends PageTab {
  /** The id by which other pages lead to this one. */
  readonly id: number;
  readonly page: string;
  /** The text key of its rules. */
  readonly rules?: string;
}

/** The window of a festival with many pages. It needs the connection to a room's server, even in the lobby. */
export abstract class FestivalBook extends WinBase {
  readonly pages!: Pages;
  /** Shows the last day of the festival. */
  readonly period!: Label;

  protected abstract readonly tabs: readonly BookTab[];
  /** The ids of the festival's activities. The first one that is running has the end date. */
  protected abstract readonly activities: readonly number[];

  private current: BookTab | null = null;

  override onLoad(): void {
    this.needsRoom();
    this.pages.fill(this.tabs.filter(({ page }) => assets.hasPrefab(page)));
    LNotificationCenter.addObserver(this, NotifyKey.ChangeActivity, (id: number) =>
      this.pages.choose((this.pages.tabs as readonly BookTab[]).findIndex((tab) => tab.id === id)),
    );
    const [running] = this.activities.flatMap((id) => ActivityData.getActivityListById(id) ?? []);
    if (running) this.period.string = timeStampToYYMMDD(running.EndTime ?? 0);
    endsWith(this, this.activities);
  }

  onPage(tab: BookTab): void {
    this.current = tab;
    const help = this.node.getComponentsInChildren(Button).find(({ node }) => node.name === 'helpBtn');
    if (help) help.node.active = tab.rules !== undefined;
  }

  onHelp(): void {
    if (this.current?.rules) showWin2RankHuanlezhaRule(i18nMgr._getLabel(this.current.rules), '', 'festival');
  }
}
