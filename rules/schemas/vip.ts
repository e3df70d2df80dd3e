import { type Columns, name, offerItems, whole } from '../testing/checks';

export default {
  /** The VIP levels, beginning with 1. */
  CfgVipPower: {
    vipLevel: whole(1, 12),
    /** How much a player must have paid in total, in yuan. */
    Recharge: whole(1),
    Desc: name,
    NextVipDesc: name,
    prize: offerItems,
    Pao: whole(10001, 10012),
    taskTips: name,
    WeekTask: name,
    /** By how many percent the level raises the lucky money. */
    LuckyAdd: whole(0, 100),
  },
} satisfies Columns;
