import { type Columns, whole } from '../testing/checks';

export default {
  /** What adds to gold that is bought, in per cent: a VIP level (type 1) or a pair of wings (type 2). */
  CfgAddtip: { ID: whole(1), Type: whole(1, 2), Value: whole(), Time: whole(), Addnum: whole(0, 100) },
} satisfies Columns;
