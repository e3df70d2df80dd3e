/*
 * Draws six sea creatures' heads, each as a `Head` whose parts can be layered around a helmet and
 * armour. Every function takes the `piece` tool and the ink colour from its caller, so the heads
 * match the outline of the body they are put on. The parts are strings joined with `+`, and
 * whatever is joined later lies on top. The eyes are not drawn here: a head only tells their
 * place, size and iris colour. `pearl` is a separate helper, which the helmets use.
 */
import { ball, dots, down, eachSide, line, lines, oval, shape, slant, smooth } from '../../draw';
import type { moulded } from '../moulded';
import { at, symmetric } from '../points';

// Faces of the palace's officers from the front. The neck is at (0,0).

export type Piece = ReturnType<typeof moulded>;

export interface Head {
  /** A drawing behind the helmet and the face. */
  behind?: string;
  face: string;
  /**
   * One eye stands for the pair, and all the heads here give the one with a positive x. Up is
   * negative, so -62 lies above the neck.
   */
  eyes: readonly [x: number, y: number, r: number];
  iris: string;
  /** A beard or barbels, in front of the armour. */
  beard?: string;
}

/**
 * The mouth is built in layers: ink, then a smaller red shape, then five teeth from above and
 * three from below. The teeth must come last, or the red would hide them. The white belly runs out
 * to 70 on both sides, past the widest point of the face at 64, so that it leaves no bare strip at
 * the edge.
 */
export function shark(piece: Piece, ink: string): Head {
  const skin = slant('#e8f6ff', '#7aa8d8 42%', '#34568c');
  return {
    behind: eachSide((side) => piece(at(0, 0, '30,-34 60,-40 92,-62 92,-62 86,-30 66,-6 36,0', side), skin)),
    face:
      piece(
        symmetric('0,-104 -30,-94 -52,-64 -64,-32 -56,-4 -28,12 0,15'),
        skin,
        shape(smooth('-70,-26 -44,-36 -22,-30 0,-40 22,-30 44,-36 70,-26 60,40 -60,40'), down('#ffffff', '#d4e4f6')) +
          line('M-58 -44L-46 -40M-60 -34L-48 -31M58 -44L46 -40M60 -34L48 -31', '#34568c', 4),
      ) +
      shape(smooth('-48,-20 -48,-20 -20,-24 0,-28 20,-24 48,-20 48,-20 34,2 0,9 -34,2'), ink) +
      shape(smooth('-41,-16 -18,-20 0,-24 18,-20 41,-16 30,-2 0,5 -30,-2'), '#c8283f') +
      shape('M-40 -17L-32 -4L-25 -20ZM-24 -20L-17 -6L-10 -22ZM-9 -22L0 -8L9 -22ZM10 -22L17 -6L24 -20ZM25 -20L32 -4L40 -17Z', '#fff') +
      shape('M-27 0L-20 -9L-13 3ZM-9 4L0 -5L9 4ZM13 3L20 -9L27 0Z', '#fff') +
      shape(smooth(symmetric('0,-84 -12,-70 -23,-46 -12,-34 0,-31')), down('#a8d0f000', '#a8d0f0')) +
      line('M-24 -48Q-18 -33 0 -31Q18 -33 24 -48', ink, 3.6) +
      line('M-10 -44L-7 -41M10 -44L7 -41', ink, 4),
    eyes: [35, -62, 11],
    iris: '#ffc928',
  };
}

