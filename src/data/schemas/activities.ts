import { type Check, type Columns, faultsOf, item, list, name, optional, tuple, whole } from '../testing/checks';

const tier = { Value: whole(1), Award: list(tuple([item, whole(1), whole(), whole(0, 3)], 2), 1), AwardName: optional(name) };

/** A record whose members are ladders. */
const ladders: Check<string> = (value) => {
  const all = Object.values(JSON.parse(String(value)) as Record<string, object[]>);
  return all.flatMap((rows) => rows.flatMap((row) => faultsOf(row, tier)))[0];
};

export default {
  /** What activities pay for each step, as texts that their pages read. */
  CfgActivity: { ID: whole(1), Award: ladders },
} satisfies Columns;
