/*
 * Builds the picture strings for the trunk, leg, armour, tail and fins of a creature that is half
 * lion and half fish. The strings are put together once, when the module loads, from the shared
 * paints and pens of the look module. Within each picture the order of the additions is the order
 * of painting, so a later piece covers an earlier one. The limbs are drawn around their own
 * joints, with y pointing down.
 */
import { line, type Point, shape, slant, smooth, tube } from '../../draw';
import { drawFin } from '../../fish/fin';
import { scales } from '../../fish/marks';
import { moulded } from '../moulded';
import { coat, fire, gem, gold, ink, piece, thread, width } from './look';

// A creature that is a lion down to the waist, and a fish from there on. It looks to the right.

const steel = slant('#d8d0ff', '#5a4aa0 42%', '#1c1046');
/**
 * Tail, fluke and crest all take this paint, so that the fish half keeps one colour.
 */
const sea = slant('#c8fff0', '#1fb4a8 42%', '#0a4470');

export const chest =
  piece(
    '60,-70 92,-34 100,8 84,48 46,74 2,76 -48,62 -80,34 -80,-4 -52,-36 -6,-58',
    coat,
    thread('74,-24 84,10 66,44', '#fff0b8b0', 9) + thread('-50,-22 -66,8 -50,40', '#a4461c60', 7),
  ) +
  piece(
    '34,-66 66,-60 98,-24 104,18 104,18 84,10 80,32 80,32 60,20 50,42 50,42 34,22 18,36 18,36 12,6',
    fire,
    thread('48,-50 70,-16 82,20', '#7a0f3a90', 5) + thread('34,-46 46,-10 50,24', '#7a0f3a90', 5),
  );

/**
 * Places a claw by its root and turns it by an angle in degrees. Since y points down, a positive
 * angle turns it clockwise.
 */
const claw = (x: number, y: number, angle: number) => {
  const turn = (angle * Math.PI) / 180;
  const way = (along: number, aside: number): Point => [
    x + along * Math.cos(turn) - aside * Math.sin(turn),
    y + along * Math.sin(turn) + aside * Math.cos(turn),
  ];
  // The points given twice mark the sharp corners, which are the two at the root and the tip at
  // 24,5.
  const d = smooth([way(-4, -7), way(-4, -7), way(12, -7), way(24, 5), way(24, 5), way(8, 6), way(-4, 7), way(-4, 7)]);
  // The fill covers the inner half of the ink line, so 2.5 of its 5 remain visible around the
  // claw.
  return line(d, ink, 5) + shape(d, slant('#ffffff', '#ffeec0'));
};
/** The upper leg reaches from the shoulder at (0,0) to the elbow, which is 64 to the right. The paw begins there. */
export const upperLeg = piece('-34,-22 -10,-40 26,-34 62,-22 80,-4 74,18 52,26 14,32 -22,28 -38,6', coat);
/**
 * The claws come first so that the fur hides their roots. The tip of the upper one lands near
 * 110,-25, just beyond the edge of the paw at 102.
 */
export const paw =
  claw(86, -20, -24) +
  claw(96, -4, -6) +
  claw(92, 14, 14) +
  piece(
    '-18,-18 8,-22 44,-20 66,-34 90,-32 102,-16 102,6 92,22 68,24 44,18 8,20 -16,16',
    coat,
    thread('82,-20 94,-14', '#a4461c', 4) + thread('84,-2 98,-2', '#a4461c', 4) + thread('80,14 92,12', '#a4461c', 4),
  ) +
  piece('6,-27 36,-25 40,0 36,23 6,25 2,0', gold, thread('12,-24 9,0 12,22', '#b8560c', 4) + thread('30,-22 33,0 30,20', '#fff6c0', 4)) +
  gem(21, -1, 7);
/** A shell that protects a shoulder. */
export const pauldron =
  piece(
    '-42,14 -46,-14 -26,-42 8,-50 40,-34 50,-4 50,-4 30,-2 24,16 24,16 4,10 -8,24 -8,24 -24,12',
    steel,
    thread('-30,10 -24,-18 4,-36 36,-20', '#b8a8ff90', 5) + thread('-14,16 -8,-8 10,-20 30,-10', '#b8a8ff70', 4),
  ) +
  piece('-20,-40 -20,-40 -28,-70 -28,-70 2,-48 2,-48', gold) +
  piece('8,-48 8,-48 16,-78 16,-78 32,-38 32,-38', gold) +
  gem(2, -18, 9);

/**
 * Each triple is x, y and half the thickness there. The last one, 9, fits the root of the fluke,
 * which runs from -9 to 9, so change both together.
 */
export const tailLine = '40,0,52 0,0,52 -44,0,47 -88,0,38 -132,0,29 -174,0,21 -210,0,14 -238,0,9';
const tailShape = smooth(tube(tailLine));
/**
 * The ink line lies under the tail at double width because the body covers its inner half. The
 * body's own outline is set to almost nothing, so that the edge is not inked twice.
 */
export const tail =
  line(tailShape, ink, width * 2) +
  moulded({ ink, width: 0.01 })(
    tube(tailLine),
    sea,
    scales([-244, -64], [-4, 64], 20, '#c8fff0a0') + shape(smooth('44,26 -80,22 -180,10 -244,4 -244,40 44,64'), '#ffe6a050'),
  ) +
  shape(smooth('-10,-40 -90,-30 -172,-14 -232,-5 -172,-7 -90,-18'), '#ffffff70');
const fins = { rays: '#0a447080', border: '#ffe48ad0' };
/**
 * The tips below the middle point -90,0 mirror those above it, so move them in pairs to keep the
 * fluke even.
 */
export const fluke = drawFin(
  {
    root: '4,-9 4,9',
    tips: '-22,-54 -60,-92 -106,-96 -88,-66 -112,-44 -76,-22 -90,0 -76,22 -112,44 -88,66 -106,96 -60,92 -22,54',
    notch: 0.16,
    ...fins,
  },
  sea,
  ink,
  width,
);
/** Spines along the back. */
export const crest = drawFin(
  { root: '30,-50 -70,10', tips: '18,-96 -16,-122 -44,-106 -78,-108 -92,-76 -122,-62 -116,-28 -130,-4', notch: 0.24, ...fins },
  sea,
  ink,
  width,
);
