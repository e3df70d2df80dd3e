/*
 * Takes one table through a row of catches and checks when the announcements for the whole server
 * leave and what they say. `news.tell` is replaced, so the messages land in an array instead.
 */
import { expect, it } from 'vitest';
import { openTable } from '../testing/openTable';
import { kinds } from './balance/tables';
import type { Fish } from './fish/Fish';

it('great catches are announced to everybody after their own show, the greatest with a banner', () => {
  const { table, pass, sit } = openTable();
  const { seat } = sit({ NickName: 'Anna' });
  const told: unknown[] = [];
  table.news.tell = (message) => told.push(message);
  const shark = kinds.get(12);
  const win = (worth: number) => {
    const [fish] = shark ? table.sea.send(shark, table.clock.now()) : [];
    table.catches.settle('GameCrash', seat, fish as Fish, worth, 10, []);
  };
  win(99);
  win(150);
  // This comes within 30 seconds of the text for 150, so it is dropped and not put off: a minute
  // later there are still only two messages.
  win(160);
  pass(23);
  expect(told).toEqual([]);
  pass(2);
  expect(told).toMatchObject([{ MessageID: [310], Params: [{ Param: ['Anna', 'fish_12', '1,500'] }], SpreaderID: [-1] }]);
  // The rest between two texts doesn't hold back a banner, so this one is queued although only 25
  // seconds have passed.
  win(300);
  // Clients wait for the rest of the time before they show the banner.
  pass(7);
  expect(told).toHaveLength(1);
  pass(2);
  expect(told[1]).toEqual({ MsgType: 5, Params: [{ Param: ['Anna', '0', '12', '300', '3000', '1'] }] });
  pass(60);
  expect(told).toHaveLength(2);
  seat.account.profile.VipLevel = 7;
  win(150);
  pass(25);
  expect(told[2]).toMatchObject({ SubType: 1, MessageID: [311], Params: [{ Param: ['7', 'Anna', 'fish_12', '1,500'] }] });
});
