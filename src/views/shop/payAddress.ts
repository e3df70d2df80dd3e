import { Cfg_Ver } from '#cfg/Cfg_Ver';

/** The two ways to pay: with the chat app or with the purse app. */
export type PayWay = 'chat' | 'purse';

export interface Payer {
  readonly user: number;
  readonly channel: number;
  readonly goods: number;
  readonly isMobile: boolean;
  /** Whether the player uses the desktop client. */
  readonly isShell: boolean;
}

/** Where a payment begins: the address of a page to open, or of an order whose answer names that page. */
export interface Beginning {
  readonly address: string;
  readonly isOrder: boolean;
}

/** The channel that sends all its orders to its own addresses. */
const ownOrders = 10010;
/** On phones, the address of an order depends on the channel's group. These are the first channels of the third and of the fourth group. */
const [third, fourth] = [30_000, 40_000];

export function payAddress(way: PayWay, { user, channel, goods, isMobile, isShell }: Payer): Beginning {
  const order = (path: string) => ({ address: Cfg_Ver.URL_ORDER(path, { userid: user, channel, stroeid: goods }), isOrder: true });
  const page = (name: string, more = {}) => ({
    address: Cfg_Ver.URL_PAY_PAGE(name, { userID: user, chanel: channel, storeId: goods, ...more }),
    isOrder: false,
  });
  if (channel === ownOrders) return order(way === 'chat' ? '/home/wxpay10010/wxpay' : '/home/alipay10010/order');
  if (!isMobile) return way === 'purse' ? page('aliWebpay') : page('qrcodepay', { gameType: gameTypeOf(channel) });
  if (way === 'purse') return order('/home/Alipay10000/order');
  if (isShell) return page('pay');
  return order(channel >= fourth ? '/home/Pay40000/wxpay' : channel >= third ? '/home/Pay30000/wxpay' : '/home/wxpay10000/wxpay');
}

const gameTypeOf = (channel: number): 1 | 2 => (channel >= 40_000 || (channel >= 20_000 && channel < 30_000) ? 2 : 1);
