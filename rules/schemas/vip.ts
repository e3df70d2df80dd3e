import { type Columns, name, offerItems, whole } from '../testing/checks';

export default {
  /** A VIP level, from 1 on. */
  CfgVipPower: {
    vipLevel: whole(1, 12),
    /** What must have been paid in all, in yuan. */
    Recharge: whole(1),
    Desc: name,
    NextVipDesc: name,
    prize: offerItems,
    Pao: whole(10001, 10012),
    taskTips: name,
    WeekTask: name,
    /** Percent added to the lucky money. */
    LuckyAdd: whole(0, 100),
  },
} satisfies Columns;
