import { ErrorCodeType } from '#proto/ErrorCodeType';
import { ItemId } from '#rules/ItemId';
import { rewardStates } from '#rules/states';
import { dailyPay, type VipCardName } from '#rules/vipCards';
import { type Account, kept, type Someone } from '../../accounts/Account';
import { keptToday } from '../../accounts/keptToday';
import { addDays, daysBetween, midnight } from '../../days';
import { followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { give } from '../../give';
import type { Player } from '../../Player';
import { Refusal } from '../../Refusal';
import { raised } from '../artifacts/bonus';
import { tellSwitches } from '../client/switches';
import { sendMail } from '../mail/mails';
import { purchases } from '../shop/purchases';

const { claimable, claimed } = rewardStates;
const renewed = keptToday('cards', () => ({ today: false }));

/** The goods that bring cards, and for how many days these last. */
const sold: Readonly<Record<number, readonly [card: 'WeekCard' | 'GoldCard', days: number]>> = {
  7060: ['WeekCard', 7],
  7061: ['GoldCard', 30],
};
const DAY = 86_400;
const ending = ['WeekCard', 'GoldCard'] as const;
/** When each card ends. It is a midnight, in seconds on the server's clock. The day of the purchase counts as the first day. */
const ends = kept('cardEnds', () => ({ WeekCard: 0, GoldCard: 0 }));
/** The midnight up to which each card has paid. */
const settled = kept('cardsSettled', () => ({ WeekCard: 0, GoldCard: 0 }));

followDeeds((buyer, deed) => {
  const [card, days] = (deed.what === 'buy' && sold[deed.goods]) || [];
  if (!card || !days) return;
  const { account, clock } = buyer;
  mailMissed(buyer);
  const mine = ends(account);
  mine[card] = addDays(Math.max(mine[card] * 1000, clock.now()), days) / 1000;
  // If today's reward has been claimed, renewing the card doesn't bring it again.
  if (purchases(account)[card] !== claimed) purchases(account)[card] = claimable;
});

/** For how many seconds these goods bring automatic fire. Undefined if they are no card. */
export function firesFor(goods: number): number | undefined {
  const [, days] = sold[goods] ?? [];
  return days && days * DAY;
}

/** Mails what the cards would have paid on days on which the player didn't claim it, because players have bought a number of days. */
function mailMissed(who: Someone): void {
  const { account, clock } = who;
  const today = midnight(clock.now());
  const awards = ending.flatMap((card) => {
    const from = settled(account)[card] * 1000 || today;
    const days = daysBetween(from, Math.min(today, ends(account)[card] * 1000));
    settled(account)[card] = Math.max(from, today) / 1000;
    return days > 0 ? payOf(account, card).map(([item, count]) => [item, days * count] as const) : [];
  });
  if (awards.length > 0) sendMail(who, { title: 'mail_vip_cards', text: 'mail_vip_cards_text', awards });
}

/** Cards that pay their owner something every day. */
export default {
  cameToday(player) {
    const { account, clock } = player;
    const day = renewed(player);
    if (day.today) return;
    day.today = true;
    mailMissed(player);
    const cards = purchases(account);
    for (const card of ending) if (cards[card] && daysLeft(account, card, clock.now()) === 0) cards[card] = 0;
    for (const card of Object.keys(dailyPay) as VipCardName[]) if (cards[card] === claimed) cards[card] = claimable;
    tellSwitches(player);
  },
  messages: {
    MonthCard: (player) => claim(player, 'MonthCard'),
    WeekCard: (player) => claim(player, 'WeekCard'),
    GoldCard: (player) => claim(player, 'GoldCard'),
    GetWeekCardInfo: (player) => tellDays(player, 'GetWeekCardInfo', 'WeekCard'),
    GetGoldCardInfo: (player) => tellDays(player, 'GetGoldCardInfo', 'GoldCard'),
  },
} satisfies Feature;

function tellDays(player: Player, message: 'GetWeekCardInfo' | 'GetGoldCardInfo', card: 'WeekCard' | 'GoldCard'): void {
  player.send(message, { LeftDays: daysLeft(player.account, card, player.clock.now()) });
}

function daysLeft(account: Account, card: 'WeekCard' | 'GoldCard', now: number): number {
  return Math.max(0, daysBetween(now, ends(account)[card] * 1000));
}

function claim(player: Player, card: VipCardName): void {
  const cards = purchases(player.account);
  // The answer may have been lost with the connection, so that the client asks again.
  if (cards[card] === claimed) throw new Refusal(ErrorCodeType.MonthCard_Award_Got);
  if (cards[card] !== claimable) throw new Refusal(ErrorCodeType.Retry);
  cards[card] = claimed;
  if (card !== 'MonthCard') settled(player.account)[card] = addDays(player.clock.now(), 1) / 1000;
  player.send(card, { Award: give(player, payOf(player.account, card)).Info });
}

const payOf = (account: Account, card: VipCardName) =>
  dailyPay[card].map(([item, count]) => [item, item === ItemId.Gold ? raised(account, 'card', count) : count] as const);
