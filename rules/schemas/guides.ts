import { type Columns, columnOf, either, flag, itemCounts, key, list, name, optional, path, text, whole } from '../testing/checks';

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
  /** Where a pop-up leads. */
  CfgPopupUi: {
    Id: whole(1),
    GoType: whole(4, 4),
    GoTarget: whole(30019, 40025),
    /** For whoever edits the table; never shown. */
    TargetTitle: text,
  },
  /** A point that is reported to the web backend when the player passes it. */
  CfgMaiDian: {
    Id: whole(1, 199),
    /** For whoever edits the table; never shown. */
    describe: text,
    /** How often it is sent for one player on one device; 0 for always. */
    marktime: whole(),
    /** 1 a cannon's multiple was unlocked, 2 anything else. */
    Type: whole(1, 2),
    Multiple: whole(0, 310000),
  },
  /** A value that features read by its name. */
  CfgConfig: {
    ID: whole(1),
    Variable: path(/^\w+$/),
    Value1: optional(whole()),
    Value2: optional(whole()),
    Value3: optional(whole()),
    Value4: optional(whole()),
    /** Lists, each of the form that its feature wants. */
    Value5: optional(list(() => undefined, 1)),
    Value6: optional(list(() => undefined, 1)),
    Desc: optional(name),
  },
  CfgMemberTitles: { ID: whole(1), Name: name },
  /** Words that no player may be called or say. */
  CfgSensitive: path(/^\S+$/),
} satisfies Columns;
