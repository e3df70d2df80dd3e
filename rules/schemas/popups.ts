import { type Columns, list, rowOf, text, tuple, whole } from '../testing/checks';

export default {
  /** The pop-ups that open after an event. */
  CfgPopupWindow: {
    Id: whole(1),
    /** The event, a `G.TopupQueneType`. */
    TriggerType: whole(1, 7),
    /** The lowest and the highest cannon multiple of the players for whom the row is meant. */
    Times: tuple([whole(), whole()]),
    /** Groups of pop-ups. Of each group, the first one that may open does. The second number is its limit for a day, or -1 for none. */
    TriggerValue: list(list(tuple([rowOf('CfgPopupUi'), whole(-1)]), 1), 1),
  },
  /** The window that a pop-up opens. */
  CfgPopupUi: {
    Id: whole(1),
    GoType: whole(4, 4),
    GoTarget: whole(30019, 40025),
    /** A note for people who edit the table. It is never shown. */
    TargetTitle: text,
  },
} satisfies Columns;
