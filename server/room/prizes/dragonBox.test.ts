import { expect, it } from 'vitest';
import { seeded } from '../../../tools/seeded';
import { award } from '../../accounts/award';
import { table } from '../../tables';
import { openTable } from '../../testing/openTable';
import { Dice } from '../Dice';
import { openBox } from './dragonBox';

it('can hold all that its window promises, and never more than half of what the dragon was worth', () => {
  const { account } = openTable().sit();
  const dice = new Dice(seeded(1));
  const find = (score: number) => Array.from({ length: 500 }, () => openBox(account, score, Date.now(), dice));
  const promised = table('CfgConfig').find(({ Variable }) => Variable === 'LongShenBaoXiang')?.Value5?.length;
  expect(new Set(find(400_000_000).map(({ told }) => told.ID)).size).toBe(promised);
  expect(Math.max(...find(30_000_000).map(({ cost }) => cost))).toBe(10_000_000);
  // Wings that the player has for good aren't found again.
  award(account, [{ ID: 10328, Counts: 1 }]);
  const slots = new Set(find(400_000_000).map(({ told }) => told.ID));
  expect([slots.has(0), slots.has(6), slots.has(3)]).toEqual([false, false, true]);
});
