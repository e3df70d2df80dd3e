/*
 * Tells which points and period each ranking id compares, and what each place wins once a period
 * is over. The prizes are ordered by points, then by time, then in bands of places, and prizeFor
 * searches the bands for a place. prizesOf gets there from a ranking's pair by turning its period
 * into a time, so a running ranking and the last one show the same prizes. The bands for wrath are
 * read from their table when the module loads, but the points they need are read on each call of
 * prizeFor.
 */
import { HEART_POOL, heartShares, towerPrizes } from '#rules/carnival';
import { ItemId } from '#rules/ItemId';
import { placesOf } from '#rules/wrath';
import type { Gift } from '../../give';
import type { Points, RankPeriod } from '../../keptForRooms/rankPoints';
import { table } from '../../tables';

/** The rankings by their ids: what they compare, and in which period. */
export const rankings: Readonly<Partial<Record<number, readonly [Points, RankPeriod]>>> = {
  202: ['peak', 'today'],
  201: ['peak', 'yesterday'],
  82: ['peak', 'month'],
  83: ['peak', 'lastMonth'],
  3: ['pearls', 'today'],
  4: ['pearls', 'week'],
  5: ['pearls', 'month'],
  6: ['pearls', 'yesterday'],
  7: ['pearls', 'lastWeek'],
  8: ['pearls', 'lastMonth'],
  77: ['boss', 'today'],
  78: ['boss', 'yesterday'],
  79: ['boss', 'week'],
  80: ['boss', 'lastWeek'],
  46: ['coupons', 'today'],
  48: ['coupons', 'yesterday'],
  47: ['coupons', 'week'],
  49: ['coupons', 'lastWeek'],
  70: ['honour', 'season'],
  69: ['honour', 'lastSeason'],
  72: ['honour', 'week'],
  71: ['honour', 'lastWeek'],
  52: ['bombs', 'today'],
  33: ['bombs', 'week'],
  35: ['bounty', 'today'],
  43: ['hatching', 'today'],
  39: ['treasure', 'today'],
  90: ['treasure', 'week'],
  84: ['wrath', 'today'],
  86: ['wrath', 'week'],
  203: ['tiger', 'today'],
  204: ['tiger', 'yesterday'],
  205: ['tiger', 'hunt'],
  206: ['heroes', 'today'],
  207: ['heroes', 'yesterday'],
  208: ['heroes', 'hunt'],
  88: ['tower', 'today'],
};

/** Clients ask for the prizes of some rankings under another id. */
export const prizeLists: Readonly<Partial<Record<number, number>>> = { 38: 39, 91: 90 };

/** The periods after which prizes are paid: the names for the current one, and for the last one. */
export const paying = {
  day: ['today', 'yesterday'],
  week: ['week', 'lastWeek'],
  month: ['month', 'lastMonth'],
  season: ['season', 'lastSeason'],
  hunt: ['hunt', 'lastHunt'],
} as const satisfies Record<string, readonly [RankPeriod, RankPeriod]>;
/**
 * A new period in `paying` also needs a mail text in rankPrizes, whose texts are checked against
 * this type.
 */
export type Paying = keyof typeof paying;

/** The last place that gets the prize, and what it is. */
type Prize = readonly [place: number, ...gifts: Gift[]];

/**
 * The coupons ranking pays in ItemId.Tickets.
 */
const [GOLD, COUPONS] = [ItemId.Gold, ItemId.Tickets];
/**
 * In seconds, as the third number of a gift is. Thus wings(10302, 7) becomes [10302, 1, 604800].
 */
const day = 24 * 3600;
/** Wings for some days. Everybody can see them. */
const wings = (item: number, days: number): Gift => [item, 1, days * day];

/** The prizes of the ranking for the sea king's wrath are in a table, with the points that they take. */
const wrathBands = { day: 1, week: 2 } as const;
/**
 * Rows with ThemeType 1 are for the day, those with 2 for the week. The cast lets other times
 * through; they find no number in wrathBands, match no row and give an empty list.
 */
const bandsOf = (time: Paying) => table('Cfgzyrand').filter(({ ThemeType }) => ThemeType === wrathBands[time as keyof typeof wrathBands]);
/**
 * Only the last place of each band is kept, because a band begins where the one before it ends.
 * The rows must therefore stand in rising order of places.
 */
const wrathPrizes = (time: Paying) =>
  bandsOf(time).map((band): Prize => [placesOf(band)[1], ...band.Award.map(([item, count]): Gift => [item, count])]);

