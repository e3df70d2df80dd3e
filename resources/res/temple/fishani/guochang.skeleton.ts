/*
 * Plays a three-second change of scene. Two banks of cloud, made from one drawing, slide together
 * over the screen, the skull appears before them and rushes forward, and the banks part again.
 * Lost souls cross in between, and a burst goes off as the skull starts to grow. The timelines are
 * written separately but share one clock, so moving one step means checking the others.
 */
import { down, glow, line, oval, type Point, resized, shape, smooth } from '#art/draw';
import { cut } from '#art/skeletons/cut';
import { figure } from '#art/skeletons/figure';
import { flash, ring } from '#art/skeletons/flashes';
import { crown, ghost, hairBack, skull } from '#art/skeletons/legend/lady';
import { ease, wave } from '#art/skeletons/motion';
import { burst, fading, layered, shake } from '#art/skeletons/strikes';

// The change to the white-bone lady's world: clouds close over the sea, her laughing skull flies towards the viewer, and the clouds part.

/** A curl of a cloud. `way` is the direction in which it is wound. */
const curl = (x: number, y: number, r: number, way: number) => {
  // The radius shrinks from r to r/13 while the angle runs from 0.6 to about 8.04, a little more
  // than one full turn. With r = 30, the last point lies about 2.3 from the centre. A `way` of -1
  // mirrors the curl.
  const winding = Array.from({ length: 13 }, (_, i): Point => {
    const turn = way * (0.6 + i * 0.62);
    return [x + Math.cos(turn) * r * (1 - i / 13), y + Math.sin(turn) * r * (1 - i / 13)];
  });
  return line(smooth(winding, false), '#e8b0ff', 5);
};

/** A bank of clouds, drawn at half its size. Its edge runs from the top of the screen to the bottom. */
const bank = (shift: number, paint: string, curls: string) => {
  // `shift` moves just this edge. The curls are given in final positions, so they have to be moved
  // by hand when a bank's shift changes.
  const edge: Point[] = [
    [30, -232],
    [-6, -208],
    [-38, -172],
    [-26, -128],
    [6, -110],
    [-30, -82],
    [-58, -36],
    [-40, 12],
    [2, 30],
    [-34, 56],
    [-48, 104],
    [-16, 142],
    [14, 156],
    [-14, 180],
    [-8, 216],
    [30, 236],
  ].map(([x = 0, y = 0]) => [x + shift, y] as const);
  // The edge is left open and then closed by straight lines along x = 470, far enough out for the
  // largest shift of 150.
  const d = `${smooth(edge, false)}L470 236L470 -232Z`;
  // The outline comes first, so the fill covers its inner half; the curls go on top.
  return line(d, '#240640', 10) + shape(d, paint) + curls;
};
/**
 * The banks go from pale to dark with growing shifts of 30, 74 and 150. Each later one covers part
 * of the one before and leaves its edge visible, so the order matters.
 */
const cloud =
  bank(30, down('#a45af0', '#6a2ac0'), '') +
  bank(74, down('#7a34d0', '#4a1696'), curl(92, -160, 30, 1) + curl(76, -30, 36, -1) + curl(84, 100, 32, 1)) +
  bank(150, down('#521c9c', '#2a0a5c'), curl(172, -90, 32, -1) + curl(176, 46, 30, 1) + curl(190, 160, 24, -1));

const face = hairBack + skull + crown;

/**
 * `left` and `ghostA` carry the pictures that their `like` partners borrow. The ring and the flash
 * start with alpha 0 and wait for the burst.
 */
