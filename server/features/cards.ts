/*
 * Lets owners of cards claim a fixed award every day. On the first entry of a day, cards marked as
 * taken go back to waiting, and a claim turns them to taken again and pays. Both steps work on the
 * same purchases record of the account.
 */
import { ErrorCodeType } from '../../proto/ErrorCodeType';
import { keptToday } from '../accounts/keptToday';
import { purchases } from '../accounts/purchases';
import type { Feature } from '../Feature';
import { give } from '../give';
import type { Player } from '../Player';
import { Refusal } from '../Refusal';

/** What each card pays a day. */
const pay = {
  MonthCard: [
    [0, 100_000],
    [1, 20],
  ],
  WeekCard: [
    [0, 50_000],
    [1, 10],
  ],
  GoldCard: [
    [0, 200_000],
    [10001, 2],
  ],
} as const;
type Card = keyof typeof pay;

const [waits, taken] = [1, 2];
const renewed = keptToday('cards', () => ({ today: false }));

/** The cards that pay their owner every day. */
export default {
  entered({ account, clock }) {
    const day = renewed(account, clock.now());
    if (day.today) return;
    day.today = true;
    const cards = purchases(account);
    // Only taken cards change, so a card in any other state isn't opened by a new day.
    for (const card of Object.keys(pay) as Card[]) if (cards[card] === taken) cards[card] = waits;
  },
  messages: {
    MonthCard: (player) => claim(player, 'MonthCard'),
    WeekCard: (player) => claim(player, 'WeekCard'),
    GoldCard: (player) => claim(player, 'GoldCard'),
  },
} satisfies Feature;

function claim(player: Player, card: Card): void {
  const cards = purchases(player.account);
  // Refuses cards claimed today and those that were never set to waiting.
  if (cards[card] !== waits) throw new Refusal(ErrorCodeType.Retry);
  cards[card] = taken;
  player.send(card, { Award: give(player, pay[card]).Info });
}
