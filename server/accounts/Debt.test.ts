/*
 * Each win is followed through its whole show, and at every step a copy of the account is treated
 * as if the server had died just then. A debt must be open exactly as long as the coins are
 * missing from the score: a gap would lose them, an overlap would pay them twice. The last test
 * repeats this with two servers and real logins.
 */
import { expect, it, test } from 'vitest';
import { SpecialGame } from '#rules/room/SpecialGame';
import { type Kind, kinds } from '../room/balance/tables';
import type { Seat } from '../room/seats/Seat';
import type { Table } from '../room/Table';
import { direct } from '../testing/call';
import { openTable } from '../testing/openTable';
import { leftBy, startTestServer } from '../testing/startTestServer';
import { Visitor } from '../testing/Visitor';
import type { Account } from './Account';
import { payLeftDebts } from './Debt';

const [begin, price, worth] = [10_000, 1000, 100];

const beat = (kind: number) => (table: Table, seat: Seat) => {
  const [fish] = table.sea.send(kinds.get(kind) as Kind, table.clock.now());
  if (fish) table.catches.settle('GameCrash', seat, fish, worth, price, []);
};
const win = (game: SpecialGame) => (table: Table, seat: Seat) => table.games.begin(seat, game, worth * price, price);

/** What the player has if the server dies now and is started again. */
function afterDeath(account: Account): number {
  // The debts in the copy are new objects, so `known` lacks them and they count as left behind.
  // The second payment must find nothing more.
  const saved = JSON.parse(JSON.stringify(account)) as Account;
  payLeftDebts(saved);
  payLeftDebts(saved);
  return saved.profile.Score;
}

test.each([
  ['the Rock Star', beat(1100), worth],
  ['the dragon', beat(1810), worth],
  ['a fish with boxes', beat(550), worth / 2],
  ['the koi', win(SpecialGame.Koi), worth],
  ['the puffer', win(SpecialGame.Puffer), worth],
  ['the laser', win(SpecialGame.Laser), worth],
  ['the rocket', win(SpecialGame.Rocket), worth],
  ['the fire rain', win(SpecialGame.FireRain), worth],
  ['the dragon king', win(SpecialGame.DragonKing), worth],
])('whenever the server dies, %s is paid once', (_, play, brings) => {
  const { table, pass, sit } = openTable();
  const { seat, account } = sit({ Score: begin, Cannon: price });
  play(table, seat);
  const seen = new Set<number>();
  for (let i = 0; i < 420; i++) {
    seen.add(afterDeath(account));
    pass(0.5);
  }
  // For a win of 100 times 1000, the only score ever seen is 110,000. The account itself must
  // reach it too, or a debt that is never paid would pass.
  expect([[...seen], account.profile.Score]).toEqual([[begin + brings * price], begin + brings * price]);
});

it('pays what a killed server still owed at the next login, but doesn’t pay twice for a show that is running', async () => {
  const first = await startTestServer({ director: true });
  await direct(first.port, 'account', { who: 'anna', profile: { Score: begin } });
  const anna = await Visitor.enter(first.port, 'anna');
  await anna.sit();
  await direct(first.port, 'game', { game: SpecialGame.Koi, worth });
  // Accounts are saved before anything is sent, so once this has arrived, the debt is in the file.
  await anna.next('SpecialGameRespX');
  const scoreAt = async (port: number) => {
    const visitor = await Visitor.connect(port);
    visitor.send('ReconnectLoginFastReq', { UniqueID: 'anna', MachineID: 'anna' });
    return (await visitor.next('ReconnectLoginFastReq')).Score;
  };
  const second = await startTestServer({ data: leftBy(first) });
  // The first server knows the debt as its own and leaves it open. The second pays the 1000 at the
  // first login and owes nothing at the next.
  expect([await scoreAt(first.port), await scoreAt(second.port), await scoreAt(second.port)]).toEqual([begin, 11_000, 11_000]);
});
