import { expect, it } from 'vitest';
import { isAmong } from '#rules/rooms';
import { table } from '../../tables';
import { guestsOf, visitorsOf } from './guests';
import { kinds, rooms } from './tables';

it('lives up to the fish manual, which players see', () => {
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
