import type { ShellRow } from '../ShellSDK';

/** The app doesn't take orders itself: players pay on a page. */
export const AiWanManager: ShellRow = { finishesOrders: true };

export const ChuanYinManager: ShellRow = {
  order: '/home/pay800003/order',
  pays: [
    'pay',
    'info',
    ({ stroeid, orderId, amount_usd, amount_rmb }) => ({ goodId: stroeid, orderId, usd_price: amount_usd, rmb_price: amount_rmb }),
  ],
};

/** The app itself tells the web backend what was paid for. */
export const FirebaseManager: ShellRow = {
  finishesOrders: true,
  pays: [
    'googlePay',
    'data',
    ({ product_id, bill_no, total_fee }, notified) => ({ chargeUrl: notified, goodId: product_id, orderId: bill_no, price: total_fee }),
  ],
};

/** Native apps around the game, by the platform codes that they give to the page. */
export const shells: Readonly<Partial<Record<number, ShellRow>>> = {
  800001: FirebaseManager,
  800003: ChuanYinManager,
  800004: AiWanManager,
};
