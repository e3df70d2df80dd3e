/*
 * Builds the drawings of a lion in a given coat and joins them into a figure of movable limbs.
 * `lion` draws each part as text, back layers first, then cuts most of them at a pivot and enters
 * them in `limbs` with their parent, place and depth. `figure` turns that table into the result,
 * to which two spare pictures for the eyes are added. The coat changes nothing but colours, so the
 * shapes and the names of the limbs are the same for every coat.
 */
import { ball, blend, clipped, down, edge, glow, line, lines, oval, type Point, shape, slant, smooth } from '../../draw';
import { cut } from '../cut';
import { figure, type Limb } from '../figure';
import { bone, gem, gold, pieces, spiral } from '../legend/look';
import { at } from '../points';

// The New Year's lion, as in a lion dance: a coat of fringes, a horn, and a head as large as its body. It looks to the right.

export interface Coat {
  /**
   * Has to be written as #rrggbb, because `lion` appends two digits of opacity to it, as in
   * `#0e3a2a60`.
   */
  ink: string;
  /** The colour of the face, the legs and the coat. */
  colour: string;
  /** The colour of the mane and the tail. */
  mane: string;
  /** The colours of the coat's fringes, which alternate. */
  fringes: readonly [string, string];
  accent: string;
}

/** A ring of curls around a place. */
const curls = (x: number, y: number, count: number, foot: number, tip: number, wide = 1): Point[] =>
  Array.from({ length: count }, (_, i) => {
    const place = (part: number, r: number): Point => {
      // Sine for x and minus cosine for y put the start at the top and go clockwise. With 8 curls
      // each one takes 45 degrees: its foot is at 0, and its tip runs from 13.5 to 32.4 degrees.
      // `wide` stretches the ring sideways only.
      const turn = ((i + part) / count) * 2 * Math.PI;
      return [x + Math.sin(turn) * r * wide, y - Math.cos(turn) * r];
    };
    return [place(0, foot), place(0, foot), place(0.3, tip), place(0.72, tip)];
  }).flat();

/** The locks of a fringe, one below the other on the lion's side. */
const fringe = (x: number, colour: string, ink: string) => {
  const locks = [-104, -66, -28, 10, 48, 86].map((y, i) => {
    // The locks bulge most halfway down: `bow` is 3.5, 12.5, 21.5, 21.5, 12.5 and 3.5. Each lock
    // ends at y + 38, which is also the step of the list, so the next one continues from there.
    const bow = 26 - Math.abs(i - 2.5) * 9;
    return `Q${x + bow - 18} ${y + 10} ${x + bow - 34} ${y + 34}Q${x + bow - 8} ${y + 40} ${x + bow} ${y + 38}`;
  });
  const d = `M${x + 8} -112${locks.join('')}L${x + 60} 130L${x + 60} -120Z`;
  return line(d, ink, 8) + shape(d, colour);
};

