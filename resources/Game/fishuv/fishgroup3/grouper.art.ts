/*
 * Draws a heavy grouper with spotted skin, thick lips and a gold ring through the lower one. The
 * tail, the long back frill and the lower fins lie behind the body; the mouth, eye and veil-like
 * side fin lie in front. The mouth is built in layers: a dark opening, then the lower lip that
 * swings, then the upper lip that has no joint of its own. One gentle sway moves the whole list of
 * parts.
 */
import { dots, down, eye, glow, line, lines, oval, shape, slant, smooth, solid, strip, tube } from '#art/draw';
import { drawFin } from '#art/fish/fin';
import { frill } from '#art/fish/frill';
import { jointed } from '#art/fish/parts';
import { twinkle } from '#art/fish/shine';
import { sway } from '#art/fish/sway';
import { veil } from '#art/fish/veil';
import { trunk } from '#art/skeletons/trunk';

const ink = '#420a1c';
const width = 3.6;
const red = slant('#ff9a5a', '#e8343a 50%', '#9a1238');
const lips = slant('#ffd0a8', '#ff8a78 45%', '#d8405a');
const gold = slant('#fffbd0', '#ffd23e 45%', '#d9820f');

/**
 * The same places are used for three layers of dots with sizes 13, 8.5 and 3.4. The largest and
 * darkest must come first, so that it remains as a rim around the blue dot and its pale centre.
 */
const spots =
  '20,-44 -6,-52 -34,-42 44,-52 -12,-28 -40,-16 -64,-26 14,-16 -16,0 -46,10 -74,0 -92,-10 -26,28 6,44 -54,34 -90,12 34,-30 -2,18';
/**
 * The line among the marks borrows ink with two alpha digits added, so ink has to remain a
 * six-digit hex colour.
 */
const body = trunk({
  outline: '122,0 112,-22 88,-48 46,-68 0,-71 -48,-57 -90,-30 -116,-18 -116,20 -90,32 -48,58 0,76 46,80 86,70 112,50 124,28',
  paint: down('#ff8a4a', '#ec3c38 42%', '#b81c3c'),
  ink,
  width,
  dusk: '#a01c3a',
  belly: '126,36 90,40 50,50 0,58 -60,46 -120,20',
  bellyPaint: down('#ffb45a', '#ffd98a'),
  marks: dots(spots, '#6a0c30', 13) + dots(spots, '#58d8ff', 8.5) + dots(spots, '#d8faff', 3.4) + line('M52 -34Q26 4 48 46', `${ink}90`, 4),
  gloss: '104,-24 84,-42 46,-60 0,-63 -48,-50 -88,-25 -48,-38 0,-49 44,-46 80,-32',
});

const upper = smooth(tube('74,14,4 92,8,10 112,2,13 132,4,11 140,10,5'));
/**
 * The back end of this lip lies at 70,24, close to the joint 72,22 that it swings about. Moving
 * one without the other would make the jaw slide away from the corner of the mouth.
 */
const lower = smooth(tube('70,24,4 90,30,11 114,32,15 136,26,12 146,18,5'));

/**
 * The three separate fins take the default notch. The back frill has its own value of 0.3 but
 * repeats the same border colour, so a new border has to be set in both places, and on the hem of
 * the side fin.
 */
const fin = (root: string, tips: string, notch = 0.08) =>
  drawFin({ root, tips, notch, border: '#ffd867', rays: `${ink}70` }, red, ink, width);

/**
 * An open loop whose ends, at 126,36 and 132,37, rest on the lower lip. It shares a part with that
 * lip and so follows the jaw. The gold stroke of 4.6 over ink of 9 leaves an edge of 2.2 on either
 * side.
 */
const ring = 'M126 36C112 44 114 62 126 63C139 63 141 46 132 37';

/**
 * The order of the parts is the order of painting. The dark mouth must follow the body and precede
 * both lips, or it would be hidden or would cover them.
 */
export default strip(
  'grouper',
  12,
  jointed(
    0.84,
    [
      { drawing: fin('-112,-16 -112,18', '-140,-38 -158,-26 -164,0 -158,28 -140,40'), joint: [-112, 0], swing: 8 },
      {
        drawing: frill({
          root: '56,-62 0,-68 -48,-54 -92,-27',
          tips: '44,-88 26,-96 8,-98 -10,-98 -28,-94 -46,-88 -64,-80 -84,-68 -100,-50 -104,-34',
          notch: 0.3,
          paint: red,
          ink,
          width,
          border: '#ffd867',
        }),
      },
      { drawing: fin('-36,60 -84,34', '-56,88 -80,86 -98,70 -102,46'), joint: [-60, 48], swing: 7 },
      { drawing: fin('36,78 10,76', '22,104 -2,108 -14,94'), joint: [22, 77], swing: 10 },
      { drawing: body },
      { drawing: shape(smooth('74,16 110,8 138,12 142,20 110,28 76,24'), '#4a0620') },
      { drawing: solid(lower, lips, ink, width * 0.9) + lines(ring, [ink, 9], [gold, 4.6]), joint: [72, 22], swing: 3.5, soft: 0 },
      { drawing: solid(upper, lips, ink, width * 0.9) },
      {
        drawing:
          eye(78, -20, 13, { iris: '#ffc82e', ink }) +
          shape(smooth('62,-22 64,-34 78,-38 92,-34 95,-24 95,-24 78,-27 62,-22'), '#c92a34') +
          line('M61 -21Q78 -30 96 -23', ink, 4) +
          oval(60, 8, 12, 9, glow('#ffb07ab0', '#ffb07a00')),
      },
      {
        drawing: veil({
          root: [36, 22],
          angle: 172,
          spread: 120,
          length: 62,
          rays: 6,
          paint: red,
          ink,
          width: 3,
          hem: '#ffd867',
          fold: '#7a0a3050',
        }),
        joint: [36, 22],
        swing: 18,
        phase: 0.2,
      },
      { drawing: (time) => twinkle(120, 60, 16, time, 0.4) },
    ],
    (time) => sway({ nose: 140, tail: -164, swing: 0.12, waves: 0.5 }, time),
  ),
);
