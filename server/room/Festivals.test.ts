import { expect, test } from 'vitest';
import type { ActivityName } from '../../src/data/activities';
import { calendarOf } from '../features/activities/calendar';
import { openTable } from '../testing/openTable';

test('a feast brings fish of its own, often but not one after the other, also to a sea that has long been alive', () => {
  const { table, pass, sit } = openTable({ room: 104 });
  const { hear } = sit();
  const comes = (kind: number, minutes: number) => {
    hear('FishOut');
    pass(minutes * 60);
    return hear('FishOut').filter(({ Info }) => Info?.KindID === kind).length;
  };
  const during = (name: ActivityName, kind: number) => {
    const before = comes(kind, 30);
    calendarOf(table.clock).order(name, 3600);
    return [before, comes(kind, 60)] as const;
  };
  for (const name of ['moon', 'love'] as const) calendarOf(table.clock).order(name, 0);
  pass(3600);
  const [no, mooncakes] = during('moon', 330);
  expect(no).toBe(0);
  expect(mooncakes).toBeGreaterThan(6);
  expect(mooncakes).toBeLessThan(20);
  const [none, totems] = during('love', 71);
  expect(none).toBe(0);
  expect(totems).toBeGreaterThan(6);
});
