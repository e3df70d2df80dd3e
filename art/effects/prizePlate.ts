import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';
import { deep } from '../cannons/parts';
import { ball, blend, down, glow, line, oval, picture, polygon, shape, smooth, solid } from '../draw';
import { sunburst } from '../festive';
import { ink } from '../items';
import { figure, type Limb } from '../skeletons/figure';
import { both, ease, sharp, wave } from '../skeletons/motion';
import { text } from '../text';
import { coinPictures } from './coin';
import { circle } from './emblems/things';
import { flare, halo, twinkle } from './light';
import { after } from './moves';
import { toss } from './toss';
import { inLanguages, type Words } from './words';

interface Plate {
  /** A drawing that looks over the rim, about 90 wide. */
  emblem: string;
  colour: string;
  /** The colour of the ribbon with the name. The default is red. */
  ribbon?: string;
  /**
   * How much higher than other plates the room shows this one. The number and the name are moved down by as much, so that they stay where
   * the room writes them.
   */
  raised?: number;
}

const r = 82;
const duration = 3;
const bulbs = circle(16, r + 2);
const bulb = ([x, y]: readonly [number, number]) =>
  oval(x, y, 12, 12, glow('#fffbd0', '#ffe04a90 45%', '#ffb02e00')) + oval(x, y, 5, 5, ball('#ffffff', '#fff6b0 50%', '#ffc62e'));

/** The wheel of the plate: a rim with bulbs around a face of light and dark sectors. */
const wheel = (colour: string) =>
  oval(0, 4, r + 16, r + 16, ink) +
  oval(0, 4, r + 12, r + 12, '#a85a0c') +
  oval(0, 0, r + 12, r + 12, down('#fff8c0', '#ffcf3c 35%', '#e08a14 80%', '#ffc84a')) +
  oval(0, 0, r + 7, r + 7, '#8a4408') +
  oval(0, 0, r - 3, r - 3, down('#fff0a0', '#e0901a')) +
  oval(0, 0, r - 6, r - 6, ink) +
  oval(0, 0, r - 8, r - 8, ball(blend(colour, '#ffffff', 0.5), `${colour} 55%`, deep(colour))) +
  circle(12, r - 8)
    .map(([x, y], i, all) => (i % 2 ? '' : shape(polygon([[0, 0], [x, y], all[(i + 1) % 12] ?? [0, 0]]), '#ffffff24')))
    .join('') +
  circle(16, r + 2)
    .map(([x, y]) => oval(x, y, 5.6, 5.6, '#5a2a08') + oval(x, y, 4.2, 4.2, '#e8a84a'))
    .join('');

const field = (half: number, high: number) =>
  smooth([
    [-half, 0],
    [-half, 0],
    [-half + high, -high],
    [-half + high, -high],
    [0, -high - 3],
    [half - high, -high],
    [half - high, -high],
    [half, 0],
    [half, 0],
    [half - high, high],
    [half - high, high],
    [0, high + 3],
    [-half + high, high],
    [-half + high, high],
  ]);
/** The background of the number. */
const numberField = (colour: string) =>
  line(field(136, 27), ink, 10) +
  shape(field(136, 27), down('#fffbd0', '#ffd23e 40%', '#c0700f')) +
  shape(field(127, 22), ink) +
  shape(field(124, 20), down(deep(deep(colour)), blend(deep(colour), colour, 0.35))) +
  line('M-100 -16Q0 -21 100 -16', '#ffffff50', 3) +
  [-127, 127].map((x) => oval(x, 0, 9, 9, ink) + oval(x, 0, 6.4, 6.4, ball('#ffffff', '#ff8a6a 40%', '#c01a2a'))).join('');

