/*
 * Checks how the tables of a server open, run and close, and that a fault or a flood from one
 * player doesn't harm the others. Except for one test that needs a single table, they build a
 * small world with `open`, seat players through `tables` and then let time pass.
 */
import { expect, it, onTestFinished, vi } from 'vitest';
import { SpecialGame } from '#rules/room/SpecialGame';
import { seeded } from '../../tools/seeded';
import { type Account, newcomer } from '../accounts/Account';
import { Clock } from '../Clock';
import { followDeeds } from '../deeds';
import { limits } from '../limits';
import type { Player } from '../Player';
import { openTable } from '../testing/openTable';
import type { World } from '../World';
import { findRoom, type Room } from './rooms';
import { atTable, type Place, tablesOf } from './Tables';

function open() {
  vi.useFakeTimers({ toFake: ['setInterval'] });
  onTestFinished(() => void vi.useRealTimers());
  const lines: string[] = [];
  let now = 1e12;
  const pass = (seconds: number) => {
    // The clock and the timer move separately. The clock jumps by all the seconds at once, while
    // the timer runs for only 100 milliseconds, so a long stay costs just a few rounds of the
    // tables.
    now += seconds * 1000;
    vi.advanceTimersByTime(100);
  };
  const around = { clock: new Clock(() => now), random: seeded(1), log: (line: string) => lines.push(line), broadcast() {} };
  const world = around as Partial<World> as World;
  const tables = tablesOf(world);
  const sit = (id: number, room: number) => {
    const account: Account = { id, name: '', devices: [], created: 0, profile: { ...newcomer }, features: {} };
    tables.sit({ account, clock: world.clock, send() {} } as Partial<Player> as Player, findRoom(room) as Room);
    return { account, ...(tables.placeOf({ account }) as Place) };
  };
  return { world, tables, lines, sit, pass };
}

it('nobody can take all chairs of a room: if its tables are full, another one opens', () => {
  const { sit } = open();
  // With four chairs to a table, 82 players fill 20 tables and leave two for the 21st.
  const places = Array.from({ length: 82 }, (_, id) => sit(id + 1, 101));
  expect(new Set(places.map(({ table }) => table)).size).toBe(21);
  expect(places.at(-1)?.table.persons).toBe(2);
});

it('a table that fails is logged once, and the other tables go on', () => {
  const { lines, sit } = open();
  const [one, other] = [sit(1, 101), sit(2, 102)];
  vi.spyOn(one.table.sea, 'advance').mockImplementation(() => {
    throw new Error('a fault');
  });
  const lives = vi.spyOn(other.table.sea, 'advance');
  // Long enough for three rounds. The broken table may add only one line to the log in all of
  // them.
  vi.advanceTimersByTime(150);
  expect(lives).toHaveBeenCalledTimes(3);
  expect(lines).toEqual([expect.stringContaining('a fault')]);
});

it('a feature that fails when it is told of a stay at a table stops neither the server nor the player’s seat', () => {
  followDeeds((_who, { what }) => {
    if (what === 'stay') throw new Error('a fault');
  });
  const { tables, lines, sit, pass } = open();
  const { account, table } = sit(1, 101);
  pass(60);
  expect(lines).toEqual([expect.stringContaining('a fault')]);
  pass(30);
  // The fault may reach the caller here, but the chair must be free all the same.
  expect(() => tables.leave({ account })).toThrow('a fault');
  expect(table.persons).toBe(0);
});

it('if a newcomer can’t be shown the state of the table, the chair stays free', () => {
  const { table, sit } = openTable();
  // A fraction can't be sent, so `sit` fails when the seat is already in the table's map, and has
  // to take it out again.
  vi.spyOn(table.visits, 'secondsLeft').mockReturnValueOnce(1.5);
  expect(() => sit()).toThrow('needs a whole number');
  expect(table.persons).toBe(0);
});

it('when the server stops, players are paid what they have still to win', () => {
  const { tables, sit } = open();
  const { account, table, seat } = sit(1, 101);
  // The game owes 500 coins and isn't played to its end, so it is `stop` that must get them paid.
  table.games.begin(seat, SpecialGame.Koi, 500, 10);
  tables.stop();
  expect(account.profile.Score).toBe(newcomer.Score + 500);
});

it('a player who sends thousands of messages a second can’t flood the others at the table', () => {
  const { world, sit, pass } = open();
  const { account } = sit(1, 101);
  const hear = vi.fn();
  const flood = () => {
    hear.mockClear();
    // Each message gets a new handler, so the count can't be kept inside one. The clock stands
    // still meanwhile, and all 10,000 fall into one moment.
    for (let i = 0; i < 10_000; i++) atTable(hear)({ account, clock: world.clock, world } as Partial<Player> as Player, {});
    return hear.mock.calls.length;
  };
  // If the connection hung, everything that it has held back is heard.
  expect(flood()).toBe(limits.silence * limits.seatMessagesASecond);
  pass(1);
  // The first flood used up what had been saved, and one second brings back only one second's
  // share.
  expect(flood()).toBe(limits.seatMessagesASecond);
});
