import type { TextKey } from '#cache/names';
import { AppConfig } from '#cfg/AppConfig';
import { Mgr } from '#common/Mgr';
import { gameJump } from '#common/navigation/jump';
import { moonWindow } from '#common/navigation/specialRoom';
import { type EntryName, entries } from '#common/windows/entries';
import { FunSwitchManager } from '#common/windows/FunSwitchManager';
import { ActivityData } from '#data/ActivityData';
import { CaiShenData } from '#data/CaiShenData';
import { FuncCfg } from '#data/FuncCfg';
import { groupState, NewPlayerTaskData, opensIn } from '#data/NewPlayerTaskData';
import { PlayerRecord } from '#data/PlayerRecord';
import { RecodeData } from '#data/RecodeData';
import { bets } from '#data/room/bets';
import { fishingKing } from '#data/room/contests';
import { GameSceneData } from '#data/room/GameSceneData';
import { starPosts } from '#data/room/starPosts';
import { StepPaymentData } from '#data/StepPaymentData';
import { UserConfigData } from '#data/UserConfigData';
import { fmtSecToHHMMSS, fmtSecToMMSS } from '#GameUtils/durations';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { newcomersDays } from '#rules/newcomers';
import { OfferFamily } from '#rules/OfferFamily';
import { betRooms, betVip, duelBet } from '#rules/room/bets';
import { firstRooms, usualRooms } from '#rules/rooms';
import { previewSea } from '../../crabs/previewSea';
import { type Events, isGreatRoom } from './Events';

/**
 * Where a button is. Two columns fold out: "xshdBtn" for events of a limited time, and "xsflBtn" for newcomers' gifts. "open" buttons are
 * always visible at the left edge, and "running" ones are at the right edge, for things that only run for some minutes.
 */
export type Column = 'xshdBtn' | 'xsflBtn' | 'open' | 'running';

/** A button of the room that leads to an event or a gift. Its functions are called again every second. */
export interface SideButton {
  column: Column;
  entry: EntryName;
  /** The name of the picture, in the room's atlas. */
  picture: string | ((events: Events) => string);
  text: TextKey | ((events: Events) => TextKey);
  shows(events: Events): boolean;
  /** Returns a text that replaces the usual one below the button, or an empty text. */
  tells?(events: Events): string;
  /** Returns the progress from 0 to 1 that is shown on the button, or null for none. */
  grown?(events: Events): number | null;
  /** The part of the entry's red point that matters in the room. Without it, the whole red point is used. */
  redPart?: number;
  /** Whether something is waiting behind the button. Only for entries without a red point. */
  waits?(): boolean;
  /** The button takes two places in its line. */
  isWide?: true;
  /** Called instead of opening the entry's window. */
  opens?(events: Events): void;
}

const { isIn, isRoom, isByOrCPL } = GameSceneData;
const isTemple = () => isRoom('temple');
const isFirstRoom = () => isIn(firstRooms);
const isDearRoom = () => isRoom('by', 3) || isRoom('by', 4);
const hasReached = (cannon = Number.POSITIVE_INFINITY, vip = 0) => PlayerRecord.Cannon() >= cannon && PlayerRecord.VipLevel() >= vip;
/** The activities that these buttons belong to. */
const [tiger, tortoise, carnival] = [3036, 3067, 3065];
/**
 * The first charge is an offer for new players. It ends when their cannon reaches a certain multiple. Players of the app channel
 * `channelWithout` see neither this offer nor the newcomers' packs. In rooms for players of a campaign ("cpl"), the offers of the family
 * `soldIn` take its place.
 */
const firstCharge = { channelWithout: 652, untilCannon: 100, soldIn: OfferFamily.LuckyBags };

/**
 * Shows the next sea, the multiple that opens it, and how close the player is to that. It stays until the player leaves the room, even if
 * that multiple is reached.
 */
const nextRoom = {
  column: 'open',
  isWide: true,
  picture: () => `seas/${(GameSceneData.getCacheRoomInfo()?.Level ?? 0) + 1}`,
  text: 'game_1588',
  tells: () => i18nMgr._getLabel('game_1588', [nextRoomCannon()]),
  grown: () => PlayerRecord.Cannon() / nextRoomCannon(),
} as const;

