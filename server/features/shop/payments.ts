import { randomUUID } from 'node:crypto';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { OfferFamily } from '#rules/OfferFamily';
import { type Account, kept, type Someone } from '../../accounts/Account';
import { languageOf } from '../../accounts/language';
import { pay } from '../../accounts/purse';
import type { Feature } from '../../Feature';
import { type Gift, insteadOfOwned } from '../../give';
import type { Player } from '../../Player';
import { Refusal } from '../../Refusal';
import { table } from '../../tables';
import { languages } from '../../texts';
import type { World } from '../../World';
import type { HtmlPage } from '../../web/HtmlPage';
import { HttpError } from '../../web/HttpError';
import type { WebRequest } from '../../web/WebRequest';
import { charge, doubtTold, tellUnheard } from './charge';
import { type Goods, goodsOf } from './goods';
import { isWithin, type Limit } from './limits';
import { type End, type Order, payPage } from './payPage';
import { byPurse, isRaised, raised } from './purseApp';
import './looks';
import './offers';

interface Known {
  readonly order: string;
  readonly goods: number;
  /** The items that its page has shown. */
  readonly items?: readonly Gift[] | undefined;
  readonly end?: End | undefined;
  /** Whether the same goods have been bought since then, by another order or with vouchers. */
  readonly isBehind?: true;
  /** When the order was noted, in milliseconds on the server's clock. */
  readonly at?: number;
}

/**
 * A player's orders, the latest first. An order brings what its page has shown. If a page is sent twice, it is paid once, and shows the
 * same result again.
 */
const known = kept('payments', () => ({ orders: [] as Known[] }));
/** For how many milliseconds a paid order is remembered, however many follow, because its page may be sent again. */
const paidLasts = 90 * 24 * 3600_000;
/** How many unpaid orders are remembered. Nothing is lost with older ones. */
const unpaidKept = 500;
/** The most characters that the number of an order may have. */
const LONGEST = 100;

/** Sells goods, for money that isn't real. What is free or paid with vouchers needs no payment page. */
export default {
  welcomed: tellUnheard,
  left: doubtTold,
  messages: {
    ChargeInLobbery(player, wish) {
      if (!buy(player, wish)) throw new Refusal(ErrorCodeType.Gift_Exchange_SMoney_NoEnough);
    },
    ChargeInGame(player, wish) {
      if (!buy(player, wish)) player.send('ChargeInGame', { ResCode: 'tooFewVouchers' });
    },
  },
  web: {
    'GET /pay': ({ query }, world) => askToPay(query, world),
    'POST /pay': ({ body }, world) => {
      const order = find(body, String(body.order ?? ''), world);
      if (body.result === 'hang') return payPage(order, 'hanging');
      return payPage(order, settle(world, order, body.result === 'pay'));
    },
  },
} satisfies Feature;

/** The page on which `user` pays for `goods`, or for an order whose number contains both. */
export function askToPay(fields: WebRequest['body'], world: World): HtmlPage {
  const order = find(fields, String(fields.order ?? randomUUID()), world);
  if (!order.end && order.goods) note(world, order);
  return payPage(order, order.end);
}

/** The number of a new order. It contains who buys what, and can be paid only once. */
export const orderNumber = (user: unknown, goods: unknown): string => `${Number(user)}-${Number(goods)}-${randomUUID()}`;

/** The numbers with which test payments are refused, by the limit that was reached. */
const refusals: Partial<Record<Limit['each'], number>> = { day: -1, month: -2 };
const [unknownOrder, notForSale] = [-3, -4];

/** Pays without a page. */
export function payAtOnce(user: unknown, goods: unknown, world: World): { status: number; msg?: number } {
  try {
    const order = find({ user, goods, way: byPurse }, randomUUID(), world);
    if (settle(world, order, true) === 'paid') return { status: 1 };
    return { status: 0, msg: (order.goods && refusals[order.goods.limit.each]) ?? notForSale };
  } catch (fault) {
    if (fault instanceof HttpError) return { status: 0, msg: unknownOrder };
    throw fault;
  }
}

