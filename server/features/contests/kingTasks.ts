import { GreatFish } from '#rules/GreatFish';
import { ItemId } from '#rules/ItemId';
import type { Deed } from '../../deeds';
import { type Kind, kinds } from '../../room/balance/tables';

type Catch = Extract<Deed, { what: 'catch' }>;
type Find = Extract<Deed, { what: 'find' }>;

/** How one of the tasks of `CfgFishask` is counted. */
interface Task {
  readonly id: number;
  /** The levels of the rooms where it counts. */
  readonly levels: readonly number[];
  /** Returns what a catch, or a find of items, adds to the player's value. */
  count(one: Catch | Find): number;
  /** If true, only the best catch counts, and not all of them together. */
  isBest?: true;
  /** The kind of fish that it is about. More of them come while the contest runs. */
  readonly kind?: number;
  /** The fish that come while the contest runs, if they differ from what is usual for their kind. */
  readonly sends?: Kind | undefined;
  /** What the best robot reaches in the end. */
  readonly most: number;
}

const [both, highest] = [[3, 4], [4]];
const caught = (count: (one: Catch) => number) => (one: Catch | Find) => (one.what === 'catch' ? count(one) : 0);
const gold = caught(({ price, worth }) => price * worth);
const times = caught(({ worth }) => worth);
const fish = caught(({ isPart }) => Number(!isPart));
const found = (item: number) => (one: Catch | Find) =>
  one.what === 'find' ? one.items.reduce((sum, { ID, Counts }) => sum + (ID === item ? Counts : 0), 0) : 0;

/** Fish that are worth more than usual for their kind, and are caught more rarely for it. */
function rich(kind: GreatFish, more: Pick<Kind, 'worth' | 'cargo'>): Kind | undefined {
  const usual = kinds.get(kind);
  return usual && { ...usual, ...more };
}

/** `coins` is the price that players get for a bullet from their bag. */
const bronze = { item: ItemId.BronzeBullet, worth: 1000, coins: 125_000 };
const coupons = { item: ItemId.Tickets, worth: 30 };

export const kingTasks: readonly Task[] = [
  { id: 101, levels: both, count: gold, most: 40_000_000 },
  { id: 102, levels: highest, count: fish, kind: GreatFish.Plesiosaur, most: 9 },
  { id: 103, levels: both, count: fish, kind: GreatFish.MoneyTree, most: 14 },
  { id: 104, levels: highest, count: found(ItemId.DragonKingCoin), most: 400_000 },
  {
    id: 105,
    levels: highest,
    count: times,
    isBest: true,
    kind: GreatFish.IcePhoenix,
    sends: rich(GreatFish.IcePhoenix, { worth: [1500, 6000] }),
    most: 6000,
  },
  { id: 106, levels: highest, count: times, isBest: true, kind: GreatFish.LuckyDuck, most: 800 },
  { id: 107, levels: both, count: times, isBest: true, most: 1000 },
  { id: 108, levels: both, count: gold, kind: GreatFish.MoneyTree, most: 15_000_000 },
  {
    id: 109,
    levels: highest,
    count: caught(({ worth }) => Number(worth >= 1000)),
    sends: rich(GreatFish.IcePhoenix, { worth: [1000, 3000] }),
    most: 9,
  },
  {
    id: 110,
    levels: both,
    count: found(ItemId.BronzeBullet),
    sends: rich(GreatFish.TreasureChest, { worth: [80, 300], cargo: bronze }),
    most: 900,
  },
  {
    id: 111,
    levels: both,
    count: found(ItemId.Tickets),
    sends: rich(GreatFish.LanternRay, { worth: [200, 600], cargo: coupons }),
    most: 900,
  },
  { id: 112, levels: both, count: gold, kind: GreatFish.TurntableFish, most: 20_000_000 },
];
