import { AppConfig } from '#cfg/AppConfig';
import type { ResponseOf } from '#proto/messages';
import { PlayerRecord } from './PlayerRecord';
import { UserConfigData } from './UserConfigData';

export type Gift = ResponseOf<'GiftInfo'>['Info'][number];
export type GiftStock = ResponseOf<'GiftUserStockInfo'>;

/** The pages of the gift shop: gifts for coupons, real goods, and gifts for pearls. */
export const GiftPage = { hot: 1, goods: 2, pearls: 3 } as const;

/** Below this VIP level, the switch `ShowGiftStock` applies: gifts are always in stock (1), or players aren't told the stock (2). */
const newcomers = 2;
const [alwaysThere, untold] = [1, 2];
/** The number of a gift that only newcomers can get. */
const starter = 5;
const endless = -1;

const stockRule = () => (PlayerRecord.VipLevel() < newcomers ? UserConfigData.findCfg<number>('ShowGiftStock') : 0);

/** The gifts on a page, in their order. Expensive goods are shown only to players who, by the channel's settings, can afford them. */
export function giftsOn(page: number, gifts: readonly Gift[]): Gift[] {
  const hidden = UserConfigData.findCfg('PropGiftShow');
  return gifts
    .filter(({ ID = 0, Show, PageType }) => PageType === page && Show && !hidden.includes(ID))
    .filter((gift) => page !== GiftPage.goods || mayBeOffered(gift))
    .sort((a, b) => (a.Order ?? 0) - (b.Order ?? 0));
}

function mayBeOffered({ ID, Lottery = 0 }: Gift): boolean {
  const vip = PlayerRecord.VipLevel();
  if (ID === starter && vip >= UserConfigData.findCfg('gift30')) return false;
  const channels = UserConfigData.getControllerList<number[]>('showgift');
  const own = channels.find(([channel]) => channel === AppConfig.release.APP_CHANEL);
  const [, leastVip = 0, forAll = Number.POSITIVE_INFINITY, leastCannon = 0] = own ?? UserConfigData.getControllerList<number>('showgift0');
  return Lottery <= forAll || (vip >= leastVip && PlayerRecord.Cannon() >= leastCannon);
}

/** Whether a page shows how many gifts are left. */
export const isStockTold = (): boolean => stockRule() !== untold;

/** Whether the player can get a gift for coupons now: the stock, their own limit and their channel's limit must allow it. */
export function waresIsExchange({ ID, Lottery: price = 0 }: Gift, stock: GiftStock | null): boolean {
  if (!stock) return false;
  if (stockRule() === alwaysThere) return true;
  const { BlackType = 0, BlackQuota, ExchangeValue, LimitExchange = 0, SpreaderValueLimit = 0, SpreaderValue = 0, StckData } = stock;
  const [spent = 0, barred = 0] = ExchangeValue;
  const quota = BlackType > 0 ? BlackQuota[BlackType - 1] : undefined;
  if (quota !== undefined && spent + price > quota) return false;
  const { StockSys = 0, StockUsed = 0 } = StckData.find((one) => one.ID === ID) ?? { StockSys: endless };
  if (StockSys !== endless && StockUsed >= StockSys) return false;
  return barred === 0 && price <= SpreaderValueLimit - SpreaderValue && price <= LimitExchange - Math.max(0, spent);
}
