import { type Columns, itemCount, list, whole } from '../testing/checks';

export default {
  /** What lucky money brings: a daily sum, and what dice and wheels may multiply it by. */
  CfgHyj: { ID: whole(1), Award: itemCount, Content: list(whole(1)) },
} satisfies Columns;
