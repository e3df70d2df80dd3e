import { type Columns, list, rowOf, text, tuple, whole } from '../testing/checks';

export default {
  /** What opens by itself at a moment. */
  CfgPopupWindow: {
    Id: whole(1),
    /** A `G.TopupQueneType`. */
    TriggerType: whole(1, 7),
    /** Lowest and highest cannon multiple of the players that it is for. */
    Times: tuple([whole(), whole()]),
    /** Of each group one opens: the first that may. With its number goes how often it may in a day, -1 for always. */
    TriggerValue: list(list(tuple([rowOf('CfgPopupUi'), whole(-1)]), 1), 1),
  },
  /** Where a pop-up leads. */
  CfgPopupUi: {
    Id: whole(1),
    GoType: whole(4, 4),
    GoTarget: whole(30019, 40025),
    /** For whoever edits the table; never shown. */
    TargetTitle: text,
  },
} satisfies Columns;