export function puffer(piece: Piece, ink: string): Head {
  const skin = slant('#fff8b0', '#ffc22e 42%', '#c25a12');
  const spikes = Array.from({ length: 13 }, (_, i) => {
    // The 13 spikes run from 0.86π to 2.14π, which is 19.2° from one to the next. As y grows
    // downwards, 1.5π points straight up, and that is the middle spike, i = 6. The 12 is the count
    // less one and has to change with it.
    const angle = Math.PI * (0.86 + (1.28 * i) / 12);
    const [x, y] = [Math.cos(angle), Math.sin(angle)];
    // A triangle around the centre (0,-44): its base is at radius 48, 9 to each side, and its tip
    // at radius 78. For i = 6 this gives (9,-92), (0,-122) and (-9,-92). The face reaches up to
    // -100, so it covers the base.
    return `M${x * 48 - y * 9} ${-44 + y * 48 + x * 9}L${x * 78} ${-44 + y * 78}L${x * 48 + y * 9} ${-44 + y * 48 - x * 9}Z`;
  }).join('');
  // All the spikes share one path, so all the ink is laid before any fill. Drawn one by one, the
  // ink of a spike would cut into its neighbour, because their bases overlap a little.
  return {
    behind: line(spikes, ink, 7) + shape(spikes, '#fff0b8'),
    face:
      piece(
        symmetric('0,-100 -34,-92 -58,-62 -60,-32 -42,-4 -20,8 0,10'),
        skin,
        shape(smooth('-70,-30 -30,-24 0,-30 30,-24 70,-30 60,40 -60,40'), '#fffbe4') +
          dots('-30,-84 -8,-90 18,-88 38,-74 -46,-66 0,-76', '#c25a1290', 12),
      ) +
      lines('M-16 -20Q-8 -28 0 -22Q8 -28 16 -20Q8 -8 0 -14Q-8 -8 -16 -20', [ink, 11], ['#ff7a6a', 5]) +
      eachSide((side) => oval(side * 40, -26, 10, 6, '#ff6a5a80')),
    eyes: [29, -52, 15],
    iris: '#3fd0a0',
  };
}

export function koi(piece: Piece, ink: string): Head {
  const skin = slant('#ffffff', '#fff0ea 45%', '#e8a8a0');
  const barbel = (side: 1 | -1) => {
    // The `false` keeps the curve open, as a barbel is a stroke and not an area.
    const d = smooth(at(0, 0, '16,-12 44,-14 62,6 58,34 70,54', side), false);
    return lines(d, [ink, 11], ['#ffb08a', 5]);
  };
  return {
    behind: eachSide((side) =>
      piece(at(0, 0, '40,-50 70,-78 90,-70 82,-46 92,-28 70,-20 46,-20', side), slant('#ffd0a0', '#ff5a3c 45%', '#b0183a')),
    ),
    face:
      piece(
        symmetric('0,-102 -28,-96 -48,-70 -52,-38 -40,-10 -18,6 0,10'),
        skin,
        shape(smooth('-50,-110 20,-110 34,-88 20,-64 2,-58 -14,-68 -40,-60 -60,-66'), '#ff4a34') +
          shape(smooth('40,-50 60,-50 56,-16 40,-20'), '#ff4a34'),
      ) +
      piece('-24,-18 -10,-28 0,-25 10,-28 24,-18 12,-6 0,-3 -12,-6', slant('#ffd0c0', '#ff8a7a')) +
      line('M-14 -17Q0 -10 14 -17', ink, 4),
    eyes: [27, -50, 13],
    iris: '#3a8af0',
    beard: eachSide(barbel),
  };
}

export function octopus(piece: Piece, ink: string): Head {
  const skin = slant('#f4d0ff', '#a45ae0 42%', '#4a1a8c');
  // It takes the points first and the side later, so that `eachSide` can call the result for both
  // sides.
  const arm = (points: string) => (side: 1 | -1) => piece(at(0, 0, points, side), skin);
  // The arms go from the outer pair to the inner pair to the single one in the middle. The mouth
  // belongs to `beard` and not to `face`, because the middle arm starts at -22, just where the
  // mouth is, and would cover it.
  return {
    face: piece(
      symmetric('0,-112 -36,-104 -58,-74 -56,-42 -40,-16 -18,0 0,4'),
      skin,
      dots('-30,-92 -8,-102 20,-98 40,-82 -46,-72', '#f0c0ffb0', 11),
    ),
    eyes: [25, -46, 13],
    iris: '#ffd23c',
    beard:
      eachSide(arm('30,-26 48,-20 56,4 46,26 60,36 48,44 32,34 32,8 22,-8')) +
      eachSide(arm('8,-20 28,-20 32,10 22,36 34,52 20,56 6,40 10,14 2,-6')) +
      piece('-10,-22 10,-22 12,10 6,40 14,62 -2,66 -10,44 -8,14', skin) +
      line('M-18 -22Q0 -12 18 -22', ink, 4),
  };
}

