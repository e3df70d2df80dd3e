import { type Columns, columnOf, either, flag, itemCounts, key, text, whole } from '../testing/checks';

export default {
  /** A step of the newcomers' guide. */
  CfgNewHand: {
    id: whole(1),
    /** When the step is shown: 1 at a cannon multiple, 2 when the player has certain items, 3 when code requests it by its id. */
    type: whole(1, 3),
    unlockmultiple: either(whole(0, 0), columnOf('CfgUnLockConnon', 'multiple')),
    /** The kind of window that opens instead of the pointing hand, or 0 for none. */
    windowstyle: whole(0, 14),
    /** What the player can look forward to: a multiple (`hintword`), and the item that comes with it (`hintunlock`), or 0 for none. */
    hintword: whole(),
    hintunlock: whole(),
    hingive: whole(),
    /** 1: a hand points at the next thing to do. */
    needguide: flag,
    /** The text beside the hand. */
    operation: key,
    /** The name under which the device remembers that the player has seen the step. */
    voiceid: text,
    playtimes: flag,
    item: itemCounts,
  },
} satisfies Columns;
