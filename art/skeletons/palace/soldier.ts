/*
 * Builds two kinds of foot soldier, each as a table of limbs in the soldier's own colours. Both
 * functions make their paints and pen from the given tones, draw the limbs, pick a helmet by name
 * and hand everything to march, which adds the one looping movement. Limbs that have an angle are
 * drawn around (0,0), while the other drawings here use the coordinates of the whole figure. The
 * list of swings at the end of each function refers to limbs by name.
 */
import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import { ball, clipped, line, lines, oval, shape, slant, smooth, tube } from '../../draw';
import { cut } from '../cut';
import { figure, type Limb } from '../figure';
import { wave } from '../motion';
import { moulded } from '../moulded';
import { at } from '../points';

// The palace's foot soldiers appear in crowds, so each has few parts and a single movement. They look to the left.

interface Soldier {
  /** Three colours of the shell, from the light to the shade, and the colour of the outline. */
  shell: readonly [string, string, string];
  /**
   * Also colours the rims of the eyes and the mouth, and the helmet's outline through the pen.
   */
  ink: string;
  /** The colours of the armour. */
  plate: readonly [string, string, string];
  /**
   * Reads the table further down only as a type, so the order of the two doesn't matter. A new
   * entry there is allowed here at once.
   */
  helmet: keyof typeof helmets;
  /**
   * A drawing with its grip at (0,0), which both soldiers shrink to 0.74.
   */
  weapon: string;
  /** The thing in the other hand. */
  other?: string;
  /** The seconds for one step. They differ, so that a crowd doesn't march in step. */
  beat?: number;
}

/**
 * The same for every soldier, whatever his shell: it paints the plume of one helmet and the tail
 * fan of the shrimp.
 */
const red = slant('#ff9a80', '#ea2c40 50%', '#8f0f2c');
/**
 * Paints only helmet parts. The studs on the armour have their own gradients, so a change here
 * doesn't reach them.
 */
const gold = slant('#fffbd0', '#ffcf3a 45%', '#c4640f');

/**
 * The helmets take the pen as an argument, so that their outline has the ink of the soldier who
 * wears them.
 */
type Piece = ReturnType<typeof moulded>;
/** The soldiers' helmets. Their lower edge is at (0,0). */
const helmets = {
  /** A plain helmet with a plume. */
  pot: (piece: Piece, paint: string) =>
    piece('-4,-34 -10,-52 2,-70 26,-72 44,-58 44,-58 26,-56 14,-46 10,-34', red) +
    piece('-26,2 -27,-16 -16,-32 2,-38 20,-32 30,-16 29,2', paint, line('M2 -38L1 2', '#ffffff70', 5)) +
    piece('-33,-2 0,-7 35,-2 35,8 0,4 -33,8', gold),
  /** A spiral shell. */
  conch: (piece: Piece, paint: string) =>
    piece(
      '-30,6 -28,-14 -12,-30 8,-36 22,-52 40,-60 40,-60 38,-38 32,-18 33,4 0,0',
      paint,
      line('M-28 -8Q4 -6 34 -22M-14 -28Q10 -22 36 -38M8 -38Q20 -34 38 -48', '#5a204880', 4),
    ),
  /** A helmet with two horns. */
  horned: (piece: Piece, paint: string) =>
    piece('-20,-14 -42,-22 -52,-44 -52,-44 -30,-40 -12,-28', '#fff2cc') +
    piece('22,-14 44,-22 54,-44 54,-44 32,-40 14,-28', '#fff2cc') +
    piece('-27,4 -28,-14 -16,-30 2,-35 20,-30 30,-14 30,4 0,-2', paint) +
    piece('1,-42 1,-42 9,-26 5,4 -3,4 -7,-26', gold),
  /** A wide hat with a pearl on top. */
  hat: (piece: Piece, paint: string) =>
    piece('-46,6 -46,6 -20,-16 0,-34 0,-34 20,-16 48,6 48,6 0,12', paint, line('M0 -34L-20 12M0 -34L20 12', '#ffffff60', 4)) +
    oval(0, -38, 9, 9, '#3a1426') +
    oval(0, -38, 6, 6, ball('#ffffff', '#ffd0f0 50%', '#e070b8')),
};

/** A big eye that looks to the left. */
const gaze = (x: number, y: number, r: number, ink: string) =>
  oval(x, y, r * 1.26, r * 1.26, ink) +
  oval(x, y, r, r, ball('#fff', '#fff 55%', '#bcd4ec')) +
  oval(x - r * 0.24, y + r * 0.08, r * 0.58, r * 0.64, '#1d1020') +
  oval(x - r * 0.44, y - r * 0.24, r * 0.25, r * 0.25, '#fff') +
  oval(x, y + r * 0.36, r * 0.12, r * 0.12, '#fff');

/**
 * Makes a single animation as long as one beat, in which the whole figure bobs and tilts while the
 * named limbs swing. An entry like tail: [9, 0.3] becomes an angle wave of size 9 with lag 0.3.
 * The swings are spread after whole, so an entry with that name would replace the bobbing. Limbs
 * without an entry, such as the helmet, move only with the limb they hang on.
 */
