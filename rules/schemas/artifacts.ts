import { type Columns, list, name, text, tuple, whole } from '../testing/checks';

export default {
  /** The levels of the three kinds of artifacts. */
  CfgSq: {
    ID: whole(1),
    Type: whole(1, 3),
    Level: whole(1, 9),
    /** The material for the level, and how much of it. */
    Cost: tuple([whole(1), whole(1)]),
    /** What the level raises, and by how much. */
    Description: list(tuple([name, text]), 1),
  },
} satisfies Columns;