export function lion({ ink, colour, mane, fringes, accent }: Coat) {
  const piece = pieces(ink);
  const pale = pieces(ink, { dusk: '#a85a5a' });
  const [light, dark] = [blend(colour, '#ffffff', 0.45), blend(colour, ink, 0.45)];
  const tail = piece(
    '24,14 -14,28 -58,20 -92,-16 -132,-26 -132,-26 -112,-46 -146,-76 -146,-76 -110,-78 -118,-122 -118,-122 -82,-100 -66,-140 -66,-140 -44,-100 -38,-56 -14,-26 20,-14',
    mane,
    line('M10 2Q-40 -6 -62 -54Q-72 -84 -68 -112M-20 14Q-66 4 -96 -46', `${ink}60`, 6),
  );
  const coat = '-176,0 -164,-62 -110,-98 -40,-104 30,-92 84,-50 96,30 66,92 0,106 -90,104 -156,78 -182,40';
  // The fringes are 42 to 46 apart, but each reaches 60 to the right of its x. They have to be
  // drawn from left to right, so that the locks of each one overlap the one before.
  const body = piece(
    coat,
    colour,
    fringe(-150, fringes[0], ink) +
      fringe(-108, colour, ink) +
      fringe(-62, fringes[1], ink) +
      fringe(-16, colour, ink) +
      fringe(28, fringes[0], ink),
  );
  const paw =
    piece('-34,-30 0,-44 34,-28 38,14 34,44 54,62 58,84 40,94 -20,94 -40,84 -36,44 -42,6', colour) +
    [-18, 8, 34]
      .map((x) => {
        const d = smooth(at(x, 88, '-8,-6 -8,-6 8,-6 8,-6 10,8 3,14 3,14 -6,6'));
        return line(d, ink, 5) + shape(d, '#fffbe8');
      })
      .join('') +
    pale(curls(0, 24, 8, 30, 43, 1.2), fringes[0]);

  const face = '20,-112 78,-100 112,-56 116,0 96,48 60,72 20,76 -20,72 -58,48 -78,0 -74,-56 -40,-100';
  const ear = (side: number) =>
    piece(
      at(20 + side * 86, -76, '-18,14 -10,-20 24,-44 56,-40 56,-40 58,-6 36,22 8,30', side),
      colour,
      shape(smooth(at(20 + side * 86, -76, '2,10 8,-12 28,-26 42,-26 38,-2 22,14', side)), accent),
    );
  // From back to front: the dark outer mane, a lighter ring whose tips reach the radius where the
  // outer curls have their feet, the ears, and the face, which covers the roots of the ears.
  const head =
    piece(curls(20, -8, 13, 122, 148), mane, oval(20, -8, 136, 136, glow(`${ink}00 60%`, `${ink}a0 82%`, `${ink}00`))) +
    piece(curls(20, -6, 13, 104, 122), blend(mane, '#ffffff', 0.4)) +
    ear(-1) +
    ear(1) +
    piece(face, slant(light, `${colour} 45%`, dark));
  const horn = piece(
    '-6,-96 -4,-124 12,-154 44,-178 44,-178 44,-146 48,-118 44,-92 20,-82',
    gold,
    line('M-20 -112Q20 -100 60 -116M-10 -134Q26 -122 56 -138', '#a5500c', 5),
  );
  const fluff = (x: number, side: number) =>
    pale(
      at(x, -50, '-34,22 -34,22 -40,6 -24,-2 -24,-2 -22,-20 -4,-18 -4,-18 8,-36 24,-24 24,-24 44,-32 46,-14 46,-14 62,-8 52,6 20,4', side),
      '#fffaf0',
    );
  const brows = fluff(-14, -1) + fluff(58, 1);
  const eye = (x: number, r: number) =>
    oval(x, -18, r * 1.2, r * 1.26, ink) +
    oval(x, -18, r, r * 1.06, '#ffffff') +
    oval(x + 4, -15, r * 0.74, r * 0.82, ball('#fff6b0', '#ffb02e 50%', '#d0480c')) +
    oval(x + 5, -14, r * 0.42, r * 0.5, '#200a10') +
    oval(x - 3, -24, r * 0.28, r * 0.28, '#ffffff');
  const eyes = eye(-18, 25) + eye(62, 24);
  const shut = [-18, 62].map((x) => line(`M${x - 24} -12Q${x} -34 ${x + 24} -12`, ink, 8)).join('');

  const lip = 'M-62 26Q-40 4 -8 16Q8 4 22 4Q38 4 54 16Q86 4 108 26Q112 52 84 56Q56 60 22 46Q-12 60 -42 56Q-68 52 -62 26Z';
  const fang = (x: number) => {
    const d = smooth(at(x, 48, '-9,0 -9,0 9,0 9,0 5,18 0,30 0,30 -6,18'));
    return line(d, ink, 6) + shape(d, '#fffbe8');
  };
  // The fangs come first so that the lip covers their roots. The last four strokes have no length.
  // SVG shows such strokes only with round or square caps, so these dots depend on the cap that
  // `line` sets.
  const muzzle =
    fang(-26) +
    fang(72) +
    line(lip, ink, 10) +
    shape(lip, down('#ffffff', '#ffe9d0')) +
    edge(lip, 'above', 5, '#ffffff') +
    gem(22, 10, 17, ink, accent) +
    line('M-36 32L-36 32M-24 42L-24 42M80 32L80 32M68 42L68 42', ink, 6);
  const chin = '-58,14 22,4 102,14 102,58 70,92 22,102 -26,92 -58,58';
  const gape = smooth('-44,10 22,0 88,10 86,54 58,78 22,84 -14,78 -42,54');
  const beard = pale(
    '-52,60 -40,96 -40,96 -22,92 -14,126 -14,126 4,108 22,142 22,142 40,108 58,126 58,126 66,92 84,96 84,96 96,60 22,90',
    '#fffaf0',
  );
  // The tongue reaches down to y = 102, but the open mouth ends near 84, so it has to be clipped.
  const jaw =
    beard +
    piece(chin, slant(light, `${colour} 45%`, dark)) +
    shape(gape, down('#4a0a1e', '#9a1a38')) +
    clipped(gape, oval(22, 78, 40, 24, '#ff7a8a')) +
    [-4, 48]
      .map((x) => {
        const d = smooth(at(x, 76, '-8,4 -8,4 0,-18 0,-18 8,4 8,4'));
        return line(d, ink, 5) + shape(d, bone);
      })
      .join('');

  const collar =
    piece('-44,66 -44,66 20,86 92,64 92,64 94,88 94,88 20,112 -46,90 -46,90', '#e0301e', line('M-50 78Q20 110 98 76', '#ffc53a', 7)) +
    gem(24, 110, 18, ink, '#ffc53a');

  const arc = (r: number) => `M${r * 0.34} ${-r * 0.94}Q${r * 1.34} 0 ${r * 0.34} ${r * 0.94}`;
  const call = [70, 116, 164].map((r, i) => lines(arc(r), [ink, 22 - i * 3], [i % 2 ? '#ffffff' : '#ffe07a', 13 - i * 3])).join('');
  const puff = pale(
    curls(0, 0, 9, 120, 164),
    down('#ffffff', '#fff0d8 55%', '#e8b88a'),
    line(smooth('-60,10 -40,-40 10,-44 30,-4 0,20 -14,0', false), '#d89a6a', 9),
  );

  // Turns a point of the head's drawing into a place in the figure. The head's pivot (-24, 54) is
  // put at (60, 10), which gives the shift of 84 and -44. A limb drawn in the head's coordinates
  // must pass the same point here and to `cut`, as the horn does with (20, -90), or it slips
  // against the face.
  const headAt = (x: number, y: number): Point => [x + 84, y - 44];
  // Each `at` is a place in the whole figure, not relative to the limb in `on`. The far legs have
  // depth 2, behind the body with 4, and the near legs have 5, in front of it. `call` and `puff`
  // begin with alpha 0 and stay hidden until an animation raises it.
  const limbs: Record<string, Limb> = {
    root: { at: [0, 0] },
    whole: { on: 'root', at: [0, 120] },
    body: { on: 'whole', at: [-40, 40], drawing: body, depth: 4 },
    tail: { on: 'body', at: [-164, -20], picture: cut(tail, [0, 0]), depth: 1 },
    hindFar: { on: 'whole', at: [-84, 56], picture: cut(paw, [0, 0]), depth: 2 },
    foreFar: { on: 'whole', at: [84, 60], like: 'hindFar', depth: 2 },
    hindNear: { on: 'whole', at: [-130, 66], like: 'hindFar', depth: 5 },
    foreNear: { on: 'whole', at: [34, 72], like: 'hindFar', depth: 5 },
    head: { on: 'body', at: [60, 10], picture: cut(head, [-24, 54]), depth: 7 },
    collar: { on: 'body', at: [60, 10], picture: cut(collar, [-24, 34]), depth: 6 },
    jaw: { on: 'head', at: headAt(0, 0), picture: cut(jaw, [0, 0]), depth: 8 },
    muzzle: { on: 'head', at: headAt(0, 0), picture: cut(muzzle, [0, 0]), depth: 9 },
    eyes: { on: 'head', at: headAt(0, -18), picture: cut(eyes, [0, -18]), depth: 10 },
    horn: { on: 'head', at: headAt(20, -90), picture: cut(horn, [20, -90]), depth: 11 },
    brows: { on: 'head', at: headAt(20, -60), picture: cut(brows, [20, -60]), depth: 12 },
    call: { on: 'root', at: [210, -20], picture: cut(call, [0, 0]), alpha: 0, depth: 13 },
    puff: { on: 'root', at: [-20, 40], picture: cut(puff, [0, 0]), alpha: 0, depth: 14 },
  };
  const drawn = figure(limbs);
  // `shut` and `dizzy` have the same pivot as the eyes, so they can take the place of that picture
  // without a jump.
  return {
    ...drawn,
    pictures: { ...drawn.pictures, shut: cut(shut, [0, -18]), dizzy: cut(spiral(-18, -18, 24, ink) + spiral(62, -18, 23, ink), [0, -18]) },
  };
}
