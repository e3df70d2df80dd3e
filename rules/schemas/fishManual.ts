import { type Columns, list, name, rowOf, tuple, whole } from '../testing/checks';

export default {
  /** The pages of the fish manual. */
  CfgTuJian: {
    ID: whole(1),
    Title: name,
    Room: rowOf('CfgStart'),
    /** The kinds of fish, each with the lowest and the highest multiple that it pays. `npm run fix` writes them. */
    Fish: list(tuple([rowOf('CfgFish'), whole(1), whole(1)]), 1),
  },
} satisfies Columns;
