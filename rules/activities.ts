import type { TextKey } from '#cache/names';
import { ItemId } from './ItemId';

/** The number of days after which all activities repeat. The cycle begins on a Monday. */
export const ROUND = 28;

/** An activity or a festival. */
export interface ActivityRow {
  /** The number by which clients know the activity. Its page is the prefab `Win1/Activity/activityNUMBER`. */
  readonly id?: number;
  readonly title: TextKey;
  /** The numbers of the festival's parts, if it has any. */
  readonly parts?: readonly number[];
  /** The day of the cycle on which the activity begins, counted from 0, and for how many days it lasts. */
  readonly from: number;
  readonly days: number;
  /** After how many days the activity repeats, if that isn't the length of the cycle. */
  readonly every?: 7 | 14 | 42;
  /** `closes`: how many of the last days are only for claiming rewards. `stays`: for how many days after the end that is still possible. */
  readonly closes?: number;
  readonly stays?: number;
  /** What the server counts for it, and when that restarts from 0. `activeness` is of the daily tasks, `allActiveness` of all tasks. */
  readonly counts?: readonly [what: 'visits' | 'fish' | 'paid' | 'bosses' | 'activeness' | 'allActiveness', since: 'day' | 'event'];
  /** The number of the first of its steps, which are otherwise counted from 0. */
  readonly firstStep?: 1;
  /** The tracking point that is sent when a player first opens the page. */
  readonly point?: number;
  /** Whether the activity's tab is marked as ending soon, or as new. */
  readonly isLimited?: boolean;
  readonly isNew?: boolean;
  /** The item that the activity's tab shows. */
  readonly item?: ItemId;
  /** Whether taking part costs money. Builds in which nothing is sold for money don't show its page. */
  readonly isPaid?: boolean;
  /** Whether the page is shown only in the lobby, and not in rooms. */
  readonly inLobby?: boolean;
  /** The switch that must be on for the page to be shown. */
  readonly switch?: 'activityTulong';
  /** The index in `CurrencyActivityRes` of the activity's name, if the channel's season names it. */
  readonly named?: 6 | 7;
}

