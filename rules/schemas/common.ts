import { type Columns, list, name, optional, path, text, whole } from '../testing/checks';

export default {
  /** A tracking point, which is reported to the web backend when the player reaches it. */
  CfgMaiDian: {
    Id: whole(1, 199),
    /** A note for people who edit the table. It is never shown. */
    describe: text,
    /** How often it is sent for each player and device, or 0 for always. */
    marktime: whole(),
    /** 1: a cannon multiple was unlocked. 2: anything else. */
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
    /** Lists whose form depends on the feature. */
    Value5: optional(list(() => undefined, 1)),
    Value6: optional(list(() => undefined, 1)),
    Desc: optional(name),
  },
} satisfies Columns;
