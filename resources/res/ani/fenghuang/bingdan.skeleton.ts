/*
 * Draws an ice egg in a nest of crystals and gives it three animations: it arrives, rocks, and
 * breaks open. The whole egg is drawn once and then clipped along a jagged line into two shells,
 * which wait under the unbroken picture until `liekai` hides it. Crystals come from one function,
 * which also makes the splinters. The glow inside links the animations: `chuxian` ends it at alpha
 * 0.34, `huangdong` lets it pulse around that value, and `liekai` starts from it.
 */
import { ball, clipped, down, edge, glow, line, oval, type Point, pointsOf, polygon, shade, shape, slant, smooth } from '#art/draw';
import { cut } from '#art/skeletons/cut';
import { figure } from '#art/skeletons/figure';
import { flash, ring } from '#art/skeletons/flashes';
import { ease, sharp, wave } from '#art/skeletons/motion';
import { symmetric } from '#art/skeletons/points';
import { shower } from '#art/skeletons/shower';
import { burst, fading, layered, shake } from '#art/skeletons/strikes';
import type { AnimationSource } from '#engine/animation/SkeletonSource';

// An egg of ice in a nest of crystals. The ice phoenix inside waits until her sister is beaten.

const ink = '#123a78';
const ice = ball('#ffffff', '#d8f6ff 30%', '#6cc8f6 62%', '#2a78d0');
/**
 * One side of the outline, from top to bottom; `symmetric` adds the other. The egg reaches from y
 * -170 to 110 and 120 to either side, and the crack and the cutting shapes below rely on these
 * limits.
 */
const eggHalf = '0,-170 44,-160 92,-112 120,-40 116,32 78,88 30,108 0,110';
const egg = smooth(symmetric(eggHalf));
/**
 * The break across the egg from left to right. Its ends at -124 and 122 lie just past the egg's
 * sides, so the line crosses the full width.
 */
const crackLine = '-124,-8 -92,-30 -66,2 -36,-26 -8,8 22,-24 50,6 80,-26 122,-2';

/** A snow crystal with six arms. */
const snow = (x: number, y: number, r: number) =>
  [0, 1, 2]
    .map((i) => {
      // Three strokes through the centre make the six arms. They are 60° apart, and the added 0.5
      // radians tilts the crystal so that no arm lies level.
      const [dx, dy] = [Math.cos((i * Math.PI) / 3 + 0.5) * r, Math.sin((i * Math.PI) / 3 + 0.5) * r];
      return `M${x - dx} ${y - dy}L${x + dx} ${y + dy}`;
    })
    .join('');
const pattern =
  shape(smooth('-130,60 -60,30 0,52 60,28 130,58 130,140 -130,140'), '#2f7fe060') +
  line(snow(-44, -70, 22) + snow(40, -20, 26) + snow(-30, 34, 18) + snow(52, -96, 14) + snow(60, 62, 14), '#ffffff', 6);
const gloss = shape(smooth('-84,-60 -66,-110 -30,-142 -44,-104 -62,-56 -72,-20'), '#ffffffd0');
/**
 * The order matters: the fill covers the inner half of the 12 wide contour and leaves 6 outside,
 * the pattern is clipped to the egg, and the gloss comes last so that the shading doesn't dull it.
 */
const whole =
  line(egg, ink, 12) + shape(egg, ice) + clipped(egg, pattern) + shape(egg, shade(ink)) + edge(egg, 'below', 7, '#b8f4ffb0') + gloss;
/**
 * Cuts a part out of the finished egg, so pattern and shading continue across the break while the
 * two shells lie together.
 */
const shell = (part: string) => clipped(part, whole);

const jag = pointsOf(crackLine);
/**
 * Closes the crack line into an area above or below it, with `high` as the far edge: -190 clears
 * the top at -170, and 130 clears the bottom at 110. The ends of the line are pulled out to -150
 * and 150 so that the contour outside the egg is kept too.
 */
const half = (high: number) =>
  polygon([[-150, high], ...jag.map(([x, y]): Point => [x < -120 ? -150 : x > 118 ? 150 : x, y]), [150, high]]);
// A picture's size is measured by its points, so this invisible shape makes room for the clipped parts.
const room = shape('M-130 -180L130 120', 'none');
/**
 * Giving the points twice keeps the corners of the crack sharp when the line is smoothed.
 */
const jagged = line(
  smooth(
    jag.flatMap((point) => [point, point]),
    false,
  ),
  ink,
  7,
);
/**
 * Both shells carry the crack line, so each has an inked edge after they part.
 */
const [top, bottom] = [room + shell(half(-190)) + jagged, room + shell(half(130)) + jagged];