const march = (
  limbs: Record<string, Limb>,
  beat: number,
  swings: Record<string, readonly [size: number, lag: number]>,
): SkeletonSource => ({
  ...figure(limbs),
  animations: {
    animation: {
      duration: beat,
      bones: {
        whole: { y: wave(beat, 5, { lag: 0.2 }), angle: wave(beat, 3) },
        ...Object.fromEntries(Object.entries(swings).map(([name, [size, lag]]) => [name, { angle: wave(beat, size, { lag }) }])),
      },
    },
  },
});

/**
 * The hand is at (-58,0): the weapon hangs there and the fist is drawn around it, so all three
 * places must move together. The weapon's depth of 4.5 puts it behind the arm (5) and the fist
 * (6). The far arm ends in a small claw of its own only when it holds nothing.
 */
export function shrimp({ shell, ink, plate, helmet, weapon, other, beat = 1.2 }: Soldier): SkeletonSource {
  const piece = moulded({ ink, width: 3 });
  // The light and dusk tones are also used by themselves. The dusk one gets an opacity appended
  // for the bands on the tail, so it must be written as #rrggbb.
  const [light, middle, dusk] = shell;
  const skin = slant(light, `${middle} 42%`, dusk);
  const metal = slant(plate[0], `${plate[1]} 45%`, plate[2]);
  // One curve serves as the stroke, the fill and the clip for the bands, so the three can't drift
  // apart. The ink stroke is 6 wide and lies under the fill, which hides its inner half and leaves
  // 3, the width of the pen.
  const abdomen = smooth(tube('6,2,23 22,22,22 30,44,19 22,66,15 2,76,11 -16,72,8'));
  // The curve stays open, and the light stroke of 3 lies on the ink of 7, which leaves a rim of 2
  // on each side.
  const feeler = (points: string) => lines(smooth(points, false), [ink, 7], [light, 3]);
  return march(
    {
      root: { at: [0, 0] },
      whole: { on: 'root', at: [0, 0] },
      tail: {
        on: 'whole',
        at: [8, 8],
        drawing:
          piece('-10,72 -26,52 -46,50 -46,50 -42,64 -52,76 -52,76 -36,80 -34,94 -34,94 -16,88', red) +
          line(abdomen, ink, 6) +
          shape(abdomen, skin) +
          clipped(abdomen, line('M-10 28Q24 10 50 22M0 46Q28 34 56 48M4 58Q26 62 44 76M2 62Q6 78 14 92', `${dusk}c0`, 5)) +
          line(smooth('34,24 42,44 36,62', false), '#ffffffa0', 4) +
          lines('M6 34L-6 42M8 46L-4 54M4 58L-8 62', [ink, 6], [light, 2.6]),
      },
      feelers: {
        on: 'whole',
        at: [-14, -50],
        drawing: feeler('-14,-50 -40,-72 -66,-70 -82,-52') + feeler('-8,-54 -24,-92 -2,-112 34,-104 62,-80'),
        depth: -1,
      },
      far: {
        on: 'whole',
        at: [20, -12],
        drawing: piece(tube('18,-12,8 40,0,7 48,18,6'), skin) + (other ? '' : piece(at(50, 22, '-9,-8 8,-8 14,10 2,4 -8,14'), skin)),
        depth: 2,
      },
      ...(other ? { other: { on: 'far', at: [48, 20], picture: cut(other), scale: 0.78, depth: 3 } } : {}),
      body: {
        on: 'whole',
        at: [0, 10],
        drawing:
          piece(
            '-58,-44 -58,-44 -34,-58 -14,-68 10,-68 28,-54 34,-30 34,-4 24,16 4,22 -14,14 -22,-6 -32,-22',
            skin,
            shape(smooth('-60,-40 -30,-26 -20,-4 -10,20 -40,20'), '#fff0d8b0'),
          ) +
          piece('-24,-8 0,-2 34,-14 36,6 24,20 4,26 -14,18', metal, line('M-20 4Q8 12 34 0', '#ffffff80', 3.4)) +
          oval(4, 8, 8, 8, ink) +
          oval(4, 8, 5.4, 5.4, ball('#ffffff', '#ffcf3a 45%', '#c4640f')) +
          gaze(0, -44, 13, ink) +
          gaze(-27, -44, 11, ink) +
          oval(-4, -23, 6, 3.6, '#ff5a6a90') +
          line('M-32 -24Q-24 -16 -14 -20', ink, 3.2),
        depth: 1,
      },
      helmet: { on: 'body', at: [0, -58], angle: 4, drawing: helmets[helmet](moulded({ ink, width: 3 }), metal), depth: 4 },
      arm: { on: 'whole', at: [-2, -6], drawing: piece(tube('0,-6,8 -24,14,8 -52,6,7'), skin), depth: 5 },
      weapon: { on: 'arm', at: [-58, 0], angle: 9, drawing: weapon, scale: 0.74, depth: 4.5 },
      fist: { on: 'arm', at: [-58, 0], drawing: piece('-68,-8 -56,-13 -47,-6 -48,7 -60,10 -69,3', skin), depth: 6 },
    },
    beat,
    { tail: [9, 0.3], feelers: [7, 0.5], arm: [9, 0.1], far: [9, 0.6] },
  );
}

