/*
 * Builds the drawings of a horned beast with scales and a burning mane, and joins them into a
 * figure of movable limbs. Small helpers make scales, spikes, claws and fangs from a few numbers,
 * and `burning` gives ready-made flames the colours of the hide. The parts are entered in `limbs`
 * with their parent, place and depth, and `figure` makes the result from that table. The colours
 * of `fire` also paint the breath, the shock on the ground and a tuft on the head. The hide sets
 * colours only, never shapes.
 */
import { ball, blend, clipped, glow, line, oval, type Point, pointsOf, polygon, shape, slant, smooth } from '../../draw';
import { cut } from '../cut';
import { figure, type Limb } from '../figure';
import { flames } from '../flames';
import { gold, pieces, spiral } from '../legend/look';

// The New Year's fire beast: a dragon's head and scales on the body of an ape, with a mane of fire. It looks to the right.

export interface Hide {
  ink: string;
  colour: string;
  belly: string;
  /** The colours of its fire, from the edge to the middle. */
  fire: readonly [string, string, string, string];
  /**
   * A stop position is appended to this for a gradient, so it has to be a plain colour without
   * one.
   */
  iris: string;
}

/** Replaces the usual colours of a fire with others. */
const kindled = (drawing: string, ink: string, [edge, outer, inner, heart]: Hide['fire']) =>
  Object.entries({ '#7a1410': ink, '#ff7a1a': outer, '#e8321a': edge, '#ffa82a': outer, '#ffd04a': inner, '#fff3b8': heart }).reduce(
    (text, [from, to]) => text.replaceAll(from, to),
    drawing,
  );

/**
 * Rows are 24 apart, and every second one is moved by 17, half the width of a scale, as roof tiles
 * are laid. The limits are tested where a scale starts, so the last one may pass `right`: from -70
 * to 80 the first row starts scales at -70, -36, -2, 32 and 66, and the last ends at 100.
 */
const scales = (left: number, right: number, top: number, bottom: number) => {
  let d = '';
  for (let y = top, row = 0; y < bottom; y += 24, row++) {
    for (let x = left + (row % 2) * 17; x < right; x += 34) d += `M${x} ${y}Q${x + 17} ${y + 26} ${x + 34} ${y}`;
  }
  return d;
};

