import { type Columns, itemCount, list, whole } from '../testing/checks';

export default {
  /** The lucky money: a daily sum, and the numbers by which dice and wheels may multiply it. */
  CfgHyj: { ID: whole(1), Award: itemCount, Content: list(whole(1)) },
} satisfies Columns;
