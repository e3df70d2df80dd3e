import { type Columns, list, whole } from '../testing/checks';

export default {
  /** Ways on which the palace's light runs over the ten shells, by their numbers from 1. */
  CfgTreasureHuntLine: { ID: whole(1), line: list(whole(1)) },
} satisfies Columns;
