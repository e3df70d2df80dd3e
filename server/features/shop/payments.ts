import { randomUUID } from 'node:crypto';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { OfferFamily } from '#rules/OfferFamily';
import { purseBonus } from '#rules/shop/purseBonus';
import { type Account, kept, type Someone } from '../../accounts/Account';
import { languageOf } from '../../accounts/language';
import { pay } from '../../accounts/purse';
import type { Feature } from '../../Feature';
import { type Gift, insteadOfOwned, together } from '../../give';
import { itemName } from '../../itemName';
import type { Player } from '../../Player';
import { Refusal } from '../../Refusal';
import { table } from '../../tables';
import { languages, textOf } from '../../texts';
import type { World } from '../../World';
import { HtmlPage } from '../../web/HtmlPage';
import { HttpError } from '../../web/HttpError';
import type { WebRequest } from '../../web/WebRequest';
import { drawOf, luckySum, paidDraws } from '../luckyMoney/luckySums';
import { charge, tellUnheard } from './charge';
import { type Goods, goodsOf } from './goods';
import { isWithin, type Limit } from './limits';
import { priceIn } from './priceIn';
import { byPurse, isRaised, raised } from './purseApp';
import './looks';
import './offers';

/** The texts of the page, in the order of the game's `languages`. */
const words = {
  title: ['沙盒支付', '沙盒支付', 'Sandbox payment', 'Pembayaran uji'],
  note: [
    '这里不会扣真钱。请选择这次支付的结果。',
    '這裡不會扣真錢。請選擇這次支付的結果。',
    'No real money moves here. Choose how this payment ends.',
    'Tidak ada uang sungguhan di sini. Pilih hasil pembayaran ini.',
  ],
  pay: ['支付', '支付', 'Pay', 'Bayar'],
  fail: ['支付失败', '支付失敗', 'Let it fail', 'Gagalkan'],
  hang: ['一直等待', '一直等待', 'Let it hang', 'Biarkan menunggu'],
  paid: ['支付成功，请回到游戏。', '支付成功，請回到遊戲。', 'Paid. Go back to the game.', 'Lunas. Kembali ke permainan.'],
  failed: [
    '支付失败，没有扣款。请回到游戏。',
    '支付失敗，沒有扣款。請回到遊戲。',
    'The payment failed. Nothing was charged. Go back to the game.',
    'Pembayaran gagal. Tidak ada yang ditagih. Kembali ke permainan.',
  ],
  gone: [
    '该商品已下架，没有扣款。请回到游戏。',
    '該商品已下架，沒有扣款。請回到遊戲。',
    'This offer has ended. Nothing was charged. Go back to the game.',
    'Penawaran ini sudah berakhir. Tidak ada yang ditagih. Kembali ke permainan.',
  ],
  hanging: ['银行仍在处理……', '銀行仍在處理……', 'The bank is still thinking…', 'Bank masih memproses…'],
} as const;

type End = 'paid' | 'failed';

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
      if (body.result === 'hang') return page(order, 'hanging');
      return page(order, settle(world, order, body.result === 'pay'));
    },
  },
} satisfies Feature;

/** The page on which `user` pays for `goods`, or for an order whose number contains both. */
export function askToPay(fields: WebRequest['body'], world: World): HtmlPage {
  const order = find(fields, String(fields.order ?? randomUUID()), world);
  if (!order.end && order.goods) note(world, order);
  return page(order, order.end);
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
function find(fields: WebRequest['body'], id: string, world: World) {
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

type Order = ReturnType<typeof find>;

const style = `body { margin: 0 auto; max-width: 26em; padding: 2em 1.5em; font: 1.1em/1.6 system-ui, sans-serif; color: #dcecff; background: #0c2a58; text-align: center }
h1, a { color: #ffd25a } h1 { font-size: 1.5em } ul { list-style: none; padding: 1em; background: #143c78; border-radius: 1em } .price { font-size: 2em; color: #fff }
button { display: block; width: 100%; margin: .6em 0; padding: .7em; border: 0; border-radius: 1em; font: inherit; color: #fff; background: #2a5ca8; cursor: pointer }
button[value=pay] { background: #2fa84a; font-weight: bold }
@media (max-height: 480px) { body { padding: 0 1em; font-size: 1em; line-height: 1.4 } h1, p, ul { margin: .5em 0 } ul { padding: .5em } form { display: flex; gap: .6em } }`;

/** The payment page. Without an end, it asks how the payment ends. */
function page({ account, id, wanted, goods, language, way, mayRaise }: Order, end?: End | 'hanging'): HtmlPage {
  const say = (key: keyof typeof words) => words[key][languages.indexOf(language)];
  const sheet = (content: string) =>
    new HtmlPage(
      `<!doctype html><html lang="${language.replace('_', '-')}"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><link rel="icon" href="data:,"><title>${say('title')}</title><style>${style}</style>
<h1>${say('title')}</h1>${content}</html>`,
    );
  if (!goods) return sheet(`<p>${say(end === 'paid' ? end : 'gone')}</p>`);
  const fields = { user: `${account.id}`, goods: `${wanted}`, language, order: id, ...(way && { way }) };
  const hidden = Object.entries(fields).map(([name, value]) => `<input type="hidden" name="${name}" value="${escaped(value)}">`);
  const button = (result: 'pay' | 'fail' | 'hang') => `<button name="result" value="${result}">${say(result)}</button>`;
  const choices = end === 'hanging' ? button('pay') + button('fail') : button('pay') + button('fail') + button('hang');
  const purse = escaped(`/pay?${new URLSearchParams({ ...fields, way: byPurse })}`);
  const offer = mayRaise && !way && !end ? `<p><a href="${purse}">${textOf('pay_alipay', language)}: +${purseBonus}%</a></p>` : '';
  const form = `<form method="post" action="/pay">${hidden.join('')}${choices}</form>`;
  const draw = drawOf(paidDraws[goods.id] ?? 0);
  // It isn't known yet what a draw brings, so the page shows the range.
  const counts = draw ? [Math.min(...draw.Content), Math.max(...draw.Content)].map((by) => luckySum(account, draw.ID, by)) : null;
  const items = together(goods.items).map(([item, count, seconds = 0]) => {
    const many = (counts ?? [count]).map((one) => one.toLocaleString('en')).join(' – ');
    const days = seconds > 0 ? ` (${textOf('common_22', language).replace('{a}', `${seconds / 86_400}`)})` : '';
    // Rights at a table have no number.
    return `<li>${escaped(textOf(itemName(item), language))}${count === 0 ? '' : ` × ${many}`}${days}</li>`;
  });
  return sheet(`<p>${escaped(textOf(goods.name, language))}</p><ul>${items.join('')}</ul><p class="price">${priceIn(goods.price, language)}</p>
<p>${say(end ?? 'note')}</p>${offer}${end === 'paid' || end === 'failed' ? '' : form}`);
}

const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);