/**
 * Stands on (x, y) and leans by moving the tip sideways, with the shoulders following by 0.6 and
 * 0.7 of the lean. For `crystal(-118, 130, 26, 150, -56)` the tip is at (-174, -20).
 */
const crystal = (x: number, y: number, wide: number, high: number, lean: number) => {
  const corners: Point[] = [
    [x - wide, y],
    [x - wide * 0.9 + lean * 0.6, y - high * 0.68],
    [x + lean, y - high],
    [x + wide * 0.8 + lean * 0.7, y - high * 0.62],
    [x + wide, y],
  ];
  const d = polygon(corners);
  // The darker facet: from the tip down the right side and back to a point slightly right of the
  // middle of the foot. The casts hold as long as `corners` keeps its five entries in this order.
  const ridge = polygon([corners[2] as Point, corners[3] as Point, corners[4] as Point, [x + wide * 0.2, y]]);
  return (
    line(d, ink, 10) +
    shape(d, slant('#ffffff', '#8ae0ff 45%', '#2f86e0')) +
    clipped(d, shape(ridge, '#1f5fc060')) +
    edge(d, 'above', 5, '#ffffffb0')
  );
};
const nestBack =
  crystal(-118, 130, 26, 150, -56) + crystal(118, 130, 26, 142, 56) + crystal(-60, 130, 26, 120, -30) + crystal(66, 130, 24, 116, 30);
/**
 * The front row is lower than the back row and lowest near the middle, so it hides the foot of the
 * egg but not the crack.
 */
const nest =
  crystal(-150, 140, 24, 84, -44) +
  crystal(150, 140, 24, 78, 44) +
  crystal(-92, 142, 26, 74, -22) +
  crystal(98, 142, 26, 70, 24) +
  crystal(-34, 146, 26, 60, -8) +
  crystal(36, 146, 26, 64, 12);

/**
 * Its foot is at y 20 and its tip at -24, so (0,0) lies near its middle, and it turns about that
 * point in flight.
 */
const splinter = cut(crystal(0, 20, 12, 44, 4), [0, 0]);
/**
 * The splinters leave just after the shells part at 1 s. The last one ends at 2.02 s, inside the
 * 2.2 s of `liekai`.
 */
const splinters = shower('chip', {
  things: [splinter],
  count: 14,
  from: [0, -10],
  wide: 120,
  start: 1.02,
  end: 1.12,
  flight: 0.9,
  up: 260,
  aside: 340,
  down: 260,
  depth: 8,
  seed: 3,
});

/**
 * The egg's bone sits at y 104, near its lowest point, so the egg rocks on its base. `sound` at
 * depth 5.5 covers both shells at 4 and 5; hiding it reveals the crack without moving anything.
 * Beam, ring and flash hang on `root`, apart from the nest and the egg.
 */
const scene = figure({
  root: { at: [0, 0] },
  whole: { on: 'root', at: [0, 140] },
  nestBack: { on: 'whole', at: [0, 140], drawing: nestBack, depth: 1 },
  egg: { on: 'whole', at: [0, 104] },
  bottom: { on: 'egg', at: [0, 104], drawing: bottom, depth: 4 },
  top: { on: 'egg', at: [0, 0], drawing: top, depth: 5 },
  // The whole egg, shown until it cracks.
  sound: { on: 'egg', at: [0, 0], drawing: whole, depth: 5.5 },
  heart: {
    on: 'egg',
    at: [0, -20],
    picture: cut(oval(0, 0, 120, 130, glow('#ffffff', '#8af4ff90 45%', '#3fb8ff00')), [0, 0]),
    alpha: 0,
    depth: 6,
    glow: true,
  },
  nest: { on: 'whole', at: [0, 140], drawing: nest, depth: 7 },
  ...splinters.limbs,
  beam: {
    on: 'root',
    at: [0, -20],
    picture: cut(shape('M-70 0L-130 -420L130 -420L70 0Z', down('#8af4ff00', '#c8fbff')), [0, 0]),
    alpha: 0,
    depth: 3,
    glow: true,
  },
  ring: { on: 'root', at: [0, -20], picture: ring(150, '#a8f4ff'), scale: 2, alpha: 0, depth: 9, glow: true },
  flash: { on: 'root', at: [0, -20], picture: flash(80, '#a8f4ff'), scale: 4, alpha: 0, depth: 9, glow: true },
});
/**
 * The slots that fade out together at the end of `liekai`; the excluded ones have alpha tracks of
 * their own. The test matches anywhere in a name, so a new slot containing `ring`, for instance,
 * would not fade either. `sound` is in the list, but its own steps are spread later and replace
 * the fade.
 */
