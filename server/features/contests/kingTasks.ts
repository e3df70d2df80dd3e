import { GreatFish } from '#rules/GreatFish';
import type { Deed } from '../../deeds';

type Catch = Extract<Deed, { what: 'catch' }>;

/** How one of the tasks of `CfgFishask` is counted. */
interface Task {
  readonly id: number;
  /** Levels of the rooms where it counts. */
  readonly levels: readonly number[];
  /** What a catch brings. */
  count(one: Catch): number;
  /** The best catch counts, and not all together. */
  isBest?: true;
  /** It is about this kind: while the contest runs, more of them come. */
  readonly kind?: number;
  /** What the best robot has in the end. */
  readonly most: number;
}

const [both, highest] = [[3, 4], [4]];
const gold = ({ price, worth }: Catch) => price * worth;
const times = ({ worth }: Catch) => worth;
const gone = ({ isPart }: Catch) => Number(!isPart);

/** The sea gives too few dragon-king coins, bullets and coupons to compete in, and nothing pays a thousand times: these tasks never come. */
export const kingTasks: readonly Task[] = [
  { id: 101, levels: both, count: gold, most: 40_000_000 },
  { id: 102, levels: highest, count: gone, kind: GreatFish.Plesiosaur, most: 9 },
  { id: 103, levels: both, count: gone, kind: GreatFish.MoneyTree, most: 14 },
  { id: 105, levels: highest, count: times, isBest: true, kind: GreatFish.IcePhoenix, most: 900 },
  { id: 106, levels: highest, count: times, isBest: true, kind: GreatFish.LuckyDuck, most: 300 },
  { id: 107, levels: both, count: times, isBest: true, most: 1000 },
  { id: 108, levels: both, count: gold, kind: GreatFish.MoneyTree, most: 15_000_000 },
  { id: 112, levels: both, count: gold, kind: GreatFish.TurntableFish, most: 20_000_000 },
];
