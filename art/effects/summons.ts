/*
 * Builds the skeleton and the single animation of a boss being called, with its words in four
 * languages. The circle and beam open first, the boss reaches its height at `up` together with the
 * flash, hovers, and leaves from time 2 on. The figure is made first, because the pictures for the
 * other languages are added to the ones it returns.
 */
import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import { deep } from '../cannons/parts';
import { down, glow, line, lines, oval, picture, place, polygon, shape } from '../draw';
import { plate, sunburst } from '../festive';
import { ink, star } from '../items';
import { figure } from '../skeletons/figure';
import { both, ease, sharp, wave } from '../skeletons/motion';
import { text } from '../text';
import { beam } from './beam';
import { circle } from './emblems/things';
import { flare, halo, orb, twinkle } from './light';
import { after, seen } from './moves';
import { scatter } from './scatter';
import { inLanguages, type Words } from './words';

interface Summons {
  words: Words;
  /** The boss that is called, about 90 wide. */
  emblem: string;
  /**
   * Both colours get two alpha digits appended, as in `${colour}70`, so they must be written as #
   * and six hex digits. A short form such as #abc would become #abc70, which is no valid colour.
   */
  colour: string;
  light: string;
}

/**
 * The last key before the end of the turning circle and rays is at 2.4, when the circle has faded,
 * so the animation ends on an empty picture for the things timed here.
 */
const duration = 2.6;

/** A magic circle, 240 wide. */
export const magic = (colour: string, light: string) => {
  // Even and odd corners form two triangles, which together make a six-pointed star. Its radius of
  // 84 equals that of the inner ring, so the points touch that ring.
  const corners = circle(6, 84);
  // Drawn from back to front. The small stars sit at radius 94, midway between the rings at 84 and
  // 104, and the glow reaches 118, just inside the 120 that the picture allows.
  return (
    oval(0, 0, 118, 118, glow(`${light}00 30%`, `${colour}70 70%`, `${colour}a0 92%`, `${colour}00`)) +
    lines(polygon(circle(24, 104)), [deep(colour), 8], [light, 4]) +
    line(polygon(circle(24, 84)), light, 2.6) +
    line(polygon([0, 2, 4].map((i) => corners[i] ?? [0, 0])) + polygon([1, 3, 5].map((i) => corners[i] ?? [0, 0])), light, 3.4) +
    circle(12, 94)
      .map(([x, y], i) => place(x, y, shape(star(i % 2 ? 5 : 7, i % 2 ? 4 : 5), '#ffffff')))
      .join('')
  );
};

