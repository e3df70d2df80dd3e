import { type Columns, item, list, name, tuple, whole } from '../testing/checks';

export default {
  /** The places to which ships can be sent. The first digit of the number is the ship. */
  CfgHangUpConfig: {
    ID: whole(10001, 30003),
    Hours: whole(1, 12),
    /** How many certificates the ship needs. */
    Cost: whole(1),
    /** The least and the most gold that the ship can bring back. */
    Score: tuple([whole(1), whole(1)]),
    Boxes: whole(1),
    /** The possible contents of each chest: an item, how many, after how many seconds it expires, how it sparkles, how often it comes. */
    Award2: list(tuple([item, whole(1), whole(), whole(0, 3), whole(1)]), 8, 8),
  },
  /** The places at which players can get certificates. */
  CfgActivityJump: {
    ID: whole(1),
    /** 1: a room, by the number of its jump. 2: another activity. */
    TypeId: whole(1, 2),
    Desc: name,
    GoTarget: whole(1),
  },
} satisfies Columns;