export function turtle(piece: Piece, ink: string): Head {
  const skin = slant('#f0ffb8', '#7ac04a 42%', '#1f6a3a');
  const hair = down('#ffffff', '#cfe0f2');
  // The middle of the beard is drawn after the two side locks and hides their roots, which start
  // at x 8 to 10.
  return {
    face:
      piece(
        symmetric('0,-100 -30,-94 -50,-68 -52,-36 -36,-8 -16,8 0,12'),
        skin,
        line('M-34 -84Q0 -96 34 -84M-28 -94Q0 -104 28 -94', '#1f6a3a80', 4),
      ) +
      piece(symmetric('0,-50 -20,-42 -30,-24 -20,-10 -6,-8 0,2'), slant('#fff4b0', '#e8b84a 50%', '#a0682a')) +
      line('M-26 -22Q-10 -16 0 -8Q10 -16 26 -22', ink, 4) +
      line('M-6 -38L-5 -35M6 -38L5 -35', ink, 3.6),
    eyes: [28, -58, 11],
    iris: '#ff9a2e',
    beard:
      eachSide((side) => piece(at(0, 0, '8,-10 34,-14 58,2 64,30 64,30 46,18 30,16 10,4', side), hair)) +
      piece('-22,2 0,-2 22,2 26,30 12,56 0,84 0,84 -12,56 -26,30', hair, line('M-8 8L-4 60M8 8L4 60', '#9fb4cc', 3)),
  };
}

export function lionfish(piece: Piece, ink: string): Head {
  const skin = slant('#ffffff', '#ffd8b0 40%', '#e0783a');
  const spine = (i: number) => {
    const angle = Math.PI * (0.9 + (1.2 * i) / 12);
    const [x, y] = [Math.cos(angle), Math.sin(angle)];
    // Gives the point that is `r` away from the centre (0,-44) along the spine and `side` across
    // it. For the upright spine, i = 6, `along(112, 0)` is the tip at (0,-156).
    const along = (r: number, side: number): [number, number] => [x * r - y * side, -44 + y * r + x * side];
    // The points go out along one edge and back along the other. The stripes at 60 and 84 reach 20
    // to each side, while the spine is at most 13, so they cross its full width.
    return piece(
      [along(36, 10), along(80, 13), along(106, 3), along(112, 0), along(112, 0), along(106, -3), along(80, -13), along(36, -10)],
      slant('#fff0c0', '#ff7a3c 50%', '#b01a3a'),
      line(
        `M${x * 60 - y * 20} ${-44 + y * 60 + x * 20}L${x * 60 + y * 20} ${-44 + y * 60 - x * 20}M${x * 84 - y * 20} ${-44 + y * 84 + x * 20}L${x * 84 + y * 20} ${-44 + y * 84 - x * 20}`,
        '#fff4e0',
        7,
      ),
    );
  };
  // Steps of 5 give the order 0, 5, 10, 2, 7 and so on, so neighbours overlap irregularly and not
  // like a staircase. Each spine comes exactly once because 5 and 13 have no common factor; a
  // count of 10 or 15 would repeat some and leave out others.
  return {
    behind: Array.from({ length: 13 }, (_, i) => spine((i * 5) % 13)).join(''),
    face:
      piece(
        symmetric('0,-100 -30,-94 -50,-66 -52,-34 -38,-8 -18,8 0,12'),
        skin,
        line(
          'M-60 -74L-30 -66M60 -74L30 -66M-60 -44L-36 -40M60 -44L36 -40M-50 -14L-26 -20M50 -14L26 -20M-16 -110L-10 -80M16 -110L10 -80',
          '#c82a3a',
          9,
        ),
      ) +
      line('M-24 -22Q-12 -14 0 -20Q12 -14 24 -22', ink, 4.4) +
      shape('M-17 -18L-13 -8L-8 -18ZM8 -18L13 -8L17 -18Z', '#fff') +
      line('M-5 -32L-4 -29M5 -32L4 -29', ink, 3.6),
    eyes: [25, -54, 12],
    iris: '#3fe0a0',
    beard: '',
  };
}

/**
 * The ink disc is 1.4 times as wide as the pearl, so a pearl of 8 gets a rim of 3.2. `colour` must
 * be a bare colour, since its stop of 45% is added here.
 */
export const pearl = (x: number, y: number, r: number, ink: string, colour: string, dusk: string) =>
  oval(x, y, r * 1.4, r * 1.4, ink) + oval(x, y, r, r, ball('#ffffff', `${colour} 45%`, dusk));