const ribbon = (colour: string) => {
  const end = (side: number) =>
    solid(
      polygon([
        [side * 66, -9],
        [side * 112, -13],
        [side * 101, 3],
        [side * 112, 19],
        [side * 66, 19],
      ]),
      down(deep(colour), deep(deep(colour))),
      ink,
      3,
    );
  return (
    end(-1) +
    end(1) +
    solid('M-88 -15Q0 -22 88 -15L88 13Q0 6 -88 13Z', down(blend(colour, '#ffffff', 0.4), `${colour} 45%`, deep(colour)), ink, 3.4) +
    line('M-82 8.6Q0 1.6 82 8.6', '#ffd25a', 2)
  );
};

const blink = (first: number, count: number): [number, number][] =>
  Array.from({ length: count }, (_, i) => [i * 0.22, i % 2 === first ? 1 : 0.08]);

/**
 * The parts of a plate. The number belongs on the bone "number", and the catch's name on "name", so that they move with the plate. Soft
 * lights are drawn at half their size.
 */
function plate({ emblem, colour, ribbon: band = '#e0302c', raised = 0 }: Plate) {
  const [number, name] = [18 + raised, 59 + raised] as const;
  return {
    root: { at: [0, 0] },
    rays: { on: 'root', at: [0, 0], scale: 2, picture: picture(200, 200, sunburst(98, 14)), glow: true, alpha: 0 },
    whole: { on: 'root', at: [0, 0] },
    wheel: { on: 'whole', at: [0, 0], picture: picture(212, 216, wheel(colour)), depth: 2 },
    odd: {
      on: 'wheel',
      at: [0, 0],
      picture: picture(
        212,
        212,
        bulbs
          .filter((_, i) => i % 2)
          .map(bulb)
          .join(''),
      ),
      glow: true,
      depth: 2,
    },
    even: {
      on: 'wheel',
      at: [0, 0],
      picture: picture(
        212,
        212,
        bulbs
          .filter((_, i) => i % 2 === 0)
          .map(bulb)
          .join(''),
      ),
      glow: true,
      depth: 2,
    },
    emblem: { on: 'whole', at: [0, 0.6 * raised - 51], picture: picture(160, 140, emblem), depth: 3.5 },
    name: { on: 'whole', at: [0, name], picture: picture(236, 50, ribbon(band)), depth: 3 },
    number: { on: 'whole', at: [0, number], picture: picture(290, 70, numberField(colour)), depth: 4 },
    gleam: { on: 'whole', at: [-110, number - 25], scale: 0.8, picture: picture(80, 80, twinkle(38)), glow: true, depth: 7 },
    gleam2: { on: 'whole', at: [62, -62], like: 'gleam', glow: true, depth: 7 },
  } satisfies Record<string, Limb>;
}

