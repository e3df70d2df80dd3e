/*
 * Builds a swimming narwhal with an ice tail, crystals on its back and a shining horn. The trunk
 * bends along the spine points, and the other drawings hang at joints as parts. The horn's light,
 * the star at its tip and the glitter stream are separate parts, so that the entry and `run`
 * movements can change them independently of the horn.
 */
import { blend, clipped, dots, down, glow, line, oval, polygon, shape, slant, smooth } from '#art/draw';
import { crystal } from '#art/skeletons/crystals';
import { cut } from '#art/skeletons/cut';
import { eyes } from '#art/skeletons/faces';
import { ease, sized, together, wave } from '#art/skeletons/motion';
import { moulded } from '#art/skeletons/moulded';
import { sparkle } from '#art/skeletons/sparkle';
import { stream } from '#art/skeletons/stream';
import { swimmer } from '#art/skeletons/swimmer';
import { trunk } from '#art/skeletons/trunk';

const ink = '#2a2168';
const width = 3.5;
const skin = slant('#ffffff', '#cdd8ff 40%', '#8089dc');
const piece = moulded({ ink, width, rim: '#ffd0f0a0' });
const pink = ['#ffd8fa', '#ff7ae0', '#b030c0'] as const;
const blue = ['#e0ffff', '#5fe0ff', '#2a86e0'] as const;

const body = trunk({
  outline:
    '150,8 146,-26 122,-54 80,-68 30,-66 -20,-52 -62,-36 -94,-27 -112,-26 -112,-12 -112,-12 -94,-2 -62,26 -18,54 32,70 84,72 124,58 146,34',
  paint: skin,
  ink,
  dusk: '#8a5ad0',
  width,
  belly: '160,18 120,26 76,30 20,28 -40,14 -120,-14',
  bellyPaint: down('#fffafd', '#ffdcf0'),
  marks:
    dots('40,-48 10,-38 -24,-36 -54,-22 -10,-16 -84,-22 60,-28', '#7f88d890', 12) +
    dots('26,-18 -36,-10 -66,-30 -2,-50 80,-50', '#7f88d870', 6),
  gloss: '130,-36 84,-58 32,-56 -30,-40 32,-44 84,-46',
  rim: '#ffc0e8',
});

/** The narwhal's tail is made of pieces of ice, each with a light and a dark side. */
const shard = (tip: string, light: string, dark: string, [bright, , deep]: typeof pink | typeof blue) => {
  // The whole shape is filled with the dark colour first, then the bright half is laid over it up
  // to the ridge from -124, -18 to the tip. The middle colour of the triple is skipped.
  const whole = polygon(`-106,-26 ${light} ${tip} ${dark} -106,-12`);
  return (
    line(whole, ink, width * 2) +
    shape(whole, deep) +
    shape(polygon(`-106,-26 ${light} ${tip} -124,-18`), bright) +
    line(polygon(`-124,-18 ${tip}`), '#ffffffd0', 2.6)
  );
};
const fluke =
  shard('-212,-18', '-168,-34', '-166,-4', pink) +
  shard('-206,-98', '-148,-84', '-168,-42', blue) +
  shard('-214,54', '-170,4', '-150,40', blue);

const horn = polygon('104,-58 250,-132 126,-32');
/**
 * Seven bands whose starts shift 18 right and 9 up each time: the first begins at 108, -70 and the
 * last at 216, -124. They overshoot the horn, so they must be drawn clipped to it.
 */
const twist = [0, 1, 2, 3, 4, 5, 6]
  .map((i) => `M${108 + i * 18} ${-70 - i * 9}Q${128 + i * 18} ${-62 - i * 9} ${134 + i * 18} ${-34 - i * 11}`)
  .join('');
/**
 * Centred on 0, 0 so that one function serves the glitter at 13 and 9 and the flare at 44.
 */
const star = (r: number) => oval(0, 0, r * 0.9, r * 0.9, glow('#d8fcff', '#8ff4ff00')) + sparkle(0, 0, r, '#ffffff');
/**
 * The stream has two halves that belong together: `parts` goes into the swimmer, and `run`
 * supplies the movement in `own`. It starts at 232, -122, close to the horn tip at 250, -132.
 */
