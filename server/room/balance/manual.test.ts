import { expect, it } from 'vitest';
import { isAmong, isUsual } from '#rules/rooms';
import { beasts } from '#rules/spring';
import { table } from '../../tables';
import { guestsOf, visitorsOf } from './guests';
import { kinds, rooms } from './tables';

it('the players’ fish manual lists for each room exactly the fish that live there, with their worths', () => {
  for (const { Room, Fish } of table('CfgTuJian')) {
    const row = table('CfgStart').find(({ ID }) => ID === Room);
    const sea = rooms.find((one) => row && isAmong(one.rooms, row));
    const { small = [], middling = [], prize = [], game = [], boss = [] } = sea ?? {};
    const visitors = Object.values(visitorsOf(row ?? {}));
    const living = new Set([small, middling, prize, game, boss, row ? guestsOf(row) : [], ...visitors].flat());
    const worths = [...living].map((kind) => [kind, ...(kinds.get(kind)?.worth ?? [])]);
    const sorted = (all: readonly (readonly number[])[]) => [...all].sort((a, b) => (a[0] ?? 0) - (b[0] ?? 0));
    expect(sorted(Fish)).toEqual(sorted(worths));
  }
});

it('each beast of the spring festival is announced in all rooms to which it comes', () => {
  const rooms = table('CfgStart').filter((room) => isUsual(room) && room.Level > 1);
  const isAnnounced = (kind: number) =>
    rooms.every((room) => table('CfgBossComing').some((row) => row.kindId === kind && isAmong(row.rooms, room)));
  expect(beasts.filter(({ kind }) => !isAnnounced(kind))).toEqual([]);
});
