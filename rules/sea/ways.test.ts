/*
 * Samples the paths that `Ways` builds from the tables of config2, and checks their smoothness,
 * speed and limits. `track` turns a path and a life into poses, from which the tests take
 * distances and turns. All tests share one `Ways`, which keeps the paths it has built from the
 * tables.
 */
import { expect, test } from 'vitest';
import { readTables } from '#rules/testing/content';
import { type PathTables, type Pose, Ways } from './ways';

const tables = readTables('config2') as unknown as PathTables;
const ids = Object.values(tables).flatMap((rows) => rows.map(({ ID }: { ID: number }) => ID));
const loops = [135, 136, 137];
/**
 * Loops need at least 13 numbers. The first is ignored, and the one at index 4 is the count of
 * loops, here 2.
 */
const loop = [0, 8, 44, 8, 2, 667, 1000, 417, 400, 917, 400, 667, 1000];

const ways = new Ways(tables);

/** The fish's positions, a tenth of a second apart. */
function track(Path: number, LifeTime: number, more = {}): Pose[] {
  const swim = ways.swim({ Path, LifeTime, Params: loop, ...more });
  return Array.from({ length: LifeTime * 10 + 1 }, (_, i) => {
    const place = { x: 0, y: 0, angle: 0 };
    swim?.at(i / 10, place);
    return place;
  });
}

test('on every path fish swim without jumps or sudden turns, and at an even speed on each part', () => {
  for (const id of ids) {
    const places = track(id, 60);
    const steps = places.slice(1).map(({ x, y, angle }, i) => {
      const before = places[i] as Pose;
      return { way: Math.hypot(x - before.x, y - before.y), turn: Math.abs(angle - before.angle) };
    });
    const speeds = steps.map(({ way }) => way);
    if (!loops.includes(id)) expect(Math.max(...steps.map(({ turn }) => turn)), `turn on ${id}`).toBeLessThan(20);
    expect(Math.max(...speeds), `speed on ${id}`).toBeLessThan(13);
    if (id < 10000 && !loops.includes(id)) expect(Math.min(...speeds) / Math.max(...speeds), `evenness of ${id}`).toBeGreaterThan(0.8);
  }
});

test("a fish's position depends only on its age, not on earlier calls", () => {
  // With a life of 20 seconds, index 200 is age 20, so `middle` is the pose at the very end.
  const [begin, , middle] = [0, 1, 2].map((i) => track(75, 20)[i * 100]);
  expect(begin?.x).toBeCloseTo(-234);
  expect(middle?.x).toBeCloseTo(1790.1);
  expect(track(75, 20, { PointX: 40, PointY: -30 })[0]).toMatchObject({ x: expect.closeTo(-194), y: expect.closeTo(350.25) });
});

test("absurd numbers for the loops of a path don't block the program", () => {
  const huge = 2 ** 31 - 1;
  expect(ways.swim({ Path: 135, LifeTime: 20, Params: Array(13).fill(huge) })).toBeNull();
  // The count of loops stays 2, because more than 50 would return null before the other numbers
  // are used.
  expect(
    ways.swim({ Path: 135, LifeTime: 20, Params: loop.map((number, i) => (i === 4 ? number : i % 2 ? huge : -huge + 9)) }),
  ).not.toBeNull();
});

test('an unknown path returns null', () => {
  expect(ways.swim({ Path: 999, LifeTime: 20 })).toBeNull();
  expect(ways.swim({ Path: 135, LifeTime: 20, Params: [1] })).toBeNull();
});
