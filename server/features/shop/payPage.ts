/*
 * Builds the HTML of the payment page for one order. Goods that aren't sold now get a single
 * message; others are shown with their contents, price and, until the payment has ended, a form.
 * The form sends the whole order back in hidden fields, so the page needs no script and nothing
 * has to be remembered here between two requests.
 */
import { purseBonus } from '#rules/shop/purseBonus';
import type { Account } from '../../accounts/Account';
import { together } from '../../give';
import { itemName } from '../../itemName';
import { type Language, languages, textOf } from '../../texts';
import { HtmlPage } from '../../web/HtmlPage';
import { drawOf, luckySum, paidDraws } from '../luckyMoney/luckySums';
import type { Goods } from './goods';
import { priceIn } from './priceIn';
import { byPurse } from './purseApp';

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

/**
 * The selector `button[value=pay]` relies on the value that `payPage` gives that button. On low
 * screens the buttons stand side by side to save height.
 */
const style = `body { margin: 0 auto; max-width: 26em; padding: 2em 1.5em; font: 1.1em/1.6 system-ui, sans-serif; color: #dcecff; background: #0c2a58; text-align: center }
h1, a { color: #ffd25a } h1 { font-size: 1.5em } ul { list-style: none; padding: 1em; background: #143c78; border-radius: 1em } .price { font-size: 2em; color: #fff }
button { display: block; width: 100%; margin: .6em 0; padding: .7em; border: 0; border-radius: 1em; font: inherit; color: #fff; background: #2a5ca8; cursor: pointer }
button[value=pay] { background: #2fa84a; font-weight: bold }
@media (max-height: 480px) { body { padding: 0 1em; font-size: 1em; line-height: 1.4 } h1, p, ul { margin: .5em 0 } ul { padding: .5em } form { display: flex; gap: .6em } }`;

/** How an order has ended. */
export type End = 'paid' | 'failed';

export interface Order {
  readonly account: Account;
  readonly id: string;
  /** The number of the goods, also if they aren't sold now. */
  readonly wanted: number;
  /**
   * Undefined if they aren't sold now. The page then shows neither items nor a form.
   */
  readonly goods: Goods | undefined;
  readonly language: Language;
  /**
   * `payPage` doesn't read this. The end to be shown is its second argument.
   */
  readonly end: End | undefined;
  /** `byPurse` if the player pays with the purse app, and whether that brings more. */
  readonly way: string | undefined;
  readonly mayRaise: boolean;
}

/** The payment page. Without an end, it asks how the payment ends. */
export function payPage({ account, id, wanted, goods, language, way, mayRaise }: Order, end?: End | 'hanging'): HtmlPage {
  // Each list in `words` must have its texts in the order of `languages`, because only the
  // position links them.
  const say = (key: keyof typeof words) => words[key][languages.indexOf(language)];
  // The content is inserted as it is, so whatever builds it has to escape its texts first.
  const sheet = (content: string) =>
    new HtmlPage(
      `<!doctype html><html lang="${language.replace('_', '-')}"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><link rel="icon" href="data:,"><title>${say('title')}</title><style>${style}</style>
<h1>${say('title')}</h1>${content}</html>`,
    );
  // Goods can leave the shop through the very purchase that is reported here, so a paid order
  // still says that it was paid. Every other end gets the text that nothing was charged.
  if (!goods) return sheet(`<p>${say(end === 'paid' ? end : 'gone')}</p>`);
  const fields = { user: `${account.id}`, goods: `${wanted}`, language, order: id, ...(way && { way }) };
  const hidden = Object.entries(fields).map(([name, value]) => `<input type="hidden" name="${name}" value="${escaped(value)}">`);
  const button = (result: 'pay' | 'fail' | 'hang') => `<button name="result" value="${result}">${say(result)}</button>`;
  // A payment that already hangs can only succeed or fail, so the third button is left out.
  const choices = end === 'hanging' ? button('pay') + button('fail') : button('pay') + button('fail') + button('hang');
  // The `way` given last replaces one in `fields`. The address is escaped because `&` joins its
  // parameters inside an attribute.
  const purse = escaped(`/pay?${new URLSearchParams({ ...fields, way: byPurse })}`);
  // Following the link sets `way`, so the offer is gone from the page it leads to.
  const offer = mayRaise && !way && !end ? `<p><a href="${purse}">${textOf('pay_alipay', language)}: +${purseBonus}%</a></p>` : '';
  const form = `<form method="post" action="/pay">${hidden.join('')}${choices}</form>`;
  const draw = drawOf(paidDraws[goods.id] ?? 0);
  // It isn't known yet what a draw brings, so the page shows the range.
  const counts = draw ? [Math.min(...draw.Content), Math.max(...draw.Content)].map((by) => luckySum(account, draw.ID, by)) : null;
  // Items without seconds are for good and get no note. With 604,800 seconds, the text is filled
  // with 604,800 / 86,400 = 7 days.
  const items = together(goods.items).map(([item, count, seconds = 0]) => {
    // A draw replaces the count of every item in the list by its range. Thousands are grouped the
    // English way in all languages, such as 3,200,000.
    const many = (counts ?? [count]).map((one) => one.toLocaleString('en')).join(' – ');
    const days = seconds > 0 ? ` (${textOf('common_22', language).replace('{a}', `${seconds / 86_400}`)})` : '';
    // Rights at a table have no number.
    return `<li>${escaped(textOf(itemName(item), language))}${count === 0 ? '' : ` × ${many}`}${days}</li>`;
  });
  // An order that was paid or has failed gets no form, so it can't be sent again from this page.
  return sheet(`<p>${escaped(textOf(goods.name, language))}</p><ul>${items.join('')}</ul><p class="price">${priceIn(goods.price, language)}</p>
<p>${say(end ?? 'note')}</p>${offer}${end === 'paid' || end === 'failed' ? '' : form}`);
}

/**
 * Replaces all signs in one pass, so the `&` of a new entity isn't escaped again: `<` becomes
 * `&#60;`. Single quotes stay as they are, so attributes must use double quotes.
 */
const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);