const coins = toss('coin', { count: 9, start: 0.12, end: 0.2, flight: 0.95, up: 190, aside: 210, down: 40, size: 0.7, depth: 1, seed: 6 });
const rocking = after(0.6, wave(duration - 0.6, 5, { beats: 2 }));
/** The plate glints and springs up. At the end it grows a little and disappears. */
const show: AnimationSource = {
  duration,
  bones: {
    whole: both(ease(0, 0.1, 0.05, 0.16, 0.15, 1.2, 0.25, 0.93, 0.35, 1.03, 0.44, 1, 2.66, 1, 2.76, 1.09, 2.95, 0)),
    wheel: { angle: ease(0, -150, 0.5, 0) },
    number: { scaleX: ease(0.06, 0.3, 0.2, 1.14, 0.3, 0.96, 0.4, 1) },
    name: { scaleX: ease(0.12, 0.2, 0.28, 1.12, 0.4, 1), y: ease(0.12, 34, 0.28, -5, 0.4, 0) },
    emblem: {
      ...both(ease(0, 0.2, 0.14, 0.2, 0.3, 1.35, 0.42, 0.92, 0.52, 1)),
      y: ease(0.14, -40, 0.3, 24, 0.46, -3, 0.54, 0),
      angle: rocking,
    },
    rays: { ...both(ease(0.08, 0.3, 0.3, 1.08, 0.6, 1, 2.6, 1, 2.9, 0.4)), angle: sharp(0, 0, duration, 70) },
    flash: { ...both(sharp(0, 0.28, 0.05, 0.14, 0.13, 1.1, 0.4, 0.8)), angle: sharp(0, 0, 0.4, 20) },
    ring: both(ease(0.08, 0.4, 0.5, 1.45)),
    gleam: { x: ease(0.7, 0, 1.25, 220, 1.9, 220, 2.45, 0), ...both(ease(0.66, 0, 0.9, 1, 1.3, 0, 1.86, 0, 2.1, 1, 2.5, 0)) },
    gleam2: { ...both(ease(0.4, 0, 0.55, 1.1, 0.8, 0, 1.4, 0, 1.55, 1, 1.8, 0)), angle: ease(0.4, 0, 1.8, 90) },
    ...coins.bones,
  },
  slots: {
    rays: { alpha: sharp(0, 0, 0.1, 0, 0.24, 0.9, 2.6, 0.75, 2.85, 0) },
    flash: { alpha: sharp(0, 0.8, 0.13, 1, 0.4, 0) },
    ring: { alpha: sharp(0, 0, 0.08, 0, 0.1, 0.9, 0.5, 0) },
    odd: { alpha: blink(0, 13) },
    even: { alpha: blink(1, 13) },
    ...coins.slots,
  },
};

/** The plate that is shown over a seat for three seconds, with what a catch has paid. */
export function prizePlate(look: Plate, animation = '1'): SkeletonSource {
  const skeleton = figure({
    ...plate(look),
    ...coins.limbs,
    flash: { on: 'root', at: [0, 0], scale: 2, picture: picture(160, 160, flare(79, '#ff9a7a', 3, 10)), glow: true, alpha: 0, depth: 6 },
    ring: { on: 'root', at: [0, 0], scale: 2, picture: picture(150, 150, halo(74, '#ffc8a8')), glow: true, alpha: 0, depth: 1 },
  });
  return { ...skeleton, pictures: { ...skeleton.pictures, ...coinPictures }, animations: { [animation]: show } };
}

const beat = 2.2;
const idle: AnimationSource = {
  duration: beat,
  bones: {
    emblem: { angle: wave(beat, 6), y: wave(beat, 3, { beats: 2 }) },
    // Every other ray is narrow, so the movement repeats after two rays.
    rays: { angle: sharp(0, 0, beat, 360 / 7) },
    gleam: { x: ease(0.3, 0, 1, 220), ...both(ease(0.2, 0, 0.6, 1, 1.1, 0)) },
    gleam2: { ...both(ease(1.1, 0, 1.4, 1.1, 1.8, 0)), angle: ease(1.1, 0, 1.8, 90) },
  },
  slots: { rays: { alpha: sharp(0, 0.75) }, odd: { alpha: blink(0, 10) }, even: { alpha: blink(1, 10) } },
};

/** A plate that stays until the room removes it. Its words are on the ribbon or, in larger letters, in place of the number. */
export function standingPlate(look: Plate, words: Words, on: 'name' | 'number' = 'name'): SkeletonSource {
  const parts = plate(look);
  const lettering =
    on === 'name' ? { fill: '#ffffff', ink, outline: 0.1 } : { fill: down('#fffde0', '#ffe04a 45%', '#ff9a14'), ink, outline: 0.12 };
  const line = (phrase: string) =>
    picture(240, 50, text(phrase, on === 'name' ? { size: 20, room: 150, y: -4 } : { size: 32, room: 210 }, lettering));
  const skeleton = figure({ ...parts, words: { on, at: parts[on].at, picture: line(words.en), depth: 4 } });
  return { ...skeleton, ...inLanguages(skeleton.pictures, 'words', words, line), animations: { animation: idle } };
}
