/*
 * Builds the skeleton of a stage entrance and its one animation, which runs for 2.7 seconds.
 * Tables of lamps and loudspeakers are turned first into limbs and later into bone and slot keys
 * under the same names, so a name exists in one place only. The times come from `chords`: the
 * cones, the jaw and the head move on the chords, while the ring, the flash and the stars wait for
 * the crash. The export joins the limbs, the pictures of the words for each language and the keys.
 */
import { ball, down, line, oval, picture, place, shape, smooth, solid } from '#art/draw';
import { beam } from '#art/effects/beam';
import { flare, halo, twinkle } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { scatter } from '#art/effects/scatter';
import { inLanguages, shouted, type Words } from '#art/effects/words';
import { ink } from '#art/items';
import { figure } from '#art/skeletons/figure';
import { crown, eye, flame, head, jaw, kelp } from '#art/skeletons/king/head';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * The English phrase also serves as the picture of the `words` limb in the figure below, and the
 * export then draws the phrases by language.
 */
const words: Words = { zh_CN: '巨星登场！', zh_TW: '巨星登場！', en: 'HERE HE COMES!', id: 'DIA DATANG!' };
/**
 * The room of 640 is 50 less than the width of the picture in `draw`, so the two numbers belong
 * together.
 */
const size = { size: 104, room: 640 };
/**
 * Used for the limb and again by `inLanguages`, so the phrases share one canvas, size and
 * colouring.
 */
const draw = (phrase: string) => picture(690, 156, shouted(phrase, size, down('#fff6ff', '#ffd04a 45%', '#ff5a9a 85%'), '#7a1ac8'));

/** The times of three chords and of the crash after them, in seconds. The sound begins with his horn. */
const chords = [0.8, 1.16, 1.4, 1.76] as const;
/**
 * The head and the jaw repeat the two skipped chords as 1.16 and 1.4, so a new time has to be
 * entered there too. Chords must stay more than 0.22 apart: the jaw closes 0.22 after a chord, at
 * 1.38 for the second one, and the next key is at 1.4.
 */
const [first, , , crash] = chords;
/**
 * From here the loudspeakers rise again, the head and the words grow, and the lamps, boxes, head
 * and words fade.
 */
const end = 2.4;
/**
 * The fades reach 0 at this time, which leaves 0.3 seconds for the exit.
 */
const duration = 2.7;

/**
 * A rounded rectangle of 140 by 244 around the origin. It is used twice, as the filled body and as
 * the path of the golden line on it.
 */
const cabinet = 'M-70 -112Q-70 -122 -60 -122H60Q70 -122 70 -112V112Q70 122 60 122H-60Q-70 122 -70 112Z';
/**
 * Four rivets, each 12 inside the nearest edges: 70 - 58 and 122 - 110.
 */
const rivets = [-58, 58].flatMap((x) => [-110, 110].map((y) => oval(x, y, 5, 5, '#ffcf4a'))).join('');
/**
 * Later drawings cover earlier ones, so the rivets and the small speaker come after the cabinet.
 * The big cone is missing here because it is a limb of its own, which can swell without stretching
 * the box.
 */
const box = picture(
  156,
  260,
  solid(cabinet, down('#6a3ab8', '#34146e 60%', '#1c0a44'), ink, 5, { marks: line(cabinet, '#ffcf4a', 12) }) +
    rivets +
    oval(0, -66, 36, 36, ink) +
    oval(0, -66, 29, 29, ball('#8a6ad0', '#2a1258 60%', '#140630')) +
    oval(0, -66, 10, 10, ball('#ffffff', '#ff9ad0 50%', '#c4164e')),
);
/**
 * Drawn around the origin so that it swells evenly. At a chord it grows to 1.2, which takes its
 * radius from 58 to 69.6, just within the cabinet's half width of 70.
 */
const cone = picture(
  130,
  130,
  oval(0, 0, 58, 58, ink) +
    oval(0, 0, 51, 51, ball('#a07af0', '#3a1a7a 55%', '#180838')) +
    line('M-34 0A34 34 0 1 0 34 0A34 34 0 1 0 -34 0', '#8a5ae080', 4) +
    oval(0, 0, 19, 19, ball('#ffffff', '#ffd04a 45%', '#b5600f')),
);
/**
 * The eye and its flame are drawn for one side and mirrored by a scale of -1. The shift of 190 has
 * to equal the one in `mouth`, because both limbs stand at the same place and share their scale
 * and angle keys.
 */
const skull = place(
  0,
  190,
  kelp(1) + kelp(-1) + head + crown + [1, -1].map((side) => `<g transform="scale(${side} 1)">${flame}${eye}</g>`).join(''),
);
/**
 * A separate limb behind the skull, so that it can drop by 22 at each chord while the skull covers
 * the seam.
 */
const mouth = place(0, 190, jaw + shape(smooth('-34,-100 34,-100 26,-84 -26,-84'), '#2a0f3e'));
/**
 * Its limbs, bones and slots belong together and are spread into three places below. At depth 6
 * the stars fly in front of the flash.
 */
const notes = scatter('star', {
  things: [picture(70, 70, twinkle(33, '#f0a8ff')), picture(60, 60, twinkle(28, '#ffe28a'))],
  count: 22,
  start: crash,
  end: crash + 0.2,
  flight: 0.8,
  reach: 480,
  glow: true,
  depth: 6,
  seed: 3,
});