export function ogre({ ink, colour, belly, fire, iris }: Hide) {
  const piece = pieces(ink);
  // `kindled` swaps exact colour strings, so a colour that `flames` writes in any other way stays
  // as it is. Whatever is drawn without `flames` takes its colours from `fire` directly.
  const burning = (drawing: string) => kindled(drawing, ink, fire);
  // Digits of opacity are appended to this below, which works only while `blend` returns the form
  // #rrggbb.
  const dark = blend(colour, ink, 0.5);
  const marks = line(scales(-240, 220, -150, 150), `${dark}a0`, 5);

  const torso = piece(
    '-168,40 -172,-14 -140,-62 -84,-84 -20,-112 50,-134 112,-114 142,-60 136,8 100,58 30,76 -60,84 -130,78',
    colour,
    marks +
      shape(smooth('150,-40 104,-20 60,34 -20,56 -120,70 -120,120 170,120'), belly) +
      line('M90 -14Q112 4 140 4M64 20Q90 40 124 36M20 44Q40 62 70 66', `${dark}90`, 5),
  );
  // `size` stretches the spike, while `lean` only moves its tip back. The first one, at (-132,
  // -62) with size 0.9, has its tip at about (-169, -93). The spikes grow by 0.12 each towards the
  // head, and their feet are hidden by the torso, which has the greater depth.
  const spike = ([x, y]: Point, size: number, lean: number) =>
    piece(
      [
        [x - 20 * size, y + 12],
        [x - 20 * size, y + 12],
        [x - 26 * size - lean, y - 34 * size],
        [x - 26 * size - lean, y - 34 * size],
        [x + 22 * size, y + 6],
        [x + 22 * size, y + 6],
      ],
      gold,
    );
  const spikes = pointsOf('-132,-62 -82,-84 -28,-108 28,-126')
    .map((point, i) => spike(point, 0.9 + i * 0.12, 14))
    .join('');
  const tail = [
    burning(
      flames({
        feet: '-84,-60 -112,-66 -136,-58 -138,-36 -112,-26',
        tips: '-96,-122 -142,-128 -186,-92 -172,-40',
        heart: [-112, -50],
        curl: -0.2,
      }),
    ),
    piece(
      '20,-22 -30,-10 -66,-22 -88,-56 -112,-70 -126,-52 -112,-24 -76,14 -30,26 20,22',
      colour,
      line(scales(-130, 30, -70, 40), `${dark}a0`, 5),
    ),
  ].join('');

  const claws = (places: string) =>
    pointsOf(places)
      .map(([x, y]) => {
        const d = smooth([
          [x - 11, y - 8],
          [x - 11, y - 8],
          [x + 10, y - 10],
          [x + 10, y - 10],
          [x + 18, y + 6],
          [x + 14, y + 22],
          [x + 14, y + 22],
          [x - 4, y + 14],
        ]);
        return line(d, ink, 6) + shape(d, slant('#ffffff', '#ffe9b0'));
      })
      .join('');
  // The claws are added after the arm so that they lie on it. Both arms show this one drawing, so
  // a change here affects the near and the far one.
  const arm =
    piece(
      '-52,-40 -10,-64 40,-50 58,-8 50,36 54,72 82,92 92,118 76,134 -6,134 -38,126 -46,96 -34,56 -58,8',
      colour,
      line(scales(-70, 80, -60, 70), `${dark}a0`, 5),
    ) +
    claws('4,130 34,132 64,128') +
    piece('-46,58 -46,58 0,72 56,54 56,54 60,84 60,84 4,102 -46,88 -46,88', gold, line('M-50 74Q4 94 64 70', '#a5500c', 5));
  const leg =
    piece(
      '-44,-28 0,-50 44,-30 54,12 30,44 26,62 56,78 64,100 50,112 -18,112 -44,102 -40,66 -54,20',
      colour,
      line(scales(-70, 80, -60, 50), `${dark}a0`, 5),
    ) + claws('-8,108 18,110 44,106');

  // The head from the side. (0,0) is where it sits on the neck.
  const mane = burning(
    flames({
      feet: '96,-54 52,-96 -14,-94 -66,-56 -84,2 -62,54 -12,84 50,70',
      tips: '116,-150 24,-206 -84,-196 -164,-124 -182,-18 -136,80 -40,146',
      heart: [0, -16],
      curl: -0.2,
    }),
  );
  // Scales around the drawing's origin first and moves afterwards. `head` draws the far horn at
  // 0.84 before the skull, which hides its root, and the near horn at full size after the skull.
  const horn = (dx: number, dy: number, size: number) =>
    piece(
      pointsOf('20,-70 4,-112 -30,-150 -78,-166 -78,-166 -54,-134 -40,-100 -16,-62').map(([x, y]): Point => [x * size + dx, y * size + dy]),
      slant('#ffffff', '#ffe9b8 42%', '#b8804a'),
      line(`M${-10 + dx} ${-104 + dy}L${14 + dx} ${-118 + dy}M${-30 + dx} ${-128 + dy}L${-12 + dx} ${-146 + dy}`, '#a5682a', 5),
    );
  const skull = '-50,34 -62,-20 -36,-70 14,-90 60,-78 88,-46 124,-44 156,-30 166,-6 150,14 110,20 60,22 20,48 -20,56';
  // A negative `long` turns the fang over: the jaw passes -20 at y = -2, so the tip is at -22 and
  // points up, while the fangs of the head hang down.
  const fang = (x: number, y: number, long: number) => {
    const d = smooth([
      [x - 8, y],
      [x - 8, y],
      [x + 8, y],
      [x + 8, y],
      [x + 5, y + long * 0.6],
      [x + 1, y + long],
      [x + 1, y + long],
      [x - 5, y + long * 0.6],
    ]);
    return line(d, ink, 6) + shape(d, '#fffbe8');
  };
  const head =
    horn(34, 0, 0.84) +
    fang(146, 8, 26) +
    fang(118, 14, 18) +
    fang(92, 16, 16) +
    piece(skull, colour, line(scales(-80, 60, -90, -20), `${dark}90`, 5) + shape(smooth('170,0 110,6 50,10 0,44 -20,80 170,60'), belly)) +
    horn(0, 6, 1) +
    oval(146, -24, 8, 6, ink) +
    line('M130 -38Q146 -50 160 -34', ink, 5) +
    piece('0,44 -18,20 -44,22 -70,46 -70,46 -46,48 -50,72 -50,72 -24,60 -14,74 -14,74 6,62', fire[1]);
  const jaw =
    piece(
      '-16,-6 30,-10 80,-12 122,-12 134,4 118,26 70,40 20,36 -14,22',
      colour,
      shape(smooth('-20,16 40,22 140,6 140,60 -20,60'), belly),
    ) +
    shape(smooth('0,-4 50,-8 112,-10 100,6 50,14 10,10'), '#8a1430') +
    [108, 84, 60].map((x) => fang(x, -2, -20)).join('');
  const eyeShape = smooth('24,-50 42,-72 80,-62 100,-38 72,-26 38,-28');
  // Kept apart from the open eye because `shut` needs it too. It belongs to the eye's picture, so
  // it would disappear whenever the eye closes if `shut` did not draw it again.
  const brow = piece('2,-74 20,-96 60,-88 112,-44 112,-44 76,-54 34,-64', gold);
  const eye =
    line(eyeShape, ink, 10) +
    shape(eyeShape, '#fffbe6') +
    clipped(eyeShape, oval(68, -46, 18, 19, ball('#ffffff', `${iris} 45%`, ink)) + oval(71, -45, 6, 15, ink)) +
    oval(61, -54, 5, 5, '#ffffff') +
    brow;
  const [edge, outer, inner, heart] = fire;
  // The length shrinks half as fast as the height, so the inner flames stay long and become slim:
  // with a size of 0.42 the jet is 0.71 as long, and its tip moves from 256 to about 182. The root
  // at (0,0) stays in place for every size.
  const jet = (size: number) =>
    smooth(
      pointsOf(
        '0,0 40,-16 90,-34 140,-58 200,-74 200,-74 178,-46 236,-44 236,-44 196,-16 256,0 256,0 196,18 234,46 234,46 176,46 198,76 198,76 138,58 90,36 40,18',
      ).map(([x, y]): Point => [x * (0.5 + size / 2), y * size]),
    );
  const breath =
    line(jet(1), edge, 8) +
    shape(jet(1), outer) +
    shape(jet(0.72), inner) +
    shape(jet(0.42), heart) +
    oval(110, 0, 120, 84, glow(`${inner}60`, `${inner}00`));
  // The clouds leave the middle free and alternate between a half width of 38 and 30. Those
  // further out sit a little lower, from -10.2 at x = 60 to about -7.4 at 152.
  const dust = [-150, -104, -60, 60, 106, 152]
    .map(
      (x, i) =>
        oval(x, -12 + Math.abs(x) * 0.03, 38 - (i % 2) * 8, 26, ink) +
        oval(x, -12 + Math.abs(x) * 0.03, 33 - (i % 2) * 8, 21, ball('#ffffff', '#f4e2c8 50%', '#c09a7a')),
    )
    .join('');
  const shock = dust + shape(polygon('-190,4 -120,-2 -90,12 -40,-4 0,14 50,-4 96,12 130,-2 196,4 96,22 0,28 -96,22'), heart);

  // Each `at` is a place in the whole figure, also for limbs that hang on the head. The eye shows
  // the sum: the head's (108, -92) plus the pivot (58, -46) gives (166, -138). If the head is
  // moved, the mane, jaw, eye and breath need the same shift. The breath has depth 7.5 so that it
  // comes out between the jaw at 7 and the head at 8. It and `shock` begin hidden, with alpha 0.
  const limbs: Record<string, Limb> = {
    root: { at: [0, 0] },
    whole: { on: 'root', at: [0, 140] },
    body: { on: 'whole', at: [0, 30] },
    tail: { on: 'body', at: [-150, 20], picture: cut(tail, [0, 0]), depth: 1 },
    armFar: { on: 'body', at: [112, 4], picture: cut(arm, [0, 0]), depth: 2 },
    legFar: { on: 'body', at: [-76, 36], picture: cut(leg, [0, 0]), depth: 2 },
    spikes: { on: 'body', at: [0, 0], drawing: spikes, depth: 3 },
    torso: { on: 'body', at: [0, 0], drawing: torso, depth: 4 },
    legNear: { on: 'body', at: [-122, 42], like: 'legFar', depth: 5 },
    head: { on: 'body', at: [108, -92], scale: 1.08, depth: 8, picture: cut(head, [0, 0]) },
    mane: { on: 'head', at: [108, -92], picture: cut(mane, [0, 0]), depth: 6 },
    jaw: { on: 'head', at: [122, -66], picture: cut(jaw, [0, 0]), depth: 7 },
    eye: { on: 'head', at: [166, -138], picture: cut(eye, [58, -46]), depth: 9 },
    breath: { on: 'head', at: [250, -70], picture: cut(breath, [0, 0]), alpha: 0, depth: 7.5 },
    armNear: { on: 'body', at: [58, 6], like: 'armFar', depth: 10 },
    shock: { on: 'root', at: [40, 156], picture: cut(shock, [0, 0]), alpha: 0, depth: 11 },
  };
  const drawn = figure(limbs);
  const shut = line('M28 -42Q60 -20 98 -38', ink, 9) + brow;
  // Both spare pictures are cut at the eye's pivot, so that a swap does not shift them.
  return { ...drawn, pictures: { ...drawn.pictures, shut: cut(shut, [58, -46]), dizzy: cut(spiral(60, -44, 21, ink), [58, -46]) } };
}