/**
 * Here the limbs hang around the shell, and the eyes and the helmet ride on it. The claw is either
 * the thing he carries, at depth 6 in front of the shell (3), or a pincer at depth 2 behind it.
 * Both use the same limb name, so what hangs on the far arm swings with it in either case. The
 * weapon lies between the arm and the fist, at 5.5.
 */
export function crab({ shell, ink, plate, helmet, weapon, other, beat = 1.2 }: Soldier): SkeletonSource {
  // The helmet is drawn with this pen too, so a new width changes both.
  const piece = moulded({ ink, width: 3 });
  // The light tone gets an opacity appended for the shine on the shell, so it must be written as
  // #rrggbb.
  const [light, middle, dusk] = shell;
  const skin = slant(light, `${middle} 42%`, dusk);
  const metal = slant(plate[0], `${plate[1]} 45%`, plate[2]);
  // The points are written for the right side as x, y and thickness. Only the first number is
  // multiplied by side, so with -1 the point 30,14,7 becomes -30,14,7 and the leg keeps its height
  // and thickness. The two sides get lags of 0 and 0.5 in the march, so they don't step together.
  const legs = (side: number) =>
    ['30,14,7 56,18,6 68,40,3', '26,22,7 46,34,6 52,58,3', '16,28,7 26,48,6 24,70,3']
      .map((points) =>
        piece(tube(points.split(' ').map((point) => point.split(',').map((value, i) => Number(value) * (i ? 1 : side)))), skin),
      )
      .join('');
  // Drawn around (0,0), where it joins the arm. A point that is written twice makes a sharp corner
  // in the smooth outline: here the two tips and the notch between them.
  const pincer = '-12,10 -22,-4 -18,-26 0,-38 0,-38 -2,-22 8,-16 8,-16 14,-34 14,-34 26,-16 22,4 8,14';
  return march(
    {
      root: { at: [0, 0] },
      whole: { on: 'root', at: [0, 0] },
      legsLeft: { on: 'whole', at: [-24, 16], drawing: legs(-1) },
      legsRight: { on: 'whole', at: [24, 16], drawing: legs(1) },
      far: { on: 'whole', at: [44, 0], drawing: piece(tube('40,0,9 62,-6,8 70,-18,7'), skin), depth: 1 },
      claw: {
        on: 'far',
        angle: 1,
        ...(other
          ? { at: [76, 4], picture: cut(other), scale: 0.84, depth: 6 }
          : { at: [72, -24], drawing: piece(pincer, skin), scale: 1.1, depth: 2 }),
      },
      shell: {
        on: 'whole',
        at: [0, 20],
        drawing:
          piece(
            '-58,0 -52,-24 -30,-42 0,-46 30,-42 52,-24 58,0 44,22 18,34 -18,34 -44,22',
            skin,
            shape(smooth('-60,8 0,14 60,8 60,50 -60,50'), '#fff0d8c0') + [-44, 44].map((x) => oval(x, -14, 7, 5, `${light}c0`)).join(''),
          ) +
          piece('-42,14 0,22 42,14 34,28 16,36 -16,36 -34,28', metal, line('M-36 22Q0 32 36 22', '#ffffff80', 3)) +
          oval(0, 27, 8, 7, ink) +
          oval(0, 27, 5.4, 4.6, ball('#ffffff', '#5ff0ff 45%', '#1a78d0')) +
          line('M-24 4Q-8 14 12 5', ink, 3.6) +
          shape('M-14 7L-10 15L-6 9Z', '#fff') +
          oval(-36, 2, 7, 4, '#ff5a6a80') +
          oval(28, 2, 7, 4, '#ff5a6a80'),
        depth: 3,
      },
      eyes: { on: 'shell', at: [0, -20], drawing: gaze(-22, -20, 14, ink) + gaze(14, -20, 15, ink), depth: 4 },
      helmet: { on: 'shell', at: [0, -38], angle: 1, scale: 1.1, drawing: helmets[helmet](piece, metal), depth: 5 },
      arm: { on: 'whole', at: [-44, 0], drawing: piece(tube('-40,0,9 -62,2,8 -74,-6,7'), skin), depth: 5 },
      weapon: { on: 'arm', at: [-78, -14], angle: 8, drawing: weapon, scale: 0.74, depth: 5.5 },
      fist: {
        on: 'arm',
        at: [-78, -14],
        drawing: piece('-92,-4 -94,-20 -82,-30 -64,-26 -60,-10 -68,2 -82,6', skin, line('M-94 -16L-74 -14', ink, 4)),
        depth: 6,
      },
    },
    beat,
    { legsLeft: [7, 0], legsRight: [7, 0.5], eyes: [3, 0.3], arm: [10, 0.1], far: [10, 0.5] },
  );
}
