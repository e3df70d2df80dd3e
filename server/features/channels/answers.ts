import type { WebRequest } from '../../web/WebRequest';
import { takeOrder } from '../shop/orders';
import { codes, rowOf } from './visits';

/** By how many names channels know an order's number, its price, its goods and what they are called. */
const names = {
  number:
    'attach bill_no cp_order_id cp_trade_no cporderID cporder_sn cpOrderId cpOrderID ext extension extinfo extra_param extraParam order OrderID orderId order_id orderid trade_no',
  price: 'amount feeValue goodsAmount goodsPrice money Price price rmb total_fee',
  goods: 'GoodsID goodsID goodsId goods_id productID productId propid stroeid',
  title: 'desc displayName goodsName item productDesc productNAME productName product_name props_name shopname subject Title',
};

/** One channel understands only a number; another is given the order itself there. */
const codeOf = (path: string, number: string) => ({ '/home/Pay10061/order': 200, '/home/Pay10040/order': number })[path] ?? 'success';

/** Where channels order. One of them uses the game's own payment. */
export const orderPaths = [
  ...new Set(
    codes.flatMap((code) => {
      const { order, on = {} } = rowOf(code) ?? {};
      const all = [order, ...Object.values(on).map((row) => row.order)];
      return all.filter((path) => path && !path.includes('wxpay')) as string[];
    }),
  ),
];

/** Says all that any channel wants to hear of an order. */
export function answerOrder(request: WebRequest): object {
  const { number, page, price, query } = takeOrder(request);
  const values = { number, price: price.Pay / 10, goods: Number(query.stroeid), title: `Goods ${query.stroeid}` };
  const data = {
    ...Object.fromEntries(
      Object.entries(names).flatMap(([what, all]) => all.split(' ').map((name) => [name, values[what as keyof typeof names]])),
    ),
    url: page,
    sign: 'signed-by-the-pay-backend',
  };
  return { ...data, status: 1, msg: 'success', code: codeOf(request.path, number), data };
}
