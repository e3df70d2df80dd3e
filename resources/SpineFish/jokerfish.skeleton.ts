/*
 * Draws a fish dressed as a jester, whose tail and fins are playing cards, and exports it as a
 * `swimmer`. `card` makes a picture for a sign, and `tail` turns five signs into fanned parts
 * named `card0` to `card4`. Those names matter beyond the tail: the two fins borrow pictures by
 * them, and `own` moves the same bones to shuffle the fan.
 */
import { ball, blend, line, lines, oval, polygon, shape, slant, smooth } from '#art/draw';
import { cut } from '#art/skeletons/cut';
import { eyes } from '#art/skeletons/faces';
import { ease } from '#art/skeletons/motion';
import { moulded } from '#art/skeletons/moulded';
import { at } from '#art/skeletons/points';
import { swimmer } from '#art/skeletons/swimmer';
import { trunk } from '#art/skeletons/trunk';

const ink = '#2c0c48';
const width = 3.6;
const violet = slant('#f0ccff', '#a044e8 42%', '#4a128e');
const gold = slant('#fffbd0', '#ffcf3a 45%', '#c4640f');
const red = slant('#ffb0a0', '#f0344a 42%', '#8f0c34');
const piece = moulded({ ink, width });

const signs = {
  heart: ['0,12 -11,0 -11,-8 -5,-11 0,-6 0,-6 5,-11 11,-8 11,0 0,12', '#e8203c'],
  spade: ['0,-13 0,-13 11,-1 10,7 3,6 5,12 -5,12 -3,6 -10,7 -11,-1', '#1d1038'],
  diamond: ['0,-13 0,-13 9,0 9,0 0,13 0,13 -9,0 -9,0', '#e8203c'],
  club: ['0,-13 6,-8 4,-2 11,-1 10,7 3,6 5,12 -5,12 -3,6 -10,7 -11,-1 -4,-2 -6,-8', '#1d1038'],
} as const;
/** A playing card. It lies flat to the left of (0,0), where it is held. */
const card = (sign: keyof typeof signs) => {
  // The sign fixes both the outline and the colour, and `keyof typeof signs` rejects a sign that
  // the table lacks.
  const [points, colour] = signs[sign];
  const sheet = smooth('4,-28 4,-28 -94,-36 -102,-30 -102,30 -94,36 4,28 4,28');
  // Scales the sign about its own centre first and then moves it to (x, y). The heart's lowest
  // point, 0,12, at size 1.5 and placed at (-50, 0) ends up at (-50, 18).
  const mark = (x: number, y: number, size: number) =>
    shape(
      smooth(
        at(
          x,
          y,
          points.split(' ').map((point) => point.split(',').map((value) => Number(value) * size) as [number, number]),
        ),
      ),
      colour,
    );
  return (
    line(sheet, ink, width * 2) +
    shape(sheet, slant('#ffffff', '#fffaf0 60%', '#e0d0f0')) +
    line(smooth('0,-22 0,-22 -88,-29 -95,-25 -95,25 -88,29 0,22 0,22'), '#e0a83a', 2.6) +
    mark(-50, 0, 1.5) +
    mark(-82, -17, 0.62) +
    mark(-82, 17, 0.62)
  );
};

/**
 * Lays out four rows of ten diamonds, with odd columns half a diamond lower. For i = 13, column 3
 * of row 1, the centre is x = -150 + 90 = -60 and y = -66 + 44 + 22 = 0. Colours change after
 * every two diamonds, and as ten is not a multiple of four, neighbouring rows start with different
 * colours.
 */
const checks = Array.from({ length: 40 }, (_, i) => {
  const [x, y] = [-150 + (i % 10) * 30, -66 + Math.floor(i / 10) * 44 + (i % 2) * 22];
  return shape(
    polygon([
      [x, y - 22],
      [x + 15, y],
      [x, y + 22],
      [x - 15, y],
    ]),
    i % 4 < 2 ? '#ffd23ad0' : '#f0344ac0',
  );
}).join('');
/**
 * The pale face is drawn over the checks and hides them at the front. The ink line repeats the
 * face's rear edge, so the two lists of points must change together.
 */
const body = trunk({
  outline: '132,8 122,-30 92,-58 46,-72 -4,-68 -52,-48 -92,-22 -118,-8 -118,10 -92,22 -52,46 -4,64 46,68 92,56 122,36',
  paint: violet,
  ink,
  dusk: '#c0489a',
  width,
  marks:
    checks +
    shape(smooth('160,-80 92,-80 62,-40 58,0 66,44 96,80 160,80'), slant('#ffffff', '#fff2dc 50%', '#ffc8a8')) +
    line(smooth('92,-80 62,-40 58,0 66,44 96,80', false), ink, 5),
  gloss: '84,-48 44,-60 -6,-56 -70,-30 -6,-44 44,-48',
});

