import { type Columns, itemCount, tuple, whole } from '../testing/checks';

export default {
  /** What can be put into the pool of the day. */
  cfgyjjs: { Id: whole(1), Cost: itemCount },
  /** What so many days in a row bring. */
  cfgyjjsqd: { Id: whole(1), Days: whole(1), Award: tuple([itemCount]) },
} satisfies Columns;
