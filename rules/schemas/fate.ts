import { type Columns, itemCount, tuple, whole } from '../testing/checks';

export default {
  /** The items that players can put into the day's pool. */
  cfgyjjs: { Id: whole(1), Cost: itemCount },
  /** The awards for logging in on several days in a row. */
  cfgyjjsqd: { Id: whole(1), Days: whole(1), Award: tuple([itemCount]) },
} satisfies Columns;
