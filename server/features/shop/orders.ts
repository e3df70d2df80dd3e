import type { Feature } from '../../Feature';
import type { WebHandler } from '../../web/WebRequest';
import { askToPay } from './payments';

/** The page where it is paid for, in the words of the service that was asked. */
type Answer = (page: string) => object;

const inChatApp: Answer = (page) => ({ data: { mweb_url: page } });
const inPurse: Answer = (page) => ({ data: page });

/** By the paths that take orders. */
const orders: Readonly<Record<string, Answer>> = {
  '/home/wxpay10010/wxpay': inChatApp,
  '/home/wxpay10000/wxpay': inChatApp,
  '/home/Pay30000/wxpay': inChatApp,
  '/home/Pay40000/wxpay': inChatApp,
  '/home/alipay10010/order': inPurse,
  '/home/Alipay10000/order': inPurse,
};

/** Pages that take an order and its payment. */
const pages = ['/webPay/aliWebpay.html', '/webPay/qrcodepay.html', '/webPay/pay.html'];

/** Here every way to pay leads to the same page. */
export default {
  web: {
    ...each(Object.keys(orders), ({ path, origin, query: { userid = '', stroeid = '' } }) =>
      orders[path]?.(`${origin}/pay?${new URLSearchParams({ user: userid, goods: stroeid })}`),
    ),
    ...each(pages, ({ query }, world) => askToPay({ user: query.userID, goods: query.storeId }, world)),
  },
} satisfies Feature;

function each(paths: readonly string[], answer: WebHandler): Record<`GET /${string}`, WebHandler> {
  return Object.fromEntries(paths.map((path) => [`GET ${path}`, answer]));
}
