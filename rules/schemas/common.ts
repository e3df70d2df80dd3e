import { type Columns, list, name, optional, path, text, whole } from '../testing/checks';

export default {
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
} satisfies Columns;