const bell = (x: number, y: number) =>
  oval(x, y, 12, 12, ink) +
  oval(x, y, 8.6, 8.6, ball('#fffbd0', '#ffcf3a 50%', '#c4640f')) +
  line(`M${x - 6} ${y + 2}L${x + 6} ${y + 2}`, ink, 2.4);
/**
 * The brim comes last, to cover the lower ends of the three horns, and the bells come after the
 * horns so that they sit on top of the tips.
 */
const hat =
  piece('46,-60 40,-96 20,-124 -14,-130 -42,-110 -42,-110 -16,-104 -2,-84 4,-56', red) +
  piece('92,-54 108,-92 134,-108 164,-98 176,-74 176,-74 152,-80 134,-66 122,-38', slant('#b0f0ff', '#2f9af0 42%', '#123a98')) +
  piece('34,-58 44,-104 70,-142 70,-142 94,-104 104,-54', gold) +
  bell(-46, -102) +
  bell(180, -66) +
  bell(70, -150) +
  piece('0,-62 40,-78 92,-70 130,-40 126,-28 88,-54 40,-62 6,-48', slant('#ffffff', '#f0e0ff 50%', '#b090e0'));

const smile = smooth('126,16 104,29 84,26 72,12 84,33 104,44 122,34');
/**
 * The rest angles run from 44 down to -44 in steps of 22, and the lag grows from 0.6 to 0.84, so a
 * wave passes through the fan. The last card reuses the picture of `card0`, which works because
 * both are spades; its own entry in the list is not drawn.
 */
const tail = (['spade', 'heart', 'club', 'diamond', 'spade'] as const).map((sign, i) => [
  `card${i}`,
  {
    joint: [-112, 0] as const,
    behind: true,
    angle: 44 - i * 22,
    flap: 11,
    lag: 0.6 + i * 0.06,
    ...(i === 4 ? { like: 'card0' } : { picture: cut(card(sign)) }),
  },
]);

/**
 * The collar's x grows with the distance from the middle, from about 58 at y = 8 to 64 at y = -56,
 * which bends the row of beads along the edge of the face.
 */
export default swimmer({
  body,
  beat: 1,
  swing: 24,
  waves: 0.5,
  spine: '30,0 8,0 -14,0 -36,0 -58,0 -80,0 -100,0',
  parts: {
    ...Object.fromEntries(tail),
    farFin: { like: 'card1', joint: [40, 50], angle: 96, scale: 0.6, behind: true, flap: 14, lag: 0.4 },
    collar: {
      drawing: [-56, -36, -14, 8, 30, 50]
        .map(
          (y, i) =>
            oval(57 + Math.abs(y) * 0.12, y, 19, 15, ink) +
            oval(
              57 + Math.abs(y) * 0.12,
              y,
              15.4,
              11.4,
              i % 2 ? ball('#fffbd0', '#ffcf3a 55%', '#e0822e') : ball('#ffffff', '#f0e0ff 55%', '#b090e0'),
            ),
        )
        .join(''),
      joint: [60, 0],
    },
    grin: {
      drawing:
        lines(smile, [ink, 13], ['#f0344a', 8]) +
        shape(smile, '#fff') +
        line('M90 31L90 39M104 31L104 43M116 26L116 37', '#b8a0c8', 2.2) +
        oval(78, 6, 10, 7, '#ff5a7a90'),
      joint: [100, 26],
    },
    patch: { drawing: shape(polygon('98,-46 112,-12 98,22 84,-12'), '#a044e8'), joint: [98, -12] },
    eye: eyes(98, -12, 15, { ink, iris: '#3ad08a', skin: blend('#ffe8f0', '#a044e8', 0.4) }),
    nose: { drawing: oval(134, 2, 14, 14, ink) + oval(134, 2, 10.6, 10.6, ball('#ffffff', '#ff5a5a 40%', '#b01030')), joint: [134, 2] },
    hat: { drawing: hat, joint: [66, -58], flap: 5, lag: 0.3 },
    fin: { like: 'card3', joint: [22, 30], angle: 58, scale: 0.74, flap: 18, lag: 0.2 },
  },
  // These angles add to the rest angles of the fan. At 60% of the loop `card0` gets -38 on top of
  // 44 and `card4` gets 38 on top of -44, which leaves 6 and -6: the fan is nearly shut. At 76%
  // they get 12 and -12, so it opens wider than at rest. The 2 is the index of the middle card, so
  // another number of cards needs a new middle and a longer list here.
  own: ({ run }) => ({
    // The fish shuffles its cards: the fan closes and opens.
    run: {
      bones: Object.fromEntries(
        [0, 1, 2, 3, 4].map((i) => [
          `card${i}`,
          {
            angle: ease(
              0,
              0,
              run * 0.2,
              6,
              run * 0.35,
              -4,
              run * 0.5,
              5,
              run * 0.6,
              (i - 2) * 19,
              run * 0.66,
              (i - 2) * 19,
              run * 0.76,
              (2 - i) * 6,
              run * 0.86,
              0,
              run,
              0,
            ),
          },
        ]),
      ),
    },
  }),
});
