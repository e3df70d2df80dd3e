import { type Columns, path, rowOf, tuple, whole } from '../testing/checks';

export default {
  /** Gold for players who can't pay a shot any more, by room and multiple. The first row that fits is offered. */
  cfgloseout: {
    id: whole(1),
    /** Clients that it is offered to: 0 and 1 are this one. */
    OS: whole(0, 2),
    gamename: path(/^(by|cpl|match|temple)$/),
    level: whole(1, 4),
    cannonrange: tuple([whole(1), whole(1)]),
    payID: rowOf('CfgQuickRecharge'),
    /** In tenths of a yuan. */
    price: whole(1),
    score: whole(1),
  },
} satisfies Columns;
