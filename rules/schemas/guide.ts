import { type Columns, columnOf, either, flag, itemCounts, key, text, whole } from '../testing/checks';

export default {
  /** A step of the newcomers' guide. */
  CfgNewHand: {
    id: whole(1),
    /** 1 comes with a multiple, 2 with items held, 3 is asked for by its id. */
    type: whole(1, 3),
    unlockmultiple: either(whole(0, 0), columnOf('CfgUnLockConnon', 'multiple')),
    /** Opens a window of that kind in place of the pointing hand; 0 for none. */
    windowstyle: whole(0, 14),
    /** The item that lies ahead, and the multiple at which it comes; 0 for none. */
    hintword: whole(),
    hintunlock: whole(),
    hingive: whole(),
    /** 1: a hand points. */
    needguide: flag,
    operation: key,
    voiceid: text,
    playtimes: flag,
    item: itemCounts,
  },
} satisfies Columns;
