import { type Check, type Columns, faultsOf, item, list, name, optional, tuple, whole } from '../testing/checks';

const awards = list(tuple([item, whole(1), whole(), whole(0, 3)], 2), 1);
/** Its fields are as its page wants them. */
const tier = {
  Value: optional(whole(1)),
  Award: optional(awards),
  AwardName: optional(name),
  AwardStp: optional(name),
  RewardID: optional(whole(1)),
};

/** A record whose members are ladders. */
const ladders: Check<string> = (value) => {
  const all = Object.values(JSON.parse(String(value)) as Record<string, object[]>);
  return all.flatMap((rows) => rows.flatMap((row) => faultsOf(row, tier)))[0];
};

export default {
  /** What activities pay for each step, as texts that their pages read. */
  CfgActivity: { ID: whole(1), Award: ladders },
  /** Dishes by their two ingredients: what they are worth, and the gold for a spatula. */
  CfgFoodMatch: { ID: whole(), Lfood: whole(1, 5), Rfood: whole(1, 5), Times: whole(1), Award: whole(1), Food_Name: name },
  /** What raffle tickets win. Type 2: a cannon for so many days. */
  CfgLotteryDraw: { ID: whole(1), Type: whole(1, 2), Award: list(tuple([item, whole(1)]), 1) },
} satisfies Columns;
