/*
 * Draws and times one burst of 1.4 seconds: a jagged flash with a glow, three jets of water, and a
 * shower of drops. The flash, the glow and the middle jet start at once, and the side jets follow
 * 0.05 later. The bones carry size and angle while the slots carry the fading, so a change in
 * timing usually has to be made in both.
 */
import { ball, down, glow, line, oval, type Point, picture, polygon, shape, smooth } from '#art/draw';
import { figure } from '#art/skeletons/figure';
import { ease, sharp } from '#art/skeletons/motion';
import { shower } from '#art/skeletons/shower';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const ink = '#0b3c86';
/**
 * Three sizes of drop, each with an ink rim of 2. The largest is 32 across with its rim and just
 * fits the picture of 34.
 */
const drops = [14, 9, 6].map((r) =>
  picture(34, 34, oval(0, 0, r + 2, r + 2, ink) + oval(0, 0, r, r, ball('#ffffff', '#8ae8ff 45%', '#2f9af0'))),
);
/**
 * The last drops start at 0.25 and fly for 1.1, so they are done at 1.35, before the burst ends at
 * 1.4.
 */
const water = shower('drop', {
  things: drops,
  count: 34,
  from: [0, 40],
  wide: 260,
  end: 0.25,
  flight: 1.1,
  up: 330,
  aside: 420,
  down: 220,
  depth: 2,
  seed: 4,
});

const flash = polygon(
  Array.from({ length: 28 }, (_, i): Point => {
    // Odd points are the notches at 130. Even ones are the tips, 260 where i divides by 4 and 210
    // otherwise, which gives seven long and seven short spikes in turn.
    const [turn, reach] = [(i / 28) * 2 * Math.PI, i % 2 ? 130 : i % 4 ? 210 : 260];
    // Point 0 lies straight up, at -260, and the rest follow clockwise. The longest reach must
    // stay under 270, half the picture.
    return [Math.sin(turn) * reach, -Math.cos(turn) * reach];
  }),
);
/** A jet of water that shoots up. */
const jet = (half: number, high: number) => {
  const d = smooth([
    [-half, 20],
    [-half, 20],
    [-half * 0.7, -high * 0.5],
    [-half * 0.2, -high],
    [half * 0.3, -high * 0.86],
    [half * 0.72, -high * 0.4],
    [half, 20],
    [half, 20],
  ]);
  // The outline is drawn first, so the filled shape covers its inner half and about 4.5 of its 9
  // shows.
  return (
    line(d, ink, 9) +
    shape(d, down('#ffffff', '#8ae8ff 40%', '#2f9af0')) +
    line(`M${-half * 0.4} ${-high * 0.2}Q${-half * 0.3} ${-high * 0.6} ${-half * 0.02} ${-high * 0.85}`, '#ffffff', 7)
  );
};

const skeleton = figure({
  root: { at: [0, 0] },
  flash: { on: 'root', at: [0, 0], picture: picture(540, 540, shape(flash, glow('#ffffff', '#fff0a0 45%', '#ff9a2e'))), alpha: 0 },
  light: {
    on: 'root',
    at: [0, 0],
    scale: 4,
    picture: picture(200, 200, oval(0, 0, 100, 100, glow('#ffffff', '#ffe27a80 45%', '#ff9a2e00'))),
    alpha: 0,
    glow: true,
  },
  left: { on: 'root', at: [-90, 90], picture: picture(170, 270, jet(66, 210), [85, 235]), angle: 0 },
  right: { on: 'root', at: [90, 90], like: 'left' },
  middle: { on: 'root', at: [0, 100], picture: picture(220, 360, jet(90, 300), [110, 325]) },
  ...water.limbs,
});

/**
 * A jet grows from its foot, since its picture has its origin there. With at = 0.05 and top = 1.1
 * it is flat until 0.05, full at 0.19, half as high at 0.55 and flat again at 0.8, widening as it
 * sinks.
 */
const rise = (at: number, top: number) => ({
  scaleY: ease(0, 0, at, 0, at + 0.14, top, at + 0.5, 0.5, at + 0.75, 0),
  scaleX: ease(at, 0.7, at + 0.14, 1, at + 0.75, 1.3),
});
/**
 * The fade from 0.6 to 0.85 overlaps the collapse of the jets, which are flat by 0.8.
 */
const gone = { alpha: sharp(0, 1, 0.6, 1, 0.85, 0) };

/** An explosion under water. */
export default {
  ...skeleton,
  animations: {
    burst: {
      duration: 1.4,
      bones: {
        flash: { scaleX: ease(0, 0.2, 0.12, 1.15, 0.3, 1), scaleY: ease(0, 0.2, 0.12, 1.15, 0.3, 1), angle: sharp(0, 0, 0.4, 16) },
        light: { scaleX: ease(0, 0.3, 0.2, 1.3), scaleY: ease(0, 0.3, 0.2, 1.3) },
        left: { ...rise(0.05, 1.1), angle: sharp(0, 24, 1, 30) },
        right: { ...rise(0.05, 1.1), angle: sharp(0, -24, 1, -30) },
        middle: rise(0, 1.2),
        ...water.bones,
      },
      slots: {
        flash: { alpha: sharp(0, 1, 0.2, 1, 0.4, 0) },
        light: { alpha: sharp(0, 1, 0.2, 1, 0.6, 0) },
        left: gone,
        right: gone,
        middle: gone,
        ...water.slots,
      },
    },
  },
} satisfies SkeletonSource;
