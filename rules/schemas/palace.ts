import { type Columns, list, whole } from '../testing/checks';

export default {
  /** The ways on which the palace's light runs over the ten shells. The shells are numbered from 1. */
  CfgTreasureHuntLine: { ID: whole(1), line: list(whole(1)) },
} satisfies Columns;
