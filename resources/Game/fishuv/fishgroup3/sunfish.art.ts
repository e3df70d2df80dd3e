/*
 * Draws a sunfish with a sun painted around its eye and two tall fins. tall builds both fins from
 * one set of points by mirroring, and the parts list gives them mirrored joints and opposite
 * swings. The fins and the rear frill lie under the body, with the eye and the small side fin over
 * it. The fish is not bent along its length: rock tilts and lifts it as one stiff piece.
 */
import { dots, down, eye, glow, line, oval, type Point, pointsOf, shape, slant, smooth, strip } from '#art/draw';
import { frill } from '#art/fish/frill';
import { paddle } from '#art/fish/paddle';
import { jointed } from '#art/fish/parts';
import { veil } from '#art/fish/veil';
import { trunk } from '#art/skeletons/trunk';

const ink = '#55103a';
const width = 3.4;
const rose = slant('#ffb48a', '#f9568a 50%', '#a82a80');
const gold = '#ffd23e';

/** The sun around its eye. */
const rays = Array.from({ length: 14 }, (_, i) => {
  // Fourteen rays share the circle evenly, about 0.45 radians apart.
  const angle = (i / 14) * 2 * Math.PI;
  // Measures from 36,-8, the centre of the eye. If the eye is moved in the parts list, these
  // numbers must move with it.
  const at = (far: number, turn = 0) => `${36 + far * Math.cos(angle + turn)},${-8 + far * Math.sin(angle + turn)}`;
  // Long and short rays alternate. The number of rays has to stay even, or two long ones would
  // meet where the circle closes.
  const tip = i % 2 ? 29 : 40;
  // Each base spans 0.6 radians at radius 15, wider than the distance between rays, so neighbours
  // overlap and leave no gap. The first ray runs from about 50,-12 to its tip at 76,-8 and back to
  // 50,-4.
  return smooth(`${at(15, -0.3)} ${at(15, -0.3)} ${at(tip)} ${at(tip)} ${at(15, 0.3)} ${at(15, 0.3)}`);
}).join('');

const freckles = '-10,-50 8,-48 -28,-42 -46,-32 -16,-34 -34,-20 -56,-12 -4,-30 -22,-10';
/**
 * The sun is stroked before it is filled, and the freckles use one set of places twice, dark at 11
 * and yellow at 7.5, so that each keeps a dark rim.
 */
const body = trunk({
  outline: '92,6 84,-16 64,-42 28,-62 -12,-68 -46,-60 -68,-38 -74,0 -68,38 -46,60 -12,68 28,64 64,45 84,26',
  paint: down('#e83a86', '#ff7a7c 30%', '#ffc66a 58%', '#fff3b8 80%'),
  ink,
  width,
  dusk: '#f2703a',
  marks:
    line('M-74 -6Q-46 2 -30 22T-8 70M-74 16Q-58 22 -48 36T-34 70', '#ffffff70', 4) +
    line(rays, '#d8405a', 4) +
    shape(rays, down('#fff27a', '#ffc22e')) +
    dots(freckles, '#c8286a', 11) +
    dots(freckles, '#ffe27a', 7.5) +
    dots('-2,-40 -20,-46 -38,-32 -48,-20 -26,-26 -40,-6 -58,2 14,-38', '#fff0c8d0', 4.5),
  gloss: '80,-18 60,-40 26,-56 -12,-61 -44,-52 -62,-34 -40,-42 -10,-48 24,-44 56,-30',
});

/** A tall fin, above the body (-1) or below it (1). */
const tall = (side: number) => {
  // The points are written for the lower fin. A side of -1 turns y round and gives the upper one.
  const at = (points: string) => pointsOf(points).map(([x, y]): Point => [x, y * side]);
  // The streaks pass through the same mirroring as the outline, so they stay inside the fin on
  // both sides.
  const streaks = ['-40,76 -50,102 -62,132', '-28,76 -37,97 -48,116'].map((points) => smooth(at(points), false)).join('');
  const outline = at('-6,50 -16,76 -34,112 -56,144 -72,152 -80,140 -78,106 -70,74 -62,46 -34,40');
  return paddle(outline, rose, ink, width, gold) + line(streaks, '#ffffff80', 3);
};

/** The fish moves both tall fins to the same side, and rocks with them. */
const rock = (time: number) => {
  // Tilt and lift are a quarter of a cycle apart. At time 0 the fish is level and shifted by 3
  // units; at 0.25 it is tilted by 0.05 radians, nearly 3 degrees, and not shifted.
  const [angle, rise] = [0.05 * Math.sin(2 * Math.PI * time), 3 * Math.cos(2 * Math.PI * time)];
  // A plain rotation about 0,0 followed by the shift, so no part is stretched.
  return ([x, y]: Point): Point => [x * Math.cos(angle) - y * Math.sin(angle), y * Math.cos(angle) + x * Math.sin(angle) + rise];
};

/**
 * The fins above and below get swings of 13 and -13. Because they point in opposite directions,
 * this moves both tips to the same side; equal signs would send them apart.
 */
export default strip(
  'sunfish',
  12,
  jointed(
    0.72,
    [
      { drawing: tall(-1), joint: [-34, -56], swing: 13, soft: 0.35 },
      { drawing: tall(1), joint: [-34, 56], swing: -13, soft: 0.35 },
      {
        drawing: frill({
          root: '-44,-58 -66,-36 -72,0 -66,36 -44,58',
          tips: '-62,-66 -78,-54 -89,-38 -96,-20 -98,0 -96,20 -89,38 -78,54 -62,66',
          notch: 0.3,
          paint: rose,
          ink,
          width,
          border: gold,
        }),
        joint: [-60, 0],
        swing: 5,
      },
      { drawing: body },
      {
        drawing:
          eye(36, -8, 14.5, { iris: '#4ac0f0', ink }) +
          oval(56, 20, 12, 8, glow('#ff3a6ab0', '#ff3a6a00')) +
          line('M93 5Q82 2 77 9Q80 17 91 15', ink, 3.2),
      },
      {
        drawing: veil({ root: [8, 16], angle: 178, spread: 100, length: 42, rays: 5, paint: rose, ink, width: 2.8, hem: `${gold}c0` }),
        joint: [8, 16],
        swing: 24,
        phase: 0.25,
      },
    ],
    rock,
  ),
);