/** A call that brings a boss: a magic circle opens, the boss rises out of it, and shoots away into the sea. */
export function summons({ words, emblem, colour, light }: Summons): SkeletonSource {
  // Used for English in the figure and by `inLanguages` for the other three, so that the skins
  // swap pictures of the same size.
  const banner = (phrase: string) =>
    picture(
      330,
      84,
      plate(150, 28, colour) +
        text(phrase, { size: 32, room: 262, y: -6 }, { fill: down('#ffffff', '#ffe94a 50%', '#ffb01e'), ink, outline: 0.12 }),
    );
  const motes = scatter('mote', {
    things: [picture(26, 26, orb(12, colour))],
    count: 14,
    start: 0.14,
    end: 1.4,
    flight: 0.8,
    reach: 260,
    within: [-22, 22],
    from: [0, 64],
    glow: true,
    depth: 5,
    seed: 3,
  });
  // The start equals `up` below but is written out, so the two must be changed together.
  const burst = scatter('burst', {
    things: [picture(50, 50, twinkle(23, light))],
    count: 12,
    start: 0.5,
    flight: 0.55,
    reach: 200,
    from: [0, -40],
    glow: true,
    depth: 6,
    seed: 4,
  });
  // `flat` is a parent bone that squashes the circle to 0.36 of its height, about 86 of 240, while
  // the circle turns on its own bone. With both on one bone, the flattened shape itself would
  // tumble instead of turning like a disc on the water.
  const skeleton = figure({
    root: { at: [0, 0] },
    beam: { on: 'root', at: [0, 70], picture: beam(320, 88, 108, colour, light), glow: true, alpha: 0 },
    flat: { on: 'root', at: [0, 70] },
    circle: { on: 'flat', at: [0, 70], picture: picture(240, 240, magic(colour, light)), alpha: 0 },
    rays: { on: 'root', at: [0, -40], scale: 1.9, picture: picture(200, 200, sunburst(98, 14)), glow: true, alpha: 0 },
    ring: { on: 'root', at: [0, -40], scale: 1.4, picture: picture(190, 190, halo(92, light)), glow: true, alpha: 0 },
    who: { on: 'root', at: [0, -44], scale: 1.7, picture: picture(210, 190, emblem), alpha: 0, depth: 3 },
    words: { on: 'root', at: [0, 62], picture: banner(words.en), alpha: 0, depth: 4 },
    flash: { on: 'root', at: [0, -40], scale: 1.5, picture: picture(240, 240, flare(118, light, 5, 11)), glow: true, alpha: 0, depth: 5 },
    ...motes.limbs,
    ...burst.limbs,
  });
  // The boss overshoots to 26 here and settles at `up` + 0.14 = 0.64. The hover follows from 0.7,
  // so `up` must stay below 0.56 to keep the keys in order.
  const up = 0.5;
  // The result of `inLanguages` must be spread after the skeleton, since its `pictures` holds the
  // figure's pictures and the translated ones and has to replace the smaller record.
  return {
    ...skeleton,
    ...inLanguages(skeleton.pictures, 'words', words, banner),
    animations: {
      animation: {
        duration,
        bones: {
          flat: { scaleY: sharp(0, 0.36) },
          circle: { ...both(ease(0, 0.15, 0.12, 1.12, 0.24, 1, 2.1, 1, 2.4, 1.3)), angle: sharp(0, 0, duration, 300) },
          beam: { scaleX: ease(0.1, 0.1, 0.4, 1.1, 0.56, 0.9, 2, 0.8, 2.3, 0.1) },
          who: {
            y: [...ease(0.26, -130, up, 26, up + 0.14, 0), ...after(0.7, wave(1.2, 5, { beats: 2 })), ...ease(2, 0, 2.1, -16, 2.36, 420)],
            scaleX: ease(0.26, 0.3, up, 0.92, up + 0.12, 1.08, up + 0.24, 1, 2, 1, 2.1, 1.14, 2.3, 0.6),
            scaleY: ease(0.26, 0.3, up, 1.18, up + 0.12, 0.92, up + 0.24, 1, 2, 1, 2.1, 0.84, 2.3, 1.3),
            angle: after(0.7, wave(1.2, 4, { beats: 1 })),
          },
          rays: { ...both(ease(0.44, 0.3, 0.7, 1.05, 2, 1, 2.3, 0.4)), angle: sharp(0, 0, duration, 80) },
          ring: both(ease(up, 0.3, up + 0.45, 1.5)),
          flash: both(sharp(up - 0.06, 0.2, up, 1.1, up + 0.35, 0.7)),
          words: { ...both(ease(0.56, 0.2, 0.7, 1.14, 0.8, 0.96, 0.88, 1, 2, 1, 2.08, 1.08, 2.26, 0.2)) },
          ...motes.bones,
          ...burst.bones,
        },
        slots: {
          circle: { alpha: sharp(0, 0.2, 0.08, 1, 2.1, 1, 2.4, 0) },
          beam: { alpha: sharp(0, 0, 0.12, 0, 0.3, 1, 2, 0.7, 2.3, 0) },
          who: seen(0.28, 2.36, { soft: 0.08 }),
          rays: { alpha: sharp(0, 0, 0.44, 0, 0.56, 0.9, 2, 0.7, 2.3, 0) },
          ring: seen(up, up + 0.45, { soft: 0.3 }),
          flash: seen(up - 0.06, up + 0.35, { soft: 0.26 }),
          words: seen(0.56, 2.28, { soft: 0.05 }),
          ...motes.slots,
          ...burst.slots,
        },
      },
    },
  };
}
