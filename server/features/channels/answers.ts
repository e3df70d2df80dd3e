import type { WebRequest } from '../../web/WebRequest';
import { takeOrder } from '../shop/orders';
import { codes, rowOf } from './visits';

/** The names under which channels expect an order's number, its price, its goods and their title. Each channel has its own. */
const names = {
  number:
    'attach bill_no cp_order_id cp_trade_no cporderID cporder_sn cpOrderId cpOrderID ext extension extinfo extra_param extraParam order OrderID orderId order_id orderid trade_no',
  price: 'amount feeValue goodsAmount goodsPrice money Price price rmb total_fee',
  goods: 'GoodsID goodsID goodsId goods_id productID productId propid stroeid',
  title: 'desc displayName goodsName item productDesc productNAME productName product_name props_name shopname subject Title',
};

/** The `code` of the answer. Most channels expect "success", one a number, and another one the number of the order. */
const codeOf = (path: string, number: string) => ({ '/home/Pay10061/order': 200, '/home/Pay10040/order': number })[path] ?? 'success';

/** The paths under which channels take orders, except for the one channel that uses the game's own payment. */
export const orderPaths = [
  ...new Set(
    codes.flatMap((code) => {
      const { order, on = {} } = rowOf(code) ?? {};
      const all = [order, ...Object.values(on).map((row) => row.order)];
      return all.filter((path) => path && !path.includes('wxpay')) as string[];
    }),
  ),
];

/** Answers an order with all fields that any channel expects. */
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