/**
 * `from` and `to` are the ends of a lamp's swing. The left one goes from -24 to -52, back to -12
 * at the first chord, to -52 at the crash and home to -24. The right one mirrors it.
 */
const lamps = [
  { name: 'left', at: [-330, -300], colour: '#ff6ad0', from: -24, to: -52 },
  { name: 'middle', at: [0, -330], colour: '#ffd86a', from: 14, to: 0 },
  { name: 'right', at: [330, -300], colour: '#5ad8ff', from: 24, to: 52 },
] as const;
/**
 * The left side has to come first: the entry with index 0 gets the pictures, and the other one
 * borrows them through `like`.
 */
const boxes = [-1, 1].map((side) => ({ name: side < 0 ? 'boxLeft' : 'boxRight', side }));

/**
 * The limbs written out here start with alpha 0 and stay dark until their slot keys raise them. A
 * cone hangs on its box, so it falls and rises with it and needs no height keys.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  ...Object.fromEntries(
    lamps.map(({ name, at, colour }) => [
      name,
      { on: 'root', at, angle: 180, picture: beam(620, 14, 120, colour), glow: true, alpha: 0, depth: -2 },
    ]),
  ),
  ring: { on: 'root', at: [0, -70], scale: 3.4, picture: picture(190, 190, halo(92, '#e08aff')), glow: true, alpha: 0, depth: -1 },
  ...Object.fromEntries(
    boxes.flatMap(({ name, side }, i) => [
      [name, { on: 'root', at: [230 * side, -84], ...(i ? { like: 'boxLeft' } : { picture: box }), alpha: 0 }],
      [`${name}Cone`, { on: name, at: [230 * side, -34], ...(i ? { like: 'boxLeftCone' } : { picture: cone }), alpha: 0, depth: 1 }],
    ]),
  ),
  jaw: { on: 'root', at: [0, -112], picture: picture(150, 150, mouth), alpha: 0, depth: 2 },
  head: { on: 'root', at: [0, -112], picture: picture(320, 380, skull), alpha: 0, depth: 3 },
  words: { on: 'root', at: [0, 104], picture: draw(words.en), alpha: 0, depth: 4 },
  flash: { on: 'root', at: [0, -60], scale: 3, picture: picture(240, 240, flare(118, '#e08aff', 5, 11)), glow: true, alpha: 0, depth: 5 },
  ...notes.limbs,
});

/** The size of a thing that changes for a moment with each chord. `rest` is its usual size, and `struck` the size at a chord. */
const beaten = (rest: number, struck: number) =>
  both(sharp(0, rest, ...chords.flatMap((time) => [time, rest, time + 0.05, struck, time + 0.2, rest])));

/** Announces the Rock Star: lamps search the stage, his loudspeakers come down, and his head sings until he jumps up himself. */
export default {
  ...skeleton,
  ...inLanguages(skeleton.pictures, 'words', words, draw),
  animations: {
    animation: {
      duration,
      bones: {
        ...Object.fromEntries(
          lamps.map(({ name, from, to }) => [name, { angle: ease(0, from, 0.5, to, first, from / 2, crash, to, end, from) }]),
        ),
        ...Object.fromEntries(boxes.map(({ name }) => [name, { y: ease(0, 480, 0.45, -14, 0.6, 0, end, 0, duration, -420) }])),
        ...Object.fromEntries(boxes.map(({ name }) => [`${name}Cone`, beaten(1, 1.2)])),
        ring: both(ease(crash, 0.2, crash + 0.5, 1.6)),
        head: {
          ...both(ease(0.5, 0.2, first, 1.12, first + 0.12, 1, end, 1, duration, 1.5)),
          angle: ease(first, 0, 1.16, -9, 1.4, 9, crash, 0),
        },
        jaw: {
          ...both(ease(0.5, 0.2, first, 1.12, first + 0.12, 1, end, 1, duration, 1.5)),
          angle: ease(first, 0, 1.16, -9, 1.4, 9, crash, 0),
          y: sharp(0, 0, ...chords.flatMap((time) => [time, 0, time + 0.05, -22, time + 0.22, 0])),
        },
        words: both(
          ease(
            0.6,
            3,
            first,
            0.92,
            first + 0.1,
            1.06,
            first + 0.2,
            1,
            crash,
            1,
            crash + 0.08,
            1.12,
            crash + 0.24,
            1,
            end,
            1,
            duration,
            1.4,
          ),
        ),
        flash: both(sharp(crash - 0.04, 0.2, crash + 0.05, 1.1, crash + 0.4, 0.7)),
        ...notes.bones,
      },
      slots: {
        ...Object.fromEntries(lamps.map(({ name }) => [name, { alpha: sharp(0, 0, 0.15, 1, end, 1, duration, 0) }])),
        ...Object.fromEntries(
          boxes.flatMap(({ name }) => [name, `${name}Cone`]).map((name) => [name, { alpha: sharp(0, 0, 0.1, 1, end, 1, duration, 0) }]),
        ),
        ...Object.fromEntries(['head', 'jaw'].map((name) => [name, { alpha: sharp(0, 0, 0.5, 0, 0.62, 1, end, 1, duration, 0) }])),
        words: { alpha: sharp(0, 0, 0.6, 0, 0.72, 1, end, 1, duration, 0) },
        ring: seen(crash, crash + 0.5, { soft: 0.36 }),
        flash: seen(crash - 0.04, crash + 0.4, { soft: 0.3 }),
        ...notes.slots,
      },
    },
  },
} satisfies SkeletonSource;