/** Gives what is free, or takes vouchers for it. Returns false if the player has too few. The client then opens the payment page. */
function buy(player: Player, { GoodsID = 0 }: { GoodsID?: number }): boolean {
  const { account, world } = player;
  const goods = goodsOf(GoodsID, player);
  if (!goods) throw new Refusal(ErrorCodeType.Prop_No_Prop);
  if (!mayBuy(player, goods)) throw new Refusal(ErrorCodeType.Retry);
  const { Pay } = goods.price;
  // Vouchers can't be paid with vouchers.
  if (Pay > 0 && (goods.kind === OfferFamily.Vouchers || !pay(account, 'SMoney', Pay))) return false;
  sell(world, account, goods, Pay > 0);
  return true;
}

/**
 * Sells the goods, and marks all open orders for the same goods. Their pages may still show what only a first purchase brings, or the gold
 * of a piggy bank that is empty now.
 */
function sell(world: World, account: Account, goods: Goods, withVouchers = false): void {
  const mine = known(account);
  mine.orders = mine.orders.map((one) => (one.goods === goods.id && !one.end ? { ...one, isBehind: true } : one));
  charge(world, account, goods, withVouchers);
}

const mayBuy = (buyer: Someone, { id, limit, isClosed }: Goods) => !isClosed && isWithin(buyer, id, limit);

/** Ends an order and returns the result. An order that has ended before stays as it is. */
function settle(world: World, order: Order, isPaid: boolean): End {
  const { account, id, goods } = order;
  if (order.end) return order.end;
  const sold = isPaid && id !== '' && goods && mayBuy({ account, clock: world.clock }, goods) ? goods : undefined;
  const end = sold ? 'paid' : 'failed';
  note(world, order, end);
  if (sold) sell(world, account, sold);
  return end;
}

/** Finds out who buys what, and in which language. `goods` is undefined if they aren't sold today, or not as the page has shown them. */
function find(fields: WebRequest['body'], id: string, world: World): Order {
  if (id.length > LONGEST) throw new HttpError(400, 'the number of the order is too long');
  // The number of an order contains the player and the goods.
  const [, user = fields.user, number = fields.goods] = /^(\d+)-(\d+)-[\da-f]{8}-/.exec(id) ?? [];
  const account = world.accounts.find(Number(user));
  const wanted = Number(number);
  const usual = account && goodsOf(wanted, { account, clock: world.clock });
  const isKnown = usual || table('CfgQuickRecharge').some(({ ID }) => ID === wanted);
  if (!account || !isKnown) throw new HttpError(404, 'unknown player or goods');
  const mayRaise = usual !== undefined && isRaised(usual, world.clock);
  const way = mayRaise && fields.way === byPurse ? byPurse : undefined;
  const now = way && usual ? raised(usual) : usual;
  const order = known(account).orders.find(({ order, goods }) => order === id && goods === wanted);
  const goods = now && order ? asShown(now, order, account) : now;
  const language = languages.find((one) => one === fields.language) ?? languageOf(account);
  return { account, id, wanted, goods, language, end: order?.end, way, mayRaise };
}

/**
 * Returns the goods with the items that the order's page has shown. Undefined if they bring less now, because they have been bought since
 * then.
 */
function asShown(now: Goods, { items, end, isBehind }: Known, account: Account): Goods | undefined {
  // The player may have got one of the cannons in the meantime.
  const shown = end ? items : items?.map((item) => insteadOfOwned(account, item));
  if (!shown || (!end && isAllIn(now.items, shown))) return now;
  return isBehind ? undefined : { ...now, items: shown };
}

/** Whether the goods still contain at least what was shown. There may be more now, as in a piggy bank that fills. */
const isAllIn = (items: readonly Gift[], shown: readonly Gift[]) =>
  shown.every(([id, count, seconds]) =>
    items.some(([item, many, lasts]) => item === id && many >= count && (lasts ?? 0) === (seconds ?? 0)),
  );

function note(world: World, { account, id, wanted, goods }: Order, end?: End): void {
  const mine = known(account);
  const now = world.clock.now();
  const others = mine.orders.filter((one) => one.order !== id || one.goods !== wanted);
  const all = [{ order: id, goods: wanted, items: goods?.items, end }, ...others].map((one) => ({ at: now, ...one }));
  mine.orders = all.filter(({ end, at }, place) => (end === 'paid' ? at + paidLasts > now : place < unpaidKept));
  world.accounts.save(account);
}
