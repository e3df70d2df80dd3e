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
import { changingThemes, showWin3, showWin4 } from '../navigation/windows';
import { FunSwitchManager } from '../windows/FunSwitchManager';

type SeasonRow = Tables['CfgWarOrderreward'][number];
type Info = ResponseOf<'ZhanLingSeasonLevelInfoResp'>;

/** Windows that look otherwise in each season, and the themes of the first four. Then they go on with the second, which is the windows' own. */
const changing = ['Win1SaiJi', 'Win2SJTaskAndChall'];
const themes = ['treasure', '', 'ice', 'festival'];
const themeOf = (season: number) => themes[season > themes.length ? season % themes.length : season - 1] ?? '';

/** The player's part in the season, which all its windows share, and what they are to be told of it. */
export class SaiJiInfoDate {
  /** Null until the season's window was first open. */
  static saiJiInfo: Info | null = null;
  /** The season that runs. */
  static curSaiJi = 2;
  /** The goods of the season that were ordered last. */
  static payJiFeiPoint = 0;
  /** What the player hadn't claimed of a season that is over. */
  static left: { season: number; awards: AwardItem[] } | null = null;
  /** A level was reached that the player hasn't been told of. */
  static isShowLevelUp = false;

  /** Before any window. */
  static addEvent(): void {
    for (const window of changing) changingThemes[window] = () => themeOf(SaiJiInfoDate.curSaiJi);
    observe(SaiJiInfoDate, 'ZhanLingUnclaimedResp', (message) => {
      const awards = awardsIn(message);
      book(awards);
      tellPurse();
      SaiJiInfoDate.left = { season: message.SeasonID ?? 0, awards };
    });
    // Every login brings it: what is known is another season's, or another player's.
    observe(SaiJiInfoDate, 'ZhanLingNewSeasonResp', ({ SeasonID = 0 }) => {
      Object.assign(SaiJiInfoDate, { saiJiInfo: null, isShowLevelUp: false });
      SaiJiInfoDate.setSeasonId(SeasonID);
    });
  }

  static getSeasonId(): number {
    return SaiJiInfoDate.curSaiJi;
  }

  static setSeasonId(season: number): void {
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

  /** Either pass opens the second track. */
  static get isZhiZun(): boolean {
    const { GotSuper, GotGls } = SaiJiInfoDate.saiJiInfo ?? {};
    return Boolean(GotSuper || GotGls);
  }

  /** The rows of the season's levels; with 0 or -1 the one that sums it up: see the table. */
  static rows(type: number = SaiJiInfoDate.curSaiJi): SeasonRow[] {
    const { curSaiJi } = SaiJiInfoDate;
    return ConfigTables.find('CfgWarOrderreward').filter(({ Type, Lv }) => Type === type && (type > 0 || Lv === curSaiJi));
  }

  /** The cannon of the first level and the wing of the last. */
  static get looks(): readonly CannonRow[] {
    const track = SaiJiInfoDate.rows();
    const ids = [track[0]?.Award2[0]?.[0], track.at(-1)?.Award2[1]?.[0]];
    return ids.flatMap((id) => ConfigTables.find('CfgCannonAndWing').find(({ ItemId }) => ItemId === id) ?? []);
  }

  /** Shows what was claimed, and what a pass would add to it. */
  static showRewardWin(awards: readonly AwardItem[]): void {
    showWin4('Win4SJGetReward', (_window, popup) => popup.onSetDropInfos(awards));
  }

  /** What the player can buy next. */
  static showOffer(): void {
    if (SaiJiInfoDate.saiJiInfo?.GotGls) showWin4('Win4SJBuyGift');
    else showWin3('Win3SJZhiZun');
  }

  /** Awards of challenges and of the pool. */
  static showAwards(awards: readonly AwardItem[]): void {
    showWin4('Win4SJGetReward', (_window, popup) => popup.showPaySuccess(0, awards));
  }

  /** The season's goods have been paid for. A pass brings no items: then it is told what it opens. */
  static onPaySuccess(awards: readonly AwardItem[]): void {
    showWin4('Win4SJGetReward', (_window, popup) => popup.showPaySuccess(SaiJiInfoDate.payJiFeiPoint, awards));
  }

  static showLevelUpWin(): void {
    const level = SaiJiInfoDate.saiJiInfo?.CurLevel;
    if (!SaiJiInfoDate.isShowLevelUp || !level) return;
    SaiJiInfoDate.isShowLevelUp = false;
    showWin4('Win4SJGetReward', (_window, popup) => popup.showLevelUp(level));
  }

  /** Ends when the player has closed it. */
  static async showResultWin(): Promise<void> {
    const { left } = SaiJiInfoDate;
    if (!left) return;
    await showWin3('Win3SJOver', (_window, popup) => {
      SaiJiInfoDate.left = null;
      popup.onSetDropInfos(left.awards, left.season);
    });
  }

  /** The player can take part, and hasn't been told yet that it has begun. */
  static get isStartDue(): boolean {
    return FunSwitchManager.getSwitchState('ZLShow') && LS.get(startKey(), '0') !== `${SaiJiInfoDate.curSaiJi}`;
  }

  /** Once, however often it was planned. Ends when the player has closed it. */
  static async showStartWin(): Promise<void> {
    if (!SaiJiInfoDate.isStartDue) return;
    await showWin3('Win3SJStart', () => LS.set(startKey(), `${SaiJiInfoDate.curSaiJi}`));
  }
}

const startKey = () => `sjStartShow${PlayerRecord.UserID()}`;
