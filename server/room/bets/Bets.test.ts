/*
 * Runs betting rounds at a test table and compares the answers that players hear with the gold
 * they end up with. Every test gets its round from `openBets`, which opens it directly instead of
 * waiting until `advance` begins one, and then lets seconds pass to reach the closing of the bets
 * or the result.
 */
import { expect, test } from 'vitest';
import { duelBet, toadBet } from '#rules/room/bets';
import { payLeftDebts } from '../../accounts/Debt';
import { openTable } from '../../testing/openTable';
import { roundNow } from './rounds';

const rich = { Score: 1e9, VipLevel: 2, Cannon: 1000 };
const small = 200_000;

function openBets(kind: number, profile = {}) {
  const opened = openTable({ room: 104 });
  const guest = opened.sit({ ...rich, ...profile });
  const { table } = opened;
  const begin = () => table.bets.open(roundNow(kind, table.clock.now()));
  begin();
  const bet = (side: number, stake = 1) => {
    table.bets.bet(guest.seat, side, stake);
    // The outcome arrives as a number: 0 for a bet that was taken, 1 for too little gold, 2 for
    // closed, and 3 for more than the round's limit.
    return guest.hear('FiveColourBetReq').find(({ UserID }) => UserID === guest.account.id)?.ResCode;
  };
  return { ...opened, guest, bet, begin, gold: () => guest.account.profile.Score };
}

test.each([
  [toadBet, 60, [4.95, 4.95, 4.95, 4.95, 4.95]],
  [duelBet, 45, [2, 2, 15]],
])('pays players who were right in a round of kind %i once, as much as the cards promise', (kind, seconds, pays) => {
  const { guest, bet, pass, gold } = openBets(kind);
  expect(pays.map((_, side) => bet(side + 1))).toEqual(pays.map(() => 0));
  const staked = 1e9 - gold();
  pass(seconds);
  const [result, ...others] = guest.hear('FiveColourAwardResp');
  // One stake lies on each side, so exactly one of them wins. With the toad, 4.95 * 200,000 =
  // 990,000 come back for 1,000,000 staked.
  const won = (pays[(result?.ElementID ?? 0) - 1] ?? 0) * small;
  expect([staked, others, result?.BetAward, gold()]).toEqual([small * pays.length, [], won, 1e9 - staked + won]);
  pass(60);
  expect(gold()).toBe(1e9 - staked + won);
});

test('refuses stakes that are too late, too great or unknown, and players who may not bet', () => {
  const { bet, pass, gold } = openBets(duelBet);
  expect([bet(4), bet(1, 9), bet(1, 0)]).toEqual([2, 2, 2]);
  // Stake 4 is 20,000,000. Five of them make 100,000,000 on all sides together, and the sixth
  // would exceed the limit.
  expect([1, 2, 3, 1, 2, 3].map((side) => bet(side, 4))).toEqual([0, 0, 0, 0, 0, 3]);
  pass(41);
  expect([bet(1), gold()]).toEqual([2, 1e9 - 1e8]);
  expect(openBets(duelBet, { Score: small - 1 }).bet(1)).toBe(1);
  expect(openBets(duelBet, { VipLevel: 1 }).bet(1)).toBe(2);
});

test('gives the stakes back to players who leave in time, and to those who played when the server died', () => {
  const early = openBets(toadBet);
  early.bet(3);
  early.table.leave(early.guest.seat);
  early.pass(60);
  expect(early.gold()).toBe(1e9);

  const { guest, bet, gold } = openBets(toadBet);
  bet(1);
  bet(2, 2);
  const saved = structuredClone(guest.account);
  payLeftDebts(saved);
  // The second call must find no debt left, or the stakes would come back twice.
  payLeftDebts(saved);
  expect([gold(), saved.profile.Score]).toEqual([1e9 - 11 * small, 1e9]);
});

test('players who leave after the bets are closed are paid by the result that all other tables see', () => {
  const { guest, bet, pass, table, gold } = openBets(duelBet);
  for (const side of [1, 2]) bet(side);
  pass(41);
  table.leave(guest.seat);
  // Sides 1 and 2 pay double, so either of them brings back the 400,000 staked. If side 3 wins,
  // nothing comes back.
  expect([1e9 - 2 * small, 1e9]).toContain(gold());
});

test('the toad comes when the bets are closed, and players at other tables bet, too', () => {
  const { table, pass, sit } = openBets(toadBet);
  const { hear, seat } = sit(rich);
  const toads = () => table.sea.all().filter(({ swimmer }) => swimmer.kind.kind === 319).length;
  pass(29);
  expect([hear('FiveColourBetReq').length > 10, toads()]).toEqual([true, 0]);
  table.bets.tell(seat);
  const [{ Info = [] } = {}] = hear('FiveColourBetInfoResp');
  expect([Info.length, Info.some(({ BetTotal = 0 }) => BetTotal > 0)]).toEqual([5, true]);
  pass(3);
  expect(toads()).toBe(1);
  pass(25);
  // `ElementID` is 0 for a player who hasn't staked anything, whatever the result.
  expect([toads(), hear('FiveColourAwardResp')[0]]).toEqual([0, expect.objectContaining({ ElementID: 0, BetAward: 0 })]);
});
