import type { Feature } from '../../Feature';
import { table } from '../../tables';
import type { WebHandler, WebRequest } from '../../web/WebRequest';
import { askToPay, orderNumber, payAtOnce } from './payments';
import { byPurse } from './purseApp';

interface Order {
  readonly number: string;
  /** The address of the page where it is paid. */
  readonly page: string;
  readonly price: { Pay: number; Mpay: string };
  readonly query: WebRequest['query'];
}

/** Returns what the payment service that was asked would answer. */
type Answer = (order: Order) => object;

const inChatApp: Answer = ({ page }) => ({ data: { mweb_url: page } });
const inPurse: Answer = ({ page }) => ({ data: `${page}&way=${byPurse}` });

/** The app of this channel takes the payment itself. */
const storeApp = '800001';

/** The answers by the paths of payment services. */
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

/** Pages that take an order and its payment at once. */
const pages = ['/webPay/qrcodepay.html', '/webPay/pay.html'];
const pursePage = '/webPay/aliWebpay.html';

/** Imitates the payment services of other companies. Here all of them lead to the same page. */
export default {
  web: {
    ...each(Object.keys(orders), (request) => orders[request.path]?.(takeOrder(request))),
    ...each([...pages, pursePage], ({ path, query }, world) =>
      askToPay({ user: query.userID, goods: query.storeId, way: path === pursePage ? byPurse : undefined }, world),
    ),
    'GET /home/alipay/pay': ({ query }, world) => payAtOnce(query.userid, query.stroeid, world),
  },
} satisfies Feature;

/** Creates an order that isn't paid yet. */
export function takeOrder({ origin, query }: WebRequest): Order {
  const number = orderNumber(query.userid, query.stroeid);
  const price = table('CfgQuickRecharge').find(({ ID }) => ID === Number(query.stroeid)) ?? { Pay: 0, Mpay: '' };
  return { number, page: `${origin}/pay?order=${number}`, price, query };
}

export function each(paths: readonly string[], answer: WebHandler): Record<`GET /${string}`, WebHandler> {
  return Object.fromEntries(paths.map((path) => [`GET ${path}`, answer]));
}