/** Both hunts have the same prizes, except for the wings. */
const huntPrizes = (wing: number) =>
  ({
    day: [
      [1, [GOLD, 1_000_000]],
      [3, [GOLD, 500_000]],
      [10, [GOLD, 200_000]],
      [50, [GOLD, 40_000]],
    ],
    hunt: [
      [1, [GOLD, 5_000_000], wings(wing, 30)],
      [3, [GOLD, 2_500_000], wings(wing, 7)],
      [10, [GOLD, 1_000_000]],
      [50, [GOLD, 200_000]],
    ],
  }) satisfies Partial<Record<Paying, readonly Prize[]>>;

/**
 * Each band reaches from behind the one before it up to its own place: after [1, …], the band [3,
 * …] is for places 2 and 3. Keep bands in rising order, because the first that fits is taken; a
 * band up to 50 put first would win over all the better ones. Places behind the last band win
 * nothing, and neither does a time that is left out, such as the week of `beast`. There is no
 * entry for `peak`, so its rankings pay nothing. payPrizes goes through all entries here, so
 * whatever is added gets paid.
 */
export const prizes: Readonly<Partial<Record<Points, Partial<Record<Paying, readonly Prize[]>>>>> = {
  pearls: {
    day: [
      [1, [GOLD, 200_000]],
      [3, [GOLD, 100_000]],
      [10, [GOLD, 50_000]],
      [50, [GOLD, 10_000]],
    ],
    week: [
      [1, [GOLD, 1_000_000], wings(10302, 7)],
      [3, [GOLD, 500_000]],
      [10, [GOLD, 200_000]],
      [50, [GOLD, 50_000]],
    ],
    month: [
      [1, [GOLD, 3_000_000], wings(10303, 30)],
      [3, [GOLD, 1_500_000]],
      [10, [GOLD, 600_000]],
      [50, [GOLD, 150_000]],
    ],
  },
  boss: {
    day: [
      [1, [GOLD, 500_000]],
      [3, [GOLD, 250_000]],
      [10, [GOLD, 100_000]],
      [50, [GOLD, 20_000]],
    ],
    week: [
      [1, [GOLD, 2_000_000], wings(10304, 7)],
      [3, [GOLD, 1_000_000]],
      [10, [GOLD, 400_000]],
      [50, [GOLD, 80_000]],
    ],
  },
  coupons: {
    day: [
      [1, [COUPONS, 300]],
      [3, [COUPONS, 150]],
      [10, [COUPONS, 60]],
      [50, [COUPONS, 10]],
    ],
    week: [
      [1, [COUPONS, 1500]],
      [3, [COUPONS, 800]],
      [10, [COUPONS, 300]],
      [50, [COUPONS, 50]],
    ],
  },
  honour: {
    week: [
      [1, [GOLD, 800_000]],
      [3, [GOLD, 400_000]],
      [10, [GOLD, 160_000]],
      [50, [GOLD, 40_000]],
    ],
    season: [
      [1, [GOLD, 5_000_000], wings(10306, 30)],
      [3, [GOLD, 2_500_000]],
      [10, [GOLD, 1_000_000]],
      [50, [GOLD, 250_000]],
    ],
  },
  bombs: {
    day: [
      [1, [GOLD, 600_000]],
      [2, [GOLD, 400_000]],
      [3, [GOLD, 200_000]],
    ],
    week: [
      [1, [GOLD, 2_400_000], wings(10305, 7)],
      [2, [GOLD, 1_600_000]],
      [3, [GOLD, 800_000]],
    ],
  },
  beasts: {
    day: [
      [1, [GOLD, 2_000_000], [ItemId.WarriorToken, 20]],
      [3, [GOLD, 1_000_000], [ItemId.WarriorToken, 10]],
      [10, [GOLD, 400_000], [ItemId.WarriorToken, 5]],
      [50, [GOLD, 60_000]],
    ],
    week: [
      [1, [GOLD, 8_000_000], wings(10339, 30)],
      [3, [GOLD, 4_000_000], wings(10339, 7)],
      [10, [GOLD, 1_500_000]],
      [50, [GOLD, 200_000]],
    ],
  },
  beast: {
    day: [
      [1, [GOLD, 1_000_000], [ItemId.GoldBullet, 1]],
      [3, [GOLD, 500_000], [ItemId.SilverBullet, 1]],
      [10, [GOLD, 200_000]],
    ],
  },
  bounty: {
    day: [
      [1, [GOLD, 600_000], [ItemId.SilverBullet, 1]],
      [2, [GOLD, 400_000], [ItemId.BronzeBullet, 2]],
      [3, [GOLD, 300_000], [ItemId.BronzeBullet, 1]],
      [5, [GOLD, 160_000]],
      [10, [GOLD, 120_000]],
      [20, [GOLD, 50_000]],
    ],
  },
  hatching: {
    day: [
      [1, [GOLD, 1_000_000], [ItemId.GoldBullet, 1]],
      [2, [GOLD, 600_000], [ItemId.SilverBullet, 1]],
      [3, [GOLD, 400_000], [ItemId.SilverBullet, 1]],
      [5, [GOLD, 250_000], [ItemId.BronzeBullet, 1]],
      [10, [GOLD, 150_000], [ItemId.TimeHourglass, 1]],
      [20, [GOLD, 80_000]],
    ],
  },
  tiger: huntPrizes(10326),
  heroes: huntPrizes(10305),
  tower: { day: towerPrizes.map((prize, i): Prize => [i + 1, prize]) },
  hearts: { day: heartShares.map((share, i): Prize => [i + 1, [GOLD, HEART_POOL * share]]) },
  wrath: { day: wrathPrizes('day'), week: wrathPrizes('week') },
  treasure: {
    day: [
      [1, [GOLD, 500_000], [ItemId.SilverBullet, 1]],
      [2, [GOLD, 300_000], [ItemId.BronzeBullet, 2]],
      [3, [GOLD, 200_000], [ItemId.BronzeBullet, 1]],
      [5, [GOLD, 120_000], [ItemId.Rage, 5]],
      [10, [GOLD, 80_000], [ItemId.Rage, 3]],
      [20, [GOLD, 50_000], [ItemId.Lock, 5]],
      [35, [GOLD, 30_000], [ItemId.Lock, 3]],
      [50, [GOLD, 20_000]],
      [60, [GOLD, 10_000]],
    ],
    week: [
      [1, [GOLD, 3_000_000], [ItemId.GoldBullet, 1]],
      [2, [GOLD, 2_000_000], [ItemId.SilverBullet, 2]],
      [3, [GOLD, 1_200_000], [ItemId.SilverBullet, 1]],
      [5, [GOLD, 800_000], [ItemId.BronzeBullet, 3]],
      [10, [GOLD, 500_000], [ItemId.BronzeBullet, 2]],
      [20, [GOLD, 300_000], [ItemId.BronzeBullet, 1]],
      [35, [GOLD, 180_000], [ItemId.Rage, 10]],
      [50, [GOLD, 100_000]],
      [60, [GOLD, 50_000]],
    ],
  },
};

