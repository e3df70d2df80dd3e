import { StepPaymentData } from '#data/StepPaymentData';
import { UserConfigData } from '#data/UserConfigData';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import { RedDotManager } from '../redPoints/RedDotManager';

/** Pages of the shop. */
export const ShopType = {
  gold: 1,
  diamonds: 2,
  daily: 3,
  weekly: 4,
  monthly: 5,
  cannon: 6,
} as const;

/** A group of packs that can each be bought once in a period. One of them is free. */
interface Period {
  readonly message: 'DailyRecharge' | 'WeeklyRechargeResp' | 'MonthRechargeResp';
  readonly free: number;
  /** The number of its red point in `RedDotManager`. */
  readonly dot: number;
  /** Returns when the next period begins. */
  readonly next: (now: Date) => Date;
}

const daysAfter = (date: Date, days: number) => new Date(date.getFullYear(), date.getMonth(), date.getDate() + days);

const periods: Readonly<Record<number, Period>> = {
  [ShopType.daily]: { message: 'DailyRecharge', free: 4007, dot: 100, next: (now) => daysAfter(now, 1) },
  // A week begins on Monday.
  [ShopType.weekly]: { message: 'WeeklyRechargeResp', free: 7094, dot: 101, next: (now) => daysAfter(now, 7 - ((now.getDay() + 6) % 7)) },
  [ShopType.monthly]: {
    message: 'MonthRechargeResp',
    free: 9024,
    dot: 102,
    next: (now) => new Date(now.getFullYear(), now.getMonth() + 1, 1),
  },
};

/** The kind of charge that changes nothing in the shop. */
const otherCharge = 1000;

/** Knows which of the shop's packs the player has bought, and whether a free one can be claimed. */
export class ShopManager {
  static readonly instance = new ShopManager();

  private readonly bought = new Map<number, readonly number[]>();
  private isFollowing = false;
  /** Whether a player is logged in. */
  private isRunning = false;

  /** Called after each login. */
  init(): void {
    this.clear();
    this.isRunning = true;
    if (!this.isFollowing) this.follow();
    this.ask();
  }

  /** Called by the login scene: the next player has bought other things. */
  clear(): void {
    this.isRunning = false;
    this.bought.clear();
  }

  /** Whether a pack of the period, or a step of the cannon's ladder, is sold out for this player. */
  isBought(type: number, goods: number): boolean {
    if (type === ShopType.cannon) return StepPaymentData.isPaid(goods);
    return this.bought.get(type)?.includes(goods) ?? false;
  }

  /** Whether the period's free pack can be claimed. */
  isFreeWaiting(type: number): boolean {
    const free = periods[type]?.free;
    return free !== undefined && !this.isBought(type, free);
  }

  /** When the packs of the period can be bought again, in seconds on the server's clock, or 0 if they never can. */
  comesAgain(type: number): number {
    const next = periods[type]?.next(GlobalTimer.dateAt());
    return next ? GlobalTimer.momentOf(next) / 1000 : 0;
  }

  private follow(): void {
    this.isFollowing = true;
    for (const [key, { message, dot }] of Object.entries(periods)) {
      const type = Number(key);
      observe(this, message, ({ ID }: { ID?: number[] }) => {
        this.bought.set(type, ID ?? []);
        if (this.isFreeWaiting(type)) RedDotManager.instance.openRedDot(dot);
        else RedDotManager.instance.closeRedDot(dot);
        LNotificationCenter.postNotification(NotifyKey.REFRESH_SHOP_GIFT_INFO, type);
      });
    }
    observe(this, 'ShopItemList', ({ FirstRecharge }) => UserConfigData.addFirstRecharges(FirstRecharge));
    LNotificationCenter.addObserver(this, NotifyKey.InterDayRefesh, this.ask);
    // A new day may have begun while the connection was lost.
    observe(this, 'ClientSocketReconnected', this.ask);
    LNotificationCenter.addObserver(this, NotifyKey.ON_CURRENCY_RECHARGE_SUCCESS, (kind: number) => {
      if (kind === otherCharge) return;
      LNotificationCenter.postNotification(NotifyKey.REFRESH_SHOP_VIP_INFO);
      this.ask();
      // The charge's message doesn't name the goods, so the list must be requested again.
      SocketMananger.send('ShopItemList');
      LNotificationCenter.postNotification(NotifyKey.REFRESH_SHOP_GIFT_INFO, ShopType.cannon);
    });
  }

  private ask(): void {
    if (!this.isRunning) return;
    for (const { message } of Object.values(periods)) SocketMananger.send(message);
  }
}
