import { type Check, type Columns, item, list, name, record, tuple, whole } from '../testing/checks';

/** What a fund brings once the player's cannon has reached a multiple; the first step comes with the purchase. */
export interface FundStep {
  readonly ID: number;
  readonly GetCannon: number;
  /** The last number: seconds for which it lasts, 0 for what stays. */
  readonly Award: readonly (readonly [id: number, count: number, seconds: number])[];
}

const step = record({ ID: whole(1), GetCannon: whole(), Award: list(tuple([item, whole(1), whole()]), 1, 2) });

export default {
  /** Packs that go on paying as the player's cannon grows. `ID`: their goods. */
  CfgGrowthfund: {
    ID: whole(7055, 7059),
    Name: name,
    Award: record({ AwardInfo: list(step, 2) }) as Check<{ readonly AwardInfo: readonly FundStep[] }>,
  },
} satisfies Columns;
