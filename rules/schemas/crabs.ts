import { type Columns, itemCount, itemCounts, key, list, name, text, whole } from '../testing/checks';

export default {
  /** Sets of suits, and what they bring. */
  CfgCrabExchange: {
    id: whole(1),
    title: name,
    need_tools: list(itemCount, 1, 5),
    /** Always. */
    prize1: itemCounts,
    /** With luck; its caption, and how many there are of it. */
    prize2: itemCounts,
    prize2_desc1: key,
    prize2_desc2: text,
    /** For who has bought one of the room's packs today. */
    prize3: itemCounts,
  },
} satisfies Columns;
