import { ConfigTables } from '#data/ConfigTables';
import { PlayerRecord } from '#data/PlayerRecord';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { LS } from '#GameUtils/LS';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { observe } from '#network/message/observe';
import type { ResponseOf } from '#proto/messages';
import type { AwardItem } from '#rules/AwardItem';
import type { CannonRow, Tables } from '#rules/Tables';
import { awardsIn } from '../items/awardItems';
import { book, tellPurse } from '../items/awards';
import { changingThemes, type ShowWindow, showWin3, showWin4 } from '../navigation/windows';
import { FunSwitchManager } from '../windows/FunSwitchManager';

type SeasonRow = Tables['CfgWarOrderreward'][number];
type Info = ResponseOf<'ZhanLingSeasonLevelInfoResp'>;

/**
 * The windows that look different in each season, and the themes of the first four seasons. After these the themes repeat from the second
 * one on, which is the windows' usual look.
 */
const changing = ['Win1SaiJi', 'Win2SJTaskAndChall'];
const themes = ['treasure', '', 'ice', 'festival'];
const themeOf = (season: number) => themes[season > themes.length ? season % themes.length : season - 1] ?? '';

/** The player's progress in the season, which all of its windows share, and what they still have to be told about it. */
export class SaiJiInfoDate {
  /** The latest progress from the server. It is null until the season's window has been opened. */
  static saiJiInfo: Info | null = null;
  /** The number of the current season. */
  static curSaiJi = 2;
  /** The goods of the season that the player has ordered last. */
  static payJiFeiPoint = 0;
  /** Awards that the player hadn't claimed when a season ended. */
  static left: { season: number; awards: AwardItem[] } | null = null;
  /** Whether the player has reached a level and hasn't been told yet. */
  static isShowLevelUp = false;

  /** Call this before any window opens. */
  static addEvent(): void {
    for (const window of changing) changingThemes[window] = () => themeOf(SaiJiInfoDate.curSaiJi);
    SaiJiInfoDate.curSaiJi = Number(LS.get(seasonKey, `${SaiJiInfoDate.curSaiJi}`));
    observe(SaiJiInfoDate, 'ZhanLingUnclaimedResp', (message) => {
      const awards = awardsIn(message);
      book(awards);
      tellPurse();
      SaiJiInfoDate.left = { season: message.SeasonID ?? 0, awards };
    });
    // Some servers send this every day, others only when a season begins. A player may be looking at the season's windows meanwhile.
    observe(SaiJiInfoDate, 'ZhanLingNewSeasonResp', ({ SeasonID = 0 }) => {
      if (SeasonID !== SaiJiInfoDate.saiJiInfo?.CurSeason) SaiJiInfoDate.forgetProgress();
      SaiJiInfoDate.setSeasonId(SeasonID);
    });
  }

  /** Without this, the next progress would look like a new level. */
  static forgetProgress(): void {
    SaiJiInfoDate.saiJiInfo = null;
    SaiJiInfoDate.isShowLevelUp = false;
  }

  static getSeasonId(): number {
    return SaiJiInfoDate.curSaiJi;
  }

  static setSeasonId(season: number): void {
    LS.set(seasonKey, season);
    if (season === SaiJiInfoDate.curSaiJi) return;
    SaiJiInfoDate.curSaiJi = season;
    LNotificationCenter.postNotification(NotifyKey.ZLLEVEL_CHANGE);
  }

  static setInfo(info: Info): void {
    const before = SaiJiInfoDate.saiJiInfo;
    if (before && (before.CurLevel ?? 0) < (info.CurLevel ?? 0)) SaiJiInfoDate.isShowLevelUp = true;
    SaiJiInfoDate.saiJiInfo = info;
    SaiJiInfoDate.setSeasonId(info.CurSeason ?? SaiJiInfoDate.curSaiJi);
    LNotificationCenter.postNotification(NotifyKey.ZLINFO_UPDATE);
  }

  /** Whether the player has bought one of the two passes. Either of them opens the second track. */
  static get isZhiZun(): boolean {
    const { GotSuper, GotGls } = SaiJiInfoDate.saiJiInfo ?? {};
    return Boolean(GotSuper || GotGls);
  }

  /** The rows of the season's levels. Type 0 returns a single row that sums up their awards, and -1 one with what a pass adds to that. */
  static rows(type: number = SaiJiInfoDate.curSaiJi): SeasonRow[] {
    const { curSaiJi } = SaiJiInfoDate;
    return ConfigTables.find('CfgWarOrderreward').filter(({ Type, Lv }) => Type === type && (type > 0 || Lv === curSaiJi));
  }

  /** The cannon of the first level and the wings of the last. */
  static get looks(): readonly CannonRow[] {
    const track = SaiJiInfoDate.rows();
    const ids = [track[0]?.Award2[0]?.[0], track.at(-1)?.Award2[1]?.[0]];
    return ids.flatMap((id) => ConfigTables.find('CfgCannonAndWing').find(({ ItemId }) => ItemId === id) ?? []);
  }

  /** Shows the awards that were claimed, and what a pass would add to them. */
  static showRewardWin(awards: readonly AwardItem[]): void {
    showWin4('Win4SJGetReward', (_window, popup) => popup.onSetDropInfos(awards));
  }

  /** Opens the window for what the player can buy next. */
  static showOffer(): void {
    if (SaiJiInfoDate.saiJiInfo?.GotGls) showWin4('Win4SJBuyGift');
    else showWin3('Win3SJZhiZun');
  }

  /** Shows the awards of challenges and of the pool. */
  static showAwards(awards: readonly AwardItem[]): void {
    showWin4('Win4SJGetReward', (_window, popup) => popup.showPaySuccess(0, awards));
  }

  /** Called when the season's goods have been paid for. A pass brings no items; the window then tells what it opens. */
  static onPaySuccess(awards: readonly AwardItem[]): void {
    showWin4('Win4SJGetReward', (_window, popup) => popup.showPaySuccess(SaiJiInfoDate.payJiFeiPoint, awards));
  }

  static showLevelUpWin(): void {
    const level = SaiJiInfoDate.saiJiInfo?.CurLevel;
    if (!SaiJiInfoDate.isShowLevelUp || !level) return;
    SaiJiInfoDate.isShowLevelUp = false;
    showWin4('Win4SJGetReward', (_window, popup) => popup.showLevelUp(level));
  }

  /** Shows the awards that were left from the last season. Resolves when the player has closed the window. */
  static async showResultWin(show: ShowWindow = showWin3): Promise<void> {
    const { left } = SaiJiInfoDate;
    if (!left) return;
    await show('Win3SJOver', (_window, popup) => {
      SaiJiInfoDate.left = null;
      popup.onSetDropInfos(left.awards, left.season);
    });
  }

  /** Whether the season is open to the player, and they haven't been told yet that it has begun. */
  static get isStartDue(): boolean {
    return FunSwitchManager.getSwitchState('ZLShow') && LS.get(startKey(), '0') !== `${SaiJiInfoDate.curSaiJi}`;
  }

  /** Tells the player that the season has begun, once, no matter how often this is called. Resolves when they have closed the window. */
  static async showStartWin(show: ShowWindow = showWin3): Promise<void> {
    if (!SaiJiInfoDate.isStartDue) return;
    await show('Win3SJStart', () => LS.set(startKey(), `${SaiJiInfoDate.curSaiJi}`));
  }
}

/** The storage key for the season that the server has named last. */
const seasonKey = 'curSeasonID';
const startKey = () => `sjStartShow${PlayerRecord.UserID()}`;