/** The activities with a page in the activity centre, in the order of their tabs. Besides the news, five to nine of them run on any day. */
const pages = {
  vipGift: {
    id: 6001,
    title: 'activity_6001',
    from: 2,
    days: 5,
    every: 14,
    counts: ['visits', 'event'],
    point: 124,
    isLimited: true,
    isPaid: true,
  },
  hunt: { id: 3010, title: 'activity_3010', from: 0, days: 2, every: 7, counts: ['fish', 'day'], point: 135 },
  dayCharge: { id: 3001, title: 'activity_3001', from: 4, days: 3, every: 7, counts: ['paid', 'day'], point: 134, isPaid: true },
  weekCharge: { id: 3063, title: 'activity_3063', from: 7, days: 7, every: 14, counts: ['paid', 'event'], firstStep: 1, isLimited: true },
  dragonChest: { id: 3061, title: 'activity_3061', from: 1, days: 4, every: 7, point: 127 },
  rockStarWeek: { id: 3045, title: 'activity_3045', from: 14, days: 5, point: 141, isLimited: true },
  pigPools: { id: 3022, title: 'activity_3022', from: 12, days: 3, point: 142, isNew: true },
  luckyDraw: { id: 3005, title: 'activity_3005', from: 19, days: 3, point: 123, isLimited: true, isPaid: true },
  luckyTurntable: { id: 3044, title: 'activity_3044', from: 7, days: 4, isLimited: true, isPaid: true },
  luckyTreasure: { id: 3047, title: 'activity_3047', from: 12, days: 4, point: 126, isLimited: true, isPaid: true },
  bakery: { id: 3006, title: 'activity_3006', from: 6, days: 15, counts: ['activeness', 'day'], isLimited: true },
  kitchen: { id: 3024, title: 'activity_3024', from: 10, days: 4, point: 139, isLimited: true },
  dragonSeek: { id: 3013, title: 'activity_3013', from: 18, days: 3, point: 140, switch: 'activityTulong' },
  goldenEggs: { id: 3015, title: 'activity_3015', from: 3, days: 3, point: 144, isPaid: true },
  rich: { id: 3018, title: 'activity_3018', from: 10, days: 3, counts: ['visits', 'event'], point: 136 },
  bossPoints: { id: 3026, title: 'activity_3026', from: 25, days: 4, counts: ['bosses', 'event'], point: 137, isLimited: true },
  seriesCharge: { id: 3023, title: 'activity_3023', from: 14, days: 10, point: 131, isLimited: true, isPaid: true },
  sevenDays: { id: 3040, title: 'activity_3040', from: 22, days: 7, counts: ['allActiveness', 'event'], isLimited: true },
  holidayBag: { id: 3041, title: 'activity_3041', from: 11, days: 7, isLimited: true, isPaid: true },
  chargePlus: { id: 3043, title: 'activity_3043', from: 0, days: 7, isLimited: true, isPaid: true },
  seasonTasks: { id: 3034, title: 'activity_3034', from: 13, days: 5, isLimited: true, inLobby: true, named: 6 },
  seasonShop: { id: 3035, title: 'activity_3035', from: 13, days: 5, stays: 1, isLimited: true, inLobby: true, named: 7 },
  collect: { id: 3027, title: 'activity_3027', from: 2, days: 4, point: 129, item: ItemId.NewYearToken },
  tokenShop: { id: 3028, title: 'activity_3028', from: 2, days: 4, point: 130, item: ItemId.NewYearToken },
  tigerHunt: { id: 3057, title: 'activity_3057', from: 6, days: 4, closes: 1, isLimited: true },
  tigerRank: { id: 3058, title: 'activity_3058', from: 6, days: 4, closes: 1, isLimited: true },
  luckyBoxes: { id: 3059, title: 'activity_3059', from: 6, days: 4, isLimited: true },
  buyAgain: { id: 3039, title: 'activity_3039', from: 21, days: 4, point: 132, isPaid: true },
  newYearCut: { id: 3029, title: 'activity_3029', from: 23, days: 3, isPaid: true },
  dayPacks: { id: 3025, title: 'activity_3025', from: 0, days: 3, point: 145, isPaid: true },
  moreCoupons: { id: 3031, title: 'activity_3031', from: 27, days: 3, point: 116, isLimited: true, isPaid: true },
  limitedOffers: { id: 3042, title: 'activity_3042', from: 1, days: 3, isLimited: true, isPaid: true },
  // The certificates for this voyage come from the three recharge activities, which all run at that time.
  idleVoyage: { id: 3062, title: 'activity_3062', from: 19, days: 5, stays: 1, point: 117, isLimited: true, isPaid: true },
  fateOfLife: { id: 3068, title: 'activity_3068', from: 17, days: 15, point: 122, isLimited: true },
  tortoise: { id: 3067, title: 'activity_3067', from: 24, days: 4, point: 120, isLimited: true },
  sacredBeast: { id: 3036, title: 'activity_3036', from: 19, days: 3, point: 125, isNew: true },
  greatBeasts: { id: 3046, title: 'activity_3046', from: 6, days: 2, point: 143, isNew: true },
  seasonSupply: { id: 3060, title: 'activity_3060', from: 7, days: 2, point: 128, isLimited: true, isPaid: true },
  giftShop: { id: 3064, title: 'activity_3064', from: 9, days: 2, point: 115, isPaid: true },
  quickGame: { id: 3066, title: 'activity_3066', from: 10, days: 2 },
  showcase: { id: 3048, title: 'activity_3048', from: 4, days: 2, point: 121, isLimited: true },
  bestOffer: { id: 9999, title: 'activity_9999', from: 26, days: 2, point: 118, isLimited: true, isPaid: true },
  battle: { id: 3069, title: 'activity_3069', from: 0, days: 7, point: 119, isLimited: true },
  roses: { id: 3038, title: 'activity_3038', from: 21, days: 7, isLimited: true, item: ItemId.Rose },
  news: { id: 3030, title: 'activity_3030', from: 0, days: ROUND },
} as const satisfies Record<string, ActivityRow & { id: number }>;

/** Festivals with windows of their own. Each has its week. */
const festivals = {
  eggs: { title: 'winter_title', parts: [101, 102, 103, 104], from: 0, days: 7 },
  taming: { title: 'game_1328', parts: [105], from: 0, days: 7, closes: 1 },
  qilin: { title: 'side_qilin', parts: [107, 108, 109], from: 7, days: 7 },
  moon: { id: 3071, title: 'side_moon', from: 14, days: 7 },
  love: { id: 3080, title: 'game_983', from: 21, days: 7 },
  carnival: { id: 3065, title: 'side_carnival', from: 21, days: 7 },
  voyage: { title: 'side_voyage', from: 7, days: 30, stays: 2, every: 42 },
  season: { title: 'side_season', from: 0, days: 42, every: 42 },
} as const satisfies Record<string, ActivityRow>;

const activities = { ...pages, ...festivals };
export type ActivityName = keyof typeof activities;
export const activityNames = Object.keys(activities) as ActivityName[];

export const activityRow = (name: ActivityName): ActivityRow => activities[name];

/** The numbers of all activities with a page in the activity centre. */
export const pageIds: readonly number[] = Object.values(pages).map(({ id }) => id);

/** The lowest VIP level whose players get rewards for their wealth. */
export const RICH_VIP = 2;

/** The row of a page in the activity centre. */
export const pageRow = (id: number): ActivityRow | undefined => Object.values(pages).find((row) => row.id === id);
