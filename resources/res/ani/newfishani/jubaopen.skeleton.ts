import { picture } from '../../../../tools/art/draw';
import { coins, spark, sunburst } from '../../../../tools/art/festive';
import { cheeks, eye, front, greedy, handle, inside, laughing, smile } from '../../../../tools/art/skeletons/bowl';
import { cut } from '../../../../tools/art/skeletons/cut';
import { figure } from '../../../../tools/art/skeletons/figure';
import { ease, sharp, sized, together, wave } from '../../../../tools/art/skeletons/motion';
import { shower } from '../../../../tools/art/skeletons/shower';
import { heap } from '../../../../tools/art/treasure';

const fountain = { things: coins, from: [0, -70], wide: 170, aside: 380, depth: 12 } as const;
const spray = shower('coin', { ...fountain, count: 18, start: 0.24, end: 0.6, flight: 0.95, up: 250, down: 240, seed: 2 });
const flood = shower('piece', { ...fountain, count: 40, start: 0.9, end: 1.5, flight: 1, up: 420, down: 260, seed: 6 });

const bowl = figure({
  root: { at: [0, 0] },
  light: { on: 'root', at: [0, -60], scale: 2, picture: picture(300, 300, sunburst(150, 12)), depth: -1, glow: true, alpha: 0 },
  whole: { on: 'root', at: [0, 0] },
  inside: { on: 'whole', at: [0, 0], drawing: inside, depth: 1 },
  heap: { on: 'whole', at: [0, -46], picture: picture(300, 150, heap(122, 76, 12), [150, 124]), depth: 2 },
  handleLeft: { on: 'whole', at: [-150, -30], picture: cut(handle), depth: 3 },
  handleRight: { on: 'whole', at: [150, -30], like: 'handleLeft', depth: 3 },
  front: { on: 'whole', at: [0, 0], drawing: front + cheeks, depth: 4 },
  eyeLeft: { on: 'whole', at: [-42, 2], picture: cut(eye), depth: 5 },
  eyeRight: { on: 'whole', at: [42, 2], like: 'eyeLeft', depth: 5 },
  smile: { on: 'whole', at: [0, 36], picture: cut(smile), depth: 5 },
  glint: { on: 'whole', at: [-60, -112], picture: spark, depth: 15, glow: true },
  glint2: { on: 'whole', at: [70, -96], like: 'glint', depth: 15, glow: true },
  ...spray.limbs,
  ...flood.limbs,
});

/** It rocks on its feet, and the gold in it jumps. */
function rocks(duration: number, beats: number, strength = 1) {
  const twice = { beats: beats * 2 };
  return {
    duration,
    bones: {
      whole: { angle: wave(duration, 4 * strength, { beats }), y: wave(duration, 6 * strength, { ...twice, lag: 0.25 }) },
      heap: {
        y: wave(duration, 4 * strength, { ...twice, lag: 0.45, middle: 2 }),
        scaleX: wave(duration, 0.015 * strength, { ...twice, middle: 1 }),
      },
      handleLeft: { angle: wave(duration, 16 * strength, { beats, lag: 0.25 }) },
      handleRight: { angle: wave(duration, 16 * strength, { beats, lag: 0.25 }) },
      smile: { scaleY: wave(duration, 0.12, { ...twice, middle: 1 }) },
      glint: { scaleX: wave(duration, 0.6, { ...twice, middle: 0.6 }), scaleY: wave(duration, 0.6, { ...twice, middle: 0.6 }) },
      glint2: {
        scaleX: wave(duration, 0.6, { ...twice, lag: 0.5, middle: 0.6 }),
        scaleY: wave(duration, 0.6, { ...twice, lag: 0.5, middle: 0.6 }),
      },
    },
  };
}

const looks = (picture: string, from: number, to?: number) => {
  const keys: [number, string][] = [
    [0, 'eyeLeft'],
    [from, picture],
  ];
  if (to) keys.push([to, 'eyeLeft']);
  return { eyeLeft: { picture: keys }, eyeRight: { picture: keys } };
};

/** The treasure bowl, which can't keep its gold to itself. */
export default {
  ...bowl,
  pictures: { ...bowl.pictures, laughing: cut(laughing), greedy: cut(greedy) },
  animations: {
    '1': rocks(2.4, 1),
    // It ducks, hops and spits gold.
    '2': together(rocks(1.8, 1, 0.4), {
      bones: {
        whole: {
          y: ease(0, 0, 0.18, -20, 0.36, 66, 0.6, 0, 0.7, -12, 0.9, 0),
          scaleX: ease(0, 1, 0.18, 1.14, 0.36, 0.9, 0.6, 1, 0.7, 1.1, 0.9, 1),
          scaleY: ease(0, 1, 0.18, 0.8, 0.36, 1.14, 0.6, 1, 0.7, 0.88, 0.9, 1),
        },
        smile: sized(0, 1, 0.18, 0.7, 0.3, 1.5, 1.2, 1.3, 1.6, 1),
        handleLeft: { angle: ease(0, 0, 0.2, 20, 0.4, -70, 0.8, 30, 1.3, 0) },
        handleRight: { angle: ease(0, 0, 0.2, -20, 0.4, 70, 0.8, -30, 1.3, 0) },
        ...spray.bones,
      },
      slots: { ...looks('laughing', 0.2, 1.4), ...spray.slots },
    }),
    // It can hardly hold it any more.
    '4': together(rocks(1.2, 2, 1.3), {
      bones: {
        heap: { scaleY: wave(1.2, 0.07, { beats: 4, middle: 1.2 }), scaleX: wave(1.2, 0.03, { beats: 4, middle: 1.06 }) },
        light: { angle: sharp(0, 0, 1.2, 30), ...sized(0, 0.9) },
      },
      slots: { ...looks('greedy', 0), light: { alpha: wave(1.2, 0.12, { beats: 2, middle: 0.6 }) } },
    }),
    // It swells, shakes and gives everything away.
    '3': together(rocks(2.6, 2, 0.3), {
      bones: {
        whole: {
          x: sharp(0.2, 0, 0.26, 7, 0.32, -7, 0.38, 9, 0.44, -9, 0.5, 10, 0.56, -10, 0.62, 11, 0.68, -11, 0.74, 12, 0.8, 0),
          scaleX: ease(0, 1, 0.8, 1.2, 0.9, 0.86, 1.1, 1.06, 1.3, 1),
          scaleY: ease(0, 1, 0.5, 1.08, 0.8, 0.86, 0.9, 1.24, 1.1, 0.95, 1.3, 1),
          y: ease(0.6, 0, 0.8, -16, 0.95, 60, 1.2, 0),
        },
        heap: { scaleX: ease(0, 1, 0.8, 1.12, 1.6, 0.8), scaleY: ease(0, 1, 0.8, 1.4, 0.95, 1.5, 1.6, 0.1) },
        smile: sized(0, 1, 0.8, 0.6, 0.95, 1.6, 2.6, 1.3),
        light: { ...sized(0.8, 0.2, 1.1, 1.3, 2.6, 1), angle: ease(0.8, 0, 2.6, 90) },
        ...flood.bones,
      },
      slots: {
        ...looks('laughing', 0.9),
        light: { alpha: ease(0.8, 0, 0.95, 1, 1.8, 0.8, 2.6, 0) },
        ...flood.slots,
      },
    }),
  },
};