/** All side buttons, in the order in which they are shown. */
export const sideButtons: readonly SideButton[] = [
  { ...nextRoom, entry: 'octopusBtn', shows: ({ cameWith }) => isFirstRoom() && nextRoomCannon() > cameWith },
  {
    ...nextRoom,
    entry: 'nextRoomBtn',
    shows: ({ cameWith }) => !isFirstRoom() && nextRoomCannon() > cameWith,
    opens: () => previewSea(nextRoomCannon()),
  },
  { column: 'xshdBtn', entry: 'activityBtn', picture: 'activity', text: 'side_centre', shows: () => !isTemple() },
  {
    column: 'open',
    entry: 'sdhdBtn',
    picture: 'eggs',
    text: 'side_eggs',
    shows: (events) => events.runs('eggs'),
    opens: (events) => events.open('eggs', 'Win1ActivityDE'),
  },
  {
    column: 'xshdBtn',
    entry: 'qlsfBtn',
    picture: 'qilin',
    text: 'side_qilin',
    shows: (events) => events.runs('qilin') && UserConfigData.qlsfOpen(),
    opens: (events) => events.open('qilin', 'Win1ActivityQLSF'),
    tells: ({ beast }) => (beast && 'comesAt' in beast ? timeUntil(beast.comesAt, fmtSecToMMSS) : ''),
    grown: ({ beast }) => (beast && 'strength' in beast ? beast.strength : null),
  },
  {
    column: 'xshdBtn',
    entry: 'xsdzzBtn',
    picture: 'taming',
    text: 'side_taming',
    shows: (events) => events.runs('taming') && UserConfigData.xsdzzOpen(),
    opens: (events) => events.open('taming', 'Win1XunShouDaZuoZhan'),
  },
  {
    column: 'xshdBtn',
    entry: 'qixiBtn',
    picture: ({ loves }) => (loves === 'gift' ? 'love_gift' : 'love_test'),
    text: ({ loves }) => (loves === 'gift' ? 'side_love_gift' : 'side_love_test'),
    shows: ({ loves }) => loves !== null,
    opens: ({ loves }) => Mgr.showWin1(loves === 'gift' ? 'Win1QiXiGift' : 'Win1QiXiCG'),
  },
  {
    column: 'xshdBtn',
    entry: 'qixiJNHBtn',
    picture: 'love_party',
    text: 'side_carnival',
    shows: () => ActivityData.isActivityOpen(carnival) && isGreatRoom() && UserConfigData.findCfg('jiaNianHuaShow').length > 0,
  },
  {
    column: 'open',
    entry: 'btnHHYY',
    picture: 'moon',
    text: 'side_moon',
    shows: () => isGreatRoom() && ActivityData.getHHYYIsOpen(),
    opens: () => Mgr.showWin1(moonWindow()),
  },
  {
    column: 'xshdBtn',
    entry: 'callBossBtn',
    picture: 'boss_tiger',
    text: 'side_tiger',
    shows: () => isDearRoom() && ActivityData.isActivityOpen(tiger),
  },
  { column: 'xshdBtn', entry: 'callBossBtnXuanWu', picture: 'boss_tortoise', text: 'side_tortoise', shows: hasTortoise },
  { column: 'xshdBtn', entry: 'xwGiftBtn', picture: 'tortoise_gift', text: 'side_tortoise_gift', shows: hasTortoise },
  {
    column: 'running',
    entry: 'fishKingBtn',
    picture: 'fishing_king',
    text: 'contest_king',
    shows: () => fishingKing.isShown && GlobalTimer.getServerTimeM() <= fishingKing.until,
    tells: () => fmtSecToMMSS(Math.max(0, fishingKing.until - GlobalTimer.getServerTimeM())),
  },
  {
    column: 'running',
    entry: 'betBtn',
    picture: () => (bets.kind === duelBet ? 'bet_duel' : 'bet_toad'),
    text: 'side_result',
    shows: () => bets.kind > 0 && isIn(betRooms) && hasReached(0, betVip),
    opens: () => Mgr.showWin1(bets.kind === duelBet ? 'Win1BossFighting' : 'Win1FiveColorFish'),
    tells: () => timeUntil(bets.until, fmtSecToMMSS),
  },
  {
    column: 'running',
    entry: 'surpriseBtn',
    picture: 'surprise',
    text: 'side_surprise',
    shows: ({ hasSurprise }) => hasSurprise,
    tells: ({ surpriseUntil }) => timeUntil(surpriseUntil, fmtSecToHHMMSS),
  },
  // This button is always there, so it comes before those that come and go.
  {
    column: 'running',
    entry: 'starPostBtn',
    picture: 'star_post',
    text: 'contest_post',
    shows: () => isIn(usualRooms(3, 4)),
    tells: () => `${starPosts.kinds.length}`,
    opens: () => (starPosts.kinds.length > 0 ? Mgr.showWin1('Win2StarPost') : Mgr.alertTxt('game_1436')),
  },
  { column: 'xshdBtn', entry: 'SaiJiBtn', picture: 'season', text: 'side_season', shows: () => FunSwitchManager.getSwitchState('ZLShow') },

  // Only the part for the day's tasks: the week's tasks can only be claimed in the lobby.
  { column: 'xsflBtn', entry: 'taskBtn', picture: 'tasks', text: 'tip_410', redPart: 1, shows: () => !isTemple() },
  {
    column: 'xsflBtn',
    entry: 'firstchargeBtn',
    picture: () => (hasFirstCharge() ? 'first_charge' : 'newbie_pack'),
    text: () => (hasFirstCharge() ? 'side_first' : 'side_packs'),
    shows: () => hasFirstCharge() || hasNewcomersPacks(),
    opens: openFirstCharge,
  },
  {
    column: 'open',
    entry: 'btnCrab',
    picture: () => offersHere()?.picture ?? '',
    text: 'side_offers',
    shows: () => offersHere() !== undefined,
    opens() {
      RecodeData.sendRecodeById(offersHere()?.point ?? 0);
      gameJump({ GoType: 4, GoTarget: 40010 });
    },
  },
  {
    column: 'open',
    entry: 'newPlayerTaskBtn',
    picture: 'newbie_tasks',
    text: 'side_newbie',
    shows: () => newPlayerTasks() !== null,
    tells: () => newPlayerTasks() ?? '',
    waits: () => NewPlayerTaskData.getInstance().getAllWarn(),
    opens() {
      RecodeData.sendRecodeById(93);
      Mgr.showWin1('Win1NewPlayerTask');
    },
  },
  {
    column: 'xsflBtn',
    entry: 'qhsdBtn',
    picture: 'voyage',
    text: 'side_voyage',
    shows: ({ voyage }) => voyage !== null,
    tells: ({ voyage }) => (voyage?.gold ? fullNumber(voyage.gold) : ''),
    grown: ({ voyage }) => voyage?.part ?? null,
  },
  {
    column: 'open',
    entry: 'csjjBtn',
    picture: 'wealth_fund',
    text: 'side_fund',
    shows: () => !isRoom('temple', 1) && CaiShenData.getStatus() === 1,
  },
  {
    column: 'xshdBtn',
    entry: 'growBtn',
    picture: 'growth',
    text: 'side_growth',
    shows: ({ hasFund }) => hasFund && !isTemple() && FunSwitchManager.getSwitchState('growfundVIP'),
  },
  { column: 'open', entry: 'coinCritBtn', picture: 'coin_crit', text: 'side_crit', shows: () => !isTemple() },
  {
    column: 'xsflBtn',
    entry: 'seaLegend',
    picture: 'legend',
    text: 'side_legend',
    shows: () => isByOrCPL() && hasReached(...UserConfigData.findCfg<number[]>('ShowSeaKing', [])),
  },
];

