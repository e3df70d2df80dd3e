/*
 * Looks at both ends of every path in the roads table and lists those where a fish could still be
 * seen.
 */
import { expect, test } from 'vitest';
import { roads } from './tables';
import { screen, ways } from './ways';

/** The width of the widest screen, and half the length of a fish. */
const widest = 1625;
const body = 130;

test('every path begins and ends out of sight, even on the widest screen', () => {
  const place = { x: 0, y: 0, angle: 0 };
  const seen = Object.values(roads).flatMap(({ paths, legs = [] }) =>
    paths.flatMap((Path) =>
      [0, 1]
        .filter((age) => {
          // With a life of 1, the ages 0 and 1 are the path's two ends. Loops need their legs
          // after the first parameter.
          ways.swim({ Path, LifeTime: 1, Params: [0, ...legs] })?.at(age, place);
          const { x, y } = place;
          return x > -body && x < widest + body && y > -body && y < screen.height + body;
        })
        .map((age) => `${Path} at ${age}`),
    ),
  );
  expect(seen).toEqual([]);
});
