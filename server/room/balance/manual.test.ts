/*
 * Checks that two of the client's tables, the fish manual and the boss announcements, agree with
 * the kinds that come to the rooms.
 */
import { expect, it } from 'vitest';
import { isAmong, isUsual } from '#rules/rooms';
import { beasts } from '#rules/spring';
import { table } from '../../tables';
import { fishOf } from './manual';

it('the players’ fish manual shows all fish of each room with their worths', () => {
  const pages = table('CfgTuJian');
  expect(pages, 'run "npm run fix"').toEqual(pages.map((page) => ({ ...page, Fish: fishOf(page) })));
});

it('each beast of the spring festival is announced in all rooms to which it comes', () => {
  const rooms = table('CfgStart').filter((room) => isUsual(room) && room.Level > 1);
  const isAnnounced = (kind: number) =>
    rooms.every((room) => table('CfgBossComing').some((row) => row.kindId === kind && isAmong(row.rooms, room)));
  // The kinds are filtered, not just counted, so that a failure names those that lack an
  // announcement.
  expect(beasts.filter(({ kind }) => !isAnnounced(kind))).toEqual([]);
});