/** The rooms that sell something of their own, with the numbers that a tap sends to the statistics. */
const offers = [
  { rooms: ['by', 'cpl'], level: 2, vip: 0, picture: 'offer_crab', point: 89 },
  { rooms: ['by'], level: 3, vip: 0, picture: 'offer_pearl', point: 107 },
  { rooms: ['by'], level: 4, vip: 2, picture: 'offer_royal', point: 109 },
];
const offersHere = () =>
  offers.find(({ rooms, level, vip }) => rooms.some((room) => isRoom(room, level)) && PlayerRecord.VipLevel() >= vip);

function openFirstCharge(): void {
  if (!hasFirstCharge()) Mgr.showWin1('Win1NewPlayerGiftbag');
  else if (isRoom('cpl')) Mgr.showWin1('Win1LuckyBag');
  else Mgr.showWin2('Win2FirstCharge');
}

export function openSideButton({ entry, opens }: SideButton, events: Events): void {
  if (opens) opens(events);
  else Mgr.showWin1(entries[entry].window);
}

function timeUntil(moment: number, write: (seconds: number) => string): string {
  const left = moment - GlobalTimer.getServerTimeM();
  return left > 0 ? write(left) : '';
}

/** The multiple that opens the next room, or 0 if there is none. */
function nextRoomCannon(): number {
  const { Level = 0 } = GameSceneData.getCacheRoomInfo() ?? {};
  return (isByOrCPL() && FuncCfg.getServerCfg('by', Level + 1)?.MinCannon) || 0;
}

function hasTortoise(): boolean {
  return isDearRoom() && PlayerRecord.VipLevel() >= 2 && ActivityData.isActivityOpen(tortoise);
}

/** Whether newcomers' packs are left and the player is still new enough to buy them. */
function hasNewcomersPacks(): boolean {
  const isNew = PlayerRecord.RegistDay() <= newcomersDays && AppConfig.release.APP_CHANEL !== firstCharge.channelWithout;
  return isNew && isByOrCPL() && StepPaymentData.playerGiftbagIsShow();
}

function hasFirstCharge(): boolean {
  if (!hasNewcomersPacks()) return false;
  if (PlayerRecord.Cannon() >= firstCharge.untilCannon) return false;
  if (isRoom('by')) return !UserConfigData.chkHasFirstRecharge();
  return isRoom('cpl') && !FuncCfg.getPaymentCfg(firstCharge.soldIn).some(({ id }) => UserConfigData.getFirstRecharge(id));
}

/**
 * Returns the text with the time until the next group of tasks opens, an empty text while one is open, or null if there is nothing to do.
 */
function newPlayerTasks(): string | null {
  const tasks = NewPlayerTaskData.getInstance();
  const today = PlayerRecord.RegistDay();
  const group = hasReached(...UserConfigData.findCfg<number[]>('ShowNewGift', [])) ? tasks.chkNewOpen(today) : undefined;
  if (!group || tasks.isAllGet()) return null;
  const [state, seconds] = tasks.getLastTime(group, today);
  if (state === groupState.over) return null;
  return state === groupState.open ? '' : opensIn(seconds);
}
