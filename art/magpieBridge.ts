import type { AnimationSource, Key } from '#engine/animation/SkeletonSource';
import { glow, oval, type Point, picture } from './draw';
import { spark } from './festive';
import { magpie, wing } from './magpie';
import { thousandth } from './rounding';
import type { Limb } from './skeletons/figure';
import { both, wave } from './skeletons/motion';

// A bridge of magpies that is as wide as a page: 820, centred on (0,0).

/** A point on the bridge. `part` runs from 0 on the left to 1 on the right. */
export const overBridge = (part: number): Point => [-400 + 800 * part, 62 - 460 * part * (1 - part)];
const slope = (part: number) => (Math.atan2(460 * (1 - 2 * part), 800) * 180) / Math.PI;

const front = 8;
/** The birds are drawn from right to left, so that each one's head covers the tail of the bird in front of it. */
const birds = Array.from({ length: 2 * front - 1 }, (_, i) => {
  const isBack = i < front - 1;
  const part = isBack ? 1 - (i + 1) / front : 1 - (i - front + 1.5) / front;
  return { name: `bird${i}`, part, isBack };
});

/** The path of stars that the birds carry. It is soft, so a small picture is enough. */
const way = picture(
  236,
  84,
  Array.from({ length: 31 }, (_, i) => {
    const [x, y] = overBridge(i / 30);
    const r = 12 + 7 * Math.sin((i / 30) * Math.PI);
    return oval(x / 4, y / 4, r, r, glow('#ffd8f030', '#ff9ad81c 50%', '#ff7ac800'));
  }).join(''),
  [118, 50],
);

const body = picture(200, 110, magpie, [110, 60]);
const raised = picture(90, 110, wing, [65, 85]);

export const bridge: Record<string, Limb> = {
  root: { at: [0, 0] },
  way: { on: 'root', at: [0, -4], scale: 4, picture: way, glow: true },
  ...Object.fromEntries(
    birds.flatMap(({ name, part, isBack }, i): [string, Limb][] => {
      const [x, y] = overBridge(part);
      const [scale, depth] = isBack ? [0.6, 1] : [0.74, 2];
      const first = i === 0;
      return [
        [name, { on: 'root', at: [x, y + (isBack ? -2 : 30)], angle: slope(part) * 0.8, scale }],
        [`${name}far`, { on: name, at: 0, ...(first ? { picture: raised } : { like: 'bird0far' }), depth }],
        [`${name}body`, { on: name, at: 0, ...(first ? { picture: body } : { like: 'bird0body' }), depth }],
        [`${name}near`, { on: name, at: 0, like: 'bird0far', depth }],
      ];
    }),
  ),
  ...Object.fromEntries(
    [0.1, 0.24, 0.37, 0.5, 0.62, 0.77, 0.9].map((part, i): [string, Limb] => [
      `star${i}`,
      { on: 'root', at: overBridge(part), ...(i ? { like: 'star0' } : { picture: spark }), glow: true, depth: 3 },
    ]),
  ),
};

/**
 * The birds flutter. If `passed` is given, they also hop one after the other, from the left at the first time to the right at the second.
 */
export function flutter(duration: number, passed?: readonly [number, number]): AnimationSource {
  const flaps = Math.round(duration * 1.7);
  const steps = Math.round(duration * 16);
  return {
    duration,
    bones: {
      ...Object.fromEntries(
        birds.flatMap(({ name, part }, i) => {
          const lag = (i * 0.37) % 1;
          const hop = (time: number) => {
            const age = passed ? (time - passed[0] - (passed[1] - passed[0]) * part) / 0.4 : 0;
            return age > 0 && age < 1 ? Math.sin(age * Math.PI) * 20 : 0;
          };
          const height = Array.from({ length: steps + 1 }, (_, k): Key => {
            const time = (duration * k) / steps;
            return [thousandth(time), thousandth(3 * Math.sin(2 * Math.PI * ((2 * k) / steps - lag)) + hop(time))];
          });
          return [
            [name, { y: height }],
            [
              `${name}near`,
              {
                scaleY: wave(duration, 0.62, { beats: flaps, lag, middle: 0.3 }),
                angle: wave(duration, 10, { beats: flaps, lag: lag + 0.2 }),
              },
            ],
            [
              `${name}far`,
              {
                scaleY: wave(duration, 0.62, { beats: flaps, lag: lag + 0.06, middle: 0.34 }),
                angle: wave(duration, 10, { beats: flaps, lag: lag + 0.2, middle: -16 }),
              },
            ],
          ];
        }),
      ),
      ...Object.fromEntries(
        [0, 1, 2, 3, 4, 5, 6].map((i) => [
          `star${i}`,
          both(wave(duration, 0.5, { beats: Math.round(duration), lag: i * 0.31, middle: 0.5 })),
        ]),
      ),
    },
  };
}
