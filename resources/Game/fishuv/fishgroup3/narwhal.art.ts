/*
 * Draws a narwhal with a glowing golden horn and a constellation on its back. The star lines and
 * the star points in the body marks repeat the same seven coordinates, so they must be changed
 * together. The horn and the far flipper are painted before the body, which hides their roots, and
 * the near flipper after it. Three glints sit near the tip of the horn and two of the stars, and a
 * slight winding motion moves it all.
 */
import { clipped, dots, down, eye, glow, line, oval, pointsOf, polygon, shape, slant, smooth, strip } from '#art/draw';
import { paddle } from '#art/fish/paddle';
import { jointed } from '#art/fish/parts';
import { halo, twinkle } from '#art/fish/shine';
import { winding } from '#art/fish/winding';
import { trunk } from '#art/skeletons/trunk';

const ink = '#241a5c';
const width = 3.6;
const skin = slant('#f4f2ff', '#b4b0ff 45%', '#6c62d8');
const gold = slant('#fffbd0', '#ffd23e 45%', '#e08a10');

// The body, with a constellation on its back.
const body = trunk({
  outline: '112,12 110,-16 92,-44 54,-60 6,-60 -42,-44 -84,-20 -114,-8 -114,8 -86,22 -44,44 4,60 54,64 92,52 108,32',
  paint: down('#dcdcff', '#aaa6ff 36%', '#7a70e4'),
  ink,
  width,
  dusk: '#5a50c8',
  belly: '116,20 84,16 50,18 10,22 -40,18 -116,4',
  bellyPaint: down('#ffffff', '#e4e9ff'),
  marks:
    dots('74,-40 34,-28 -26,-46 -56,-26 -78,-8 -12,-14 36,-6 -48,-2 58,-20', '#6a50c870', 12) +
    line('M56 -42L24 -50L-6 -34L-36 -34L-66 -16M-6 -34L-26 -12M24 -50L12 -20', '#ffe98a', 2.2) +
    pointsOf('56,-42 24,-50 -6,-34 -36,-34 -66,-16 -26,-12 12,-20')
      .map(([x, y]) => halo(x, y, 11, '#fff2b0') + oval(x, y, 3.6, 3.6, '#fffbd8'))
      .join(''),
  gloss: '98,-24 84,-42 52,-54 6,-54 -40,-39 -10,-43 10,-44 50,-44 78,-32',
});

/**
 * The two base corners, 90,-20 and 106,2, lie inside the body outline. The body is painted later
 * and covers them, so the horn seems to grow out of the forehead.
 */
const horn = polygon('90,-20 216,-92 224,-94 218,-86 106,2');
/**
 * Ten curves cross the horn from its upper to its lower side. Their ends advance by 11 and -9 but
 * their starts by 12.4 and -5.4, so they shorten along the taper: the first drops 60 units, the
 * last about 28. They overshoot the edges and rely on being clipped.
 */
const grooves = Array.from(
  { length: 10 },
  (_, i) => `M${96 + i * 12.4} ${-50 - i * 5.4}Q${112 + i * 12.4} ${-26 - i * 7} ${118 + i * 11} ${10 - i * 9}`,
).join('');
/**
 * The halo lies at the bottom, then an ink stroke of which 3.6 units show outside the gold. The
 * grooves, the highlight and the small light at the tip follow in that order, since each would
 * vanish under the fill.
 */
const hornDrawing =
  halo(206, -84, 46, '#ffe9a0') +
  line(horn, ink, width * 2) +
  shape(horn, gold) +
  clipped(horn, line(grooves, '#b8600c', 3.2)) +
  line('M100 -22L206 -84', '#ffffffc0', 2.6) +
  halo(216, -90, 17, '#ffffff');

const fin = (outline: string) => paddle(outline, skin, ink, width);
/**
 * Passed false because this curve is only stroked as a mouth line, not filled.
 */
const lips = smooth('112,20 98,32 80,28', false);

/**
 * The nose of the motion is the front of the body at 112, so the horn reaches far beyond it, to
 * 224. The horn has no joint and therefore no swing of its own.
 */
export default strip(
  'narwhal',
  12,
  jointed(
    0.84,
    [
      {
        drawing: fin('-100,-8 -126,-26 -152,-47 -178,-48 -172,-24 -156,-4 -166,14 -178,34 -156,38 -128,20 -100,8'),
        joint: [-110, 0],
        swing: 16,
      },
      { drawing: fin('56,48 46,80 22,97 6,91 12,68 30,46'), joint: [40, 54], swing: 10, phase: 0.4 },
      { drawing: hornDrawing },
      { drawing: body },
      {
        drawing:
          eye(74, 0, 15, { iris: '#3a9af0', ink }) +
          oval(60, 24, 13, 8, glow('#ff6a9ad0', '#ff6a9a00')) +
          line(lips, ink, 3.6) +
          line('M62 -24Q74 -30 86 -24', ink, 3.6),
      },
      { drawing: fin('46,38 32,68 4,90 -20,91 -20,70 0,44 20,30 40,26'), joint: [25, 37], swing: 16, phase: 0.1 },
      { drawing: (time) => twinkle(214, -88, 26, time, 0.1) + twinkle(24, -50, 16, time, 0.45) + twinkle(-36, -34, 16, time, 0.75) },
    ],
    (time) => winding({ nose: 112, tail: -150, swing: 0.08, waves: 0.55, head: 0.1 }, time),
  ),
);
