import type { Feature } from '../../Feature';
import { table } from '../../tables';
import type { WebHandler, WebRequest } from '../../web/WebRequest';
import { askToPay, orderNumber, payAtOnce } from './payments';
import { byPurse } from './purseApp';

interface Order {
  readonly number: string;
  /** Where it is paid for. */
  readonly page: string;
  readonly price: { Pay: number; Mpay: string };
  readonly query: WebRequest['query'];
}

/** What the service answers that was asked, in its own words. */
type Answer = (order: Order) => object;

const inChatApp: Answer = ({ page }) => ({ data: { mweb_url: page } });
const inPurse: Answer = ({ page }) => ({ data: `${page}&way=${byPurse}` });

/** Its app pays by itself. */
const storeApp = '800001';

/** By the paths that take orders. */
const orders: Readonly<Record<string, Answer>> = {
  '/home/wxpay10010/wxpay': inChatApp,
  '/home/wxpay10000/wxpay': ({ page, number, price, query }) => ({
    data: { mweb_url: page, order: number, goods_id: query.stroeid, goods_name: query.stroeid, amount: price.Pay / 10 },
  }),
  '/home/Pay30000/wxpay': inChatApp,
  '/home/Pay40000/wxpay': inChatApp,
  '/home/alipay10010/order': inPurse,
  '/home/Alipay10000/order': inPurse,
  '/index.php/home/pay800004/order': ({ page }) => ({ msg: 'success', url: page }),
  '/index.php/home/pay818/order': ({ page, number, price, query }) =>
    query.channel === storeApp ? { data: { product_id: query.stroeid, bill_no: number, total_fee: price.Mpay } } : { data: page },
  '/home/pay800003/order': ({ number, price, query }) => ({
    info: { stroeid: Number(query.stroeid), orderId: number, amount_usd: price.Mpay, amount_rmb: price.Pay / 10 },
  }),
};

/** Pages that take an order and its payment. */
const pages = ['/webPay/qrcodepay.html', '/webPay/pay.html'];
const pursePage = '/webPay/aliWebpay.html';

/** Here every way to pay leads to the same page. */
export default {
  web: {
    ...each(Object.keys(orders), (request) => orders[request.path]?.(takeOrder(request))),
    ...each([...pages, pursePage], ({ path, query }, world) =>
      askToPay({ user: query.userID, goods: query.storeId, way: path === pursePage ? byPurse : undefined }, world),
    ),
    'GET /home/alipay/pay': ({ query }, world) => payAtOnce(query.userid, query.stroeid, world),
  },
} satisfies Feature;

/** Nothing is paid for yet. */
export function takeOrder({ origin, query }: WebRequest): Order {
  const number = orderNumber(query.userid, query.stroeid);
  const price = table('CfgQuickRecharge').find(({ ID }) => ID === Number(query.stroeid)) ?? { Pay: 0, Mpay: '' };
  return { number, page: `${origin}/pay?order=${number}`, price, query };
}

export function each(paths: readonly string[], answer: WebHandler): Record<`GET /${string}`, WebHandler> {
  return Object.fromEntries(paths.map((path) => [`GET ${path}`, answer]));
}
