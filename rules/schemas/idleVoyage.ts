import { type Columns, item, list, name, tuple, whole } from '../testing/checks';

export default {
  /** Where ships can be sent: the first digit is the ship. */
  CfgHangUpConfig: {
    ID: whole(10001, 30003),
    Hours: whole(1, 12),
    /** Certificates of the ship's kind. */
    Cost: whole(1),
    /** The least and the most gold of a haul. */
    Score: tuple([whole(1), whole(1)]),
    Boxes: whole(1),
    /** What each of its chests may hold: an item, how many, for how many seconds, how it sparkles, and how often it comes. */
    Award2: list(tuple([item, whole(1), whole(), whole(0, 3), whole(1)]), 8, 8),
  },
  /** Where certificates come from. */
  CfgActivityJump: {
    ID: whole(1),
    /** 1: a room, by the number of its jump; 2: another activity. */
    TypeId: whole(1, 2),
    Desc: name,
    GoTarget: whole(1),
  },
} satisfies Columns;
