import { type Columns, itemCount, name, whole } from '../testing/checks';

export default {
  /** What newcomers are to catch, in the order in which they are shown. */
  CfgTaskNewbie: {
    ID: whole(1, 30),
    /** The window's tab. */
    Page: whole(1, 3),
    /** 0: any fish will do. */
    Type: whole(0, 1),
    KindID: whole(),
    Total: whole(1),
    Notice: name,
    Award: itemCount,
  },
} satisfies Columns;