const glitter = stream('glitter', {
  things: [star(13), star(9)],
  count: 6,
  from: [232, -122],
  way: [-150, -34],
  swing: 50,
  grow: [1.2, 0.4],
  turn: 90,
  rounds: 2,
});

export default swimmer({
  body,
  middle: [20, -20],
  beat: 1.4,
  swing: 24,
  waves: 0.45,
  spine: '34,0 14,-2 -6,-4 -26,-7 -46,-11 -66,-14 -84,-17 -100,-19',
  parts: {
    fluke: {
      drawing: fluke,
      joint: [-108, -19],
      behind: true,
      flap: 16,
      lag: 0.75,
    },
    farFin: { drawing: piece('72,46 50,52 44,70 48,84 64,78 88,58', skin), joint: [70, 50], behind: true, flap: 10, lag: 0.6 },
    crystals: {
      drawing:
        crystal(-66, -30, 8, 32, -18, pink, ink) +
        crystal(66, -60, 10, 40, 12, pink, ink) +
        crystal(-46, -38, 11, 50, -18, blue, ink) +
        crystal(44, -62, 13, 64, 8, blue, ink) +
        crystal(-22, -46, 12, 70, -16, pink, ink) +
        crystal(10, -56, 17, 92, -6, blue, ink),
      joint: [4, -46],
      behind: true,
    },
    hornLight: {
      picture: cut(oval(0, 0, 128, 62, glow('#ffffff', '#a8fbff 30%', '#5fe8ff70 60%', '#5fe8ff00'))),
      joint: [190, -98],
      angle: 28,
      behind: true,
      alpha: 0.8,
    },
    horn: {
      drawing:
        line(horn, ink, width * 2) +
        shape(horn, slant('#ffffff', '#9ff6ff 50%', '#ff9af0')) +
        clipped(horn, line(twist, '#4a6ae0', 3.8) + line('M112 -54L244 -127', '#ffffffe0', 5)),
      joint: [120, -40],
      behind: true,
    },
    face: { drawing: line(smooth('150,10 136,18 120,16 110,6', false), ink, 3.8) + oval(92, 16, 11, 6.5, '#ff8ac880'), joint: [120, 10] },
    eye: eyes(102, -8, 14, { ink, iris: '#5fd8ff', skin: blend('#cdd8ff', ink, 0.2) }),
    fin: {
      drawing: piece('44,32 24,36 6,56 -8,80 -4,92 16,88 40,68 56,44', skin, line('M36 44L8 78', `${ink}50`, 3)),
      joint: [40, 38],
      flap: 14,
      lag: 0.3,
    },
    flare: { picture: cut(star(44)), joint: [248, -131], alpha: 0.9 },
    ...glitter.parts,
  },
  // The entry leaves the light at its resting alpha of 0.8 and the flare at size 1. With an entry
  // of 2, the light stays dark until 1.2 and peaks at 1.5, while the flare reaches 2.4 at 1.56. In
  // `run`, the flare starts and ends at 0.6 so that the loop closes, with peaks at 12% and 62%,
  // and the horn light swings between 0.5 and 1.
  own: ({ run, '1': entry }) => ({
    '1': {
      slots: { hornLight: { alpha: ease(0, 0, entry * 0.6, 0, entry * 0.75, 1, entry, 0.8) } },
      bones: { flare: sized(entry * 0.5, 0.01, entry * 0.78, 2.4, entry, 1) },
    },
    run: together(glitter.run(run), {
      bones: {
        fluke: { scaleY: wave(run, 0.2, { beats: 4, lag: 0.95, middle: 0.9 }) },
        flare: {
          ...sized(0, 0.6, run * 0.12, 1.3, run * 0.25, 0.6, run * 0.5, 0.6, run * 0.62, 1.3, run * 0.75, 0.6, run, 0.6),
          angle: ease(0, 0, run, 90),
        },
      },
      slots: { hornLight: { alpha: wave(run, 0.25, { beats: 4, middle: 0.75 }) } },
    }),
  }),
});
