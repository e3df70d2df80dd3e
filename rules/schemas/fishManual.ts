import { type Columns, list, name, rowOf, tuple, whole } from '../testing/checks';

export default {
  /** The pages of the fish manual. */
  CfgTuJian: {
    ID: whole(1),
    Title: name,
    Room: rowOf('CfgStart'),
    /** Kinds with the least and the most that each pays, the dearest first. */
    Fish: list(tuple([rowOf('CfgFish'), whole(1), whole(1)]), 1),
  },
} satisfies Columns;
