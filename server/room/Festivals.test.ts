/*
 * Checks what Festivals brings to a table while a festival is ordered on the calendar: the
 * season's beast, with its announcement, worth and level, and the fish that come as visitors. Each
 * test opens a table, orders festivals and lets time pass, then looks at what a player has heard
 * or at what swims in the sea.
 */
import { expect, test } from 'vitest';
import type { ActivityName } from '#rules/activities';
import { beastLevels } from '#rules/spring';
import { calendarOf } from '../calendar';
import { openTable } from '../testing/openTable';
import { kindNow } from './fish/swelling';
import { beastOf } from './YearBeast';

test.each([
  ['a cub', 104, 0, [false, true]],
  ['a mutant', 104, 20_000, [true, true]],
  ['a mutant in the second room of those below VIP 2', 106, 20_000, [true, true]],
  ['a mutant in their fourth room', 108, 20_000, [false, false]],
])('%s in room %i, after %i hits, is announced and comes: %j', (_beast, room, hits, expected) => {
  const { table, pass, sit } = openTable({ room });
  calendarOf(table.clock).order('qilin', 3600);
  for (let i = 0; i < hits; i++) beastOf(table.clock).hit(room);
  const { hear } = sit();
  // Only mutants are announced, so a cub gives false although it comes. It is read before time
  // passes, as the flag is also false while a beast is in the sea.
  const isAnnounced = hear('YearMonsterInfoResp').at(-1)?.IsOutYearMonster;
  // Just past the 600 seconds from one beast to the next.
  pass(605);
  // Other fish of the same family live in the fourth rooms.
  const kind = beastLevels[beastOf(table.clock).state.level - 1]?.kind;
  expect([isAnnounced, hear('FishOut').some(({ Info }) => Info?.KindID === kind)]).toEqual(expected);
});

test('a festival brings its own fish often, but not one after the other, also to a sea that has been there for long', () => {
  const { table, pass, sit } = openTable({ room: 104 });
  const { hear } = sit();
  const comes = (kind: number, minutes: number) => {
    // What was heard earlier is dropped, so that only fish of the coming minutes count.
    hear('FishOut');
    pass(minutes * 60);
    return hear('FishOut').filter(({ Info }) => Info?.KindID === kind).length;
  };
  const during = (name: ActivityName, kind: number) => {
    const before = comes(kind, 30);
    // It lasts just the 60 minutes that are counted next, so it is over when the next festival's
    // quiet half hour begins.
    calendarOf(table.clock).order(name, 3600);
    return [before, comes(kind, 60)] as const;
  };
  for (const name of ['moon', 'love'] as const) calendarOf(table.clock).order(name, 0);
  pass(3600);
  const [no, mooncakes] = during('moon', 330);
  expect(no).toBe(0);
  // From 7 to 19 in 60 minutes is one every three to nine minutes on average.
  expect(mooncakes).toBeGreaterThan(6);
  expect(mooncakes).toBeLessThan(20);
  const [none, totems] = during('love', 71);
  expect(none).toBe(0);
  expect(totems).toBeGreaterThan(6);
});

test('the spring festival’s beast pays what its level promises, and hits raise the level', () => {
  const { table, pass } = openTable({ room: 104 });
  calendarOf(table.clock).order('qilin', 3600);
  const comes = () => {
    pass(605);
    // The kind alone could also fit another fish of the family. The signed worth is what Festivals
    // gives its beast.
    const beast = table.sea.all().find(({ swimmer: { signed, kind } }) => signed && beastLevels.some((level) => level.kind === kind.kind));
    return beast && [beast.swimmer.kind.kind, ...kindNow(beast).worth];
  };
  const promised = () => {
    const { kind, multiple } = beastLevels[beastOf(table.clock).state.level - 1] ?? {};
    return [kind, multiple, multiple];
  };
  expect(comes()).toEqual(promised());
  const { level } = beastOf(table.clock).state;
  // A hit on the kind of any level counts, so the first level's will do, whatever swims now.
  for (let hits = 0; hits < 2000; hits++) table.festivals.hit(beastLevels[0]?.kind ?? 0);
  expect(comes()).toEqual(promised());
  expect(beastOf(table.clock).state.level).toBeGreaterThan(level + 1);
});