const scene = figure({
  root: { at: [0, 0] },
  left: { on: 'root', at: [0, 0], picture: cut(cloud, [0, 0]), mirrored: true, angle: 180, scale: 2, depth: 1 },
  right: { on: 'root', at: [0, 0], like: 'left', scale: 2, depth: 2 },
  light: {
    on: 'root',
    at: [0, 0],
    picture: cut(oval(0, 0, 90, 90, glow('#ff9af0', '#a03aff90 50%', '#a03aff00')), [0, 0]),
    scale: 4,
    glow: true,
    depth: 3,
  },
  skull: { on: 'root', at: [0, -10], picture: resized(cut(face, [0, -200]), 1.6), depth: 4 },
  ghostA: { on: 'root', at: [0, 0], picture: cut(ghost, [0, 0]), depth: 5 },
  ghostB: { on: 'root', at: [0, 0], like: 'ghostA', depth: 6 },
  ghostC: { on: 'root', at: [0, 0], like: 'ghostA', depth: 7 },
  ring: { on: 'root', at: [0, 0], picture: ring(150, '#f09aff'), scale: 3, alpha: 0, depth: 8, glow: true },
  flash: { on: 'root', at: [0, 0], picture: flash(80, '#e08aff'), scale: 6, alpha: 0, depth: 9, glow: true },
});

/** A lost soul flies from one side of the screen to the other. */
const crosses = (start: number, side: number, high: number) => ({
  x: ease(start, side * -860, start + 0.9, side * 860),
  y: ease(start, high, start + 0.45, high + 150, start + 0.9, high - 40),
  angle: ease(start, side * 30, start + 0.9, side * -60),
});

/**
 * With side 1, the bank comes from 920, passes the middle to -60 at 0.75, so that the bulges of
 * both banks overlap, and leaves for 960 between 2 and 3. The opposite `lag` keeps the two from
 * bobbing in step.
 */
const parting = (side: number) => ({
  x: ease(0, side * 920, 0.75, side * -60, 0.95, side * -36, 2, side * -50, 3, side * 960),
  y: wave(3, 12, { beats: 2, lag: side * 0.2 }),
});

/**
 * The skull fades in from 0.72, when the banks have nearly met, shakes with laughter until about
 * 1.9, then grows to 3.6 and is gone by 2.35. The ghosts have alpha 1 from the start, so their
 * first position, 860 to one side, has to be out of view. The last one finishes at 2.2, just as
 * their fading begins. `burst` is called twice and needs the same arguments both times, or its
 * bones and slots drift apart.
 */
export default {
  ...scene,
  animations: {
    animation: layered(
      { duration: 3 },
      {
        bones: {
          left: parting(-1),
          right: parting(1),
          light: { scaleX: ease(0.7, 0.2, 1.4, 1, 2, 1.4), scaleY: ease(0.7, 0.2, 1.4, 1, 2, 1.4) },
          skull: {
            x: shake(1.25, 1.9, 12),
            y: ease(0.7, -60, 1.2, 10, 1.35, -8, 1.5, 12, 1.65, -8, 1.8, 10, 1.95, 0),
            angle: ease(1.2, 0, 1.35, -7, 1.5, 6, 1.65, -6, 1.8, 5, 1.95, 0),
            scaleX: ease(0.7, 0.1, 1.2, 1, 1.95, 0.94, 2.35, 3.6),
            scaleY: ease(0.7, 0.1, 1.2, 1, 1.95, 0.94, 2.35, 3.6),
          },
          ghostA: crosses(0.55, 1, -180),
          ghostB: crosses(0.9, -1, 60),
          ghostC: crosses(1.3, 1, 190),
          ...burst(1.98, 1.6).bones,
        },
        slots: {
          ...fading(['left', 'right'], ease(0, 0, 0.25, 1, 2.6, 1, 3, 0)),
          light: { alpha: ease(0, 0, 0.7, 0, 1.2, 1, 2, 1, 2.4, 0) },
          skull: { alpha: ease(0, 0, 0.72, 0, 0.95, 1, 2.05, 1, 2.35, 0) },
          ...fading(['ghostA', 'ghostB', 'ghostC'], ease(0, 1, 2.2, 1, 2.5, 0)),
          ...burst(1.98, 1.6).slots,
        },
      },
    ),
  },
};
