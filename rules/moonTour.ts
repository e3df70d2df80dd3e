import { ItemId } from './ItemId';

interface TourAward {
  readonly id: number;
  /** The floor, counted from 1. */
  readonly floor: number;
  /** Whether this is an ultimate treasure. Each floor has six of them, and the player chooses three. */
  readonly isUltimate: boolean;
  readonly award: readonly [item: number, count: number];
}

/** How many tickets it costs to open a cell on each floor. */
export const tourCosts = [10, 20, 30, 40] as const;
/** The number of cells on a floor, and how many of them hold ultimate treasures. */
export const [TOUR_CELLS, TOUR_CHOICES] = [20, 3] as const;

/** The awards on the four floors. */
export const tourAwards: readonly TourAward[] = tourCosts
  .flatMap((_, i) => {
    const floor = i + 1;
    const rows = (isUltimate: boolean) => (award: TourAward['award']) => ({ floor, isUltimate, award });
    return [...basics(floor).map(rows(false)), ...ultimates(floor).map(rows(true))];
  })
  .map((row, i) => ({ id: i + 1, ...row }));

export const tourAward = (id: number): TourAward | undefined => tourAwards[id - 1];

function basics(floor: number): TourAward['award'][] {
  const gold = [150_000, 80_000, 100_000, 120_000, 180_000, 200_000, 240_000, 300_000, 90_000];
  return [
    ...gold.map((count) => [ItemId.Gold, count * floor] as const),
    [ItemId.Lock, 2 * floor],
    [ItemId.Freeze, 2 * floor],
    [ItemId.Rage, floor],
    [ItemId.Scatter, floor],
    [ItemId.Diamonds, 10 * floor],
    [ItemId.Diamonds, 15 * floor],
    [ItemId.CeremonyExperience, 100 * floor],
    [ItemId.GoldenMooncake, floor],
  ];
}

function ultimates(floor: number): TourAward['award'][] {
  const all: TourAward['award'][] = [
    [ItemId.CeremonyExperience, 400 * floor],
    [ItemId.Gold, 1_100_000 * floor],
    [ItemId.SilverBullet, floor],
    [ItemId.GoldBullet, Math.ceil(floor / 2)],
    [ItemId.BronzeBullet, 2 * floor],
    [ItemId.Diamonds, 70 * floor],
  ];
  // On each floor, another one comes first.
  return [...all.slice(floor - 1), ...all.slice(0, floor - 1)];
}