/** What a place wins, counted from 1. Some prizes also take a number of points. */
export function prizeFor(points: Points, time: Paying, place: number, reached = Number.POSITIVE_INFINITY): readonly Gift[] {
  // Entry i belongs to band i of the wrath prizes, as both come from bandsOf in the same order.
  // Filtering or sorting only one of them would pair bands with the wrong points. For all other
  // rankings the list is empty, and each band needs 0 points.
  const needs = points === 'wrath' ? bandsOf(time).map(({ NeedPoint }) => NeedPoint) : [];
  // Place and points are tested together, so a player with too few points for one band can still
  // get a later one. If the band up to place 1 needed 1000 points and the band up to 3 needed 500,
  // the first with 700 points would win the second band's prize. If no band fits, [0] leaves no
  // gifts.
  const [, ...gifts] = prizes[points]?.[time]?.find(([last], i) => place <= last && reached >= (needs[i] ?? 0)) ?? [0];
  // payPrizes passes place 0 for a player who is not in the standings. As 0 is below the end of
  // every band, the search would otherwise hand them the first prize.
  return place > 0 ? gifts : [];
}

/** Returns a function that tells what each place wins in a ranking, whether it is still running or over. */
export function prizesOf([points, period]: readonly [Points, RankPeriod]) {
  // Both names of a pair lead to the same time: 'week' and 'lastWeek' give 'week'. The cast is for
  // the types only, since `includes` on the literal pair would not accept other periods.
  const time = (Object.keys(paying) as Paying[]).find((one) => (paying[one] as readonly RankPeriod[]).includes(period));
  // No points are passed on, so they count as unlimited. For wrath this tells what a place can win
  // at best, whatever points its band needs. A period without a time wins nothing.
  return (place: number): readonly Gift[] => (time ? prizeFor(points, time, place) : []);
}
