import { type Columns, itemCount, itemCounts, key, list, name, text, whole } from '../testing/checks';

export default {
  /** Sets of suits that can be exchanged, and their awards. */
  CfgCrabExchange: {
    id: whole(1),
    title: name,
    need_tools: list(itemCount, 1, 5),
    /** The awards that always come. */
    prize1: itemCounts,
    /** Awards that may come in addition. Below are their caption and their number. */
    prize2: itemCounts,
    prize2_desc1: key,
    prize2_desc2: text,
    /** Awards for players who have bought one of the room's packs today. */
    prize3: itemCounts,
  },
} satisfies Columns;