const all = scene.slots.map((slot) => slot.name).filter((name) => !/chip|ring|flash|heart|beam/.test(name));

/** The egg rocks, stops as if to listen, and glows from inside. */
const huangdong: AnimationSource = {
  duration: 3,
  bones: {
    egg: {
      angle: ease(0, 0, 0.2, 9, 0.5, -10, 0.8, 7, 1.05, -4, 1.3, 0, 1.9, 0, 2.05, 5, 2.25, -6, 2.45, 3, 2.65, 0),
      scaleY: ease(0, 1, 0.2, 0.98, 0.5, 1.01, 1.3, 1, 1.9, 1, 2, 1.05, 2.2, 0.98, 2.6, 1),
    },
    heart: { scaleX: wave(3, 0.12, { beats: 2, middle: 1 }), scaleY: wave(3, 0.12, { beats: 2, middle: 1 }) },
    nest: { scaleY: wave(3, 0.015, { beats: 2, middle: 1 }) },
  },
  slots: { heart: { alpha: wave(3, 0.24, { beats: 2, middle: 0.34 }) } },
};

/**
 * In `chuxian` the egg waits 620 higher until 0.5 s and lands at 0.86 s, and the burst follows at
 * 0.88 s. In `liekai` the crack shows from 0.35 s, the shells part at 1 s, and `hatch` is sent at
 * 1.05 s, when the beam is already rising.
 */
export default {
  ...scene,
  animations: {
    // Crystals shoot up, and the egg comes down between them.
    chuxian: layered(
      { duration: 1.8 },
      {
        bones: {
          nestBack: { scaleY: ease(0, 0.02, 0.35, 1.16, 0.55, 1), scaleX: ease(0, 0.5, 0.4, 1.04, 0.55, 1) },
          nest: { scaleY: ease(0.1, 0.02, 0.45, 1.2, 0.65, 1), scaleX: ease(0.1, 0.5, 0.5, 1.04, 0.65, 1) },
          egg: {
            y: [...sharp(0, 620, 0.5, 620, 0.86, 0), ...ease(1.05, 30, 1.2, 0)],
            scaleX: ease(0.8, 0.95, 0.92, 1.12, 1.08, 0.97, 1.3, 1),
            scaleY: ease(0.8, 1.07, 0.92, 0.85, 1.08, 1.05, 1.3, 1),
            angle: ease(1.2, 0, 1.35, 6, 1.55, -4, 1.8, 0),
          },
          ...burst(0.88, 1.3).bones,
        },
        slots: { heart: { alpha: ease(0, 0, 1.2, 0, 1.8, 0.34) }, ...burst(0.88, 1.3).slots },
      },
    ),
    huangdong,
    // The egg trembles, the shell breaks in two, and the phoenix flies out into the light.
    liekai: layered(
      { duration: 2.2 },
      {
        bones: {
          egg: { x: shake(0.1, 1, 9), scaleX: ease(0, 1, 0.95, 1.07, 1.05, 1), scaleY: ease(0, 1, 0.95, 1.05, 1.05, 1) },
          top: {
            y: ease(0, 0, 0.6, 8, 1, 12, 1.35, 260, 1.8, 120),
            x: ease(1, 0, 1.8, 240),
            angle: ease(0.4, 0, 0.7, 4, 1, -3, 1.8, -170),
          },
          bottom: { scaleY: ease(1, 1, 1.08, 0.86, 1.25, 1) },
          heart: { scaleX: ease(0, 0.8, 1, 1.3, 1.3, 2), scaleY: ease(0, 0.8, 1, 1.3, 1.3, 2) },
          beam: { scaleX: ease(1, 0.2, 1.2, 1.1, 2, 0.4), scaleY: ease(1, 0.4, 1.25, 1.1) },
          ...splinters.bones,
          ...burst(1, 1.8).bones,
        },
        slots: {
          ...fading(all, ease(0, 1, 1.7, 1, 2.2, 0)),
          sound: {
            alpha: [
              [0, 1, 'step'],
              [0.35, 0, 'step'],
            ],
          },
          heart: { alpha: ease(0, 0.34, 0.4, 0.8, 0.6, 0.4, 1, 1, 1.5, 0.6, 2.1, 0) },
          beam: { alpha: ease(0, 0, 0.98, 0, 1.1, 0.95, 1.7, 0.7, 2.1, 0) },
          ...splinters.slots,
          ...burst(1, 1.8).slots,
        },
        events: [[1.05, 'hatch']],
      },
    ),
  },
};
