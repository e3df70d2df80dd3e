/*
 * Describes a lanternfish with open jaws and a lamp on a stalk. The body's outline runs inwards to
 * x 38 between the jaws, and `mouth` lies in that gap. In the face, the order counts: the stalk
 * comes first, then the wide glow, and then the lamp at the same centre, which covers the stalk's
 * end.
 */
import { dots, glow, line, lines, outlined, oval, shape, slant, strip } from '#art/draw';
import { fish } from '#art/fish/fish';
import { scales } from '#art/fish/marks';

const ink = '#1c0d33';
/**
 * The dark throat has to come first, because both rows of teeth are painted over it. The upper row
 * hangs from about y -12, and the lower one stands on about y 22.
 */
const mouth =
  shape('M78 -12L36 2L40 26L92 16Z', '#3a0a2c') +
  outlined('M80 -12L77 6L69 -6L64 9L57 -3L52 9L46 0L42 -6Z', '#f6ffe8', ink, 2) +
  outlined('M90 22L84 5L76 19L68 7L62 21L55 10L50 21L44 24Z', '#f6ffe8', ink, 2);

export default strip(
  'lanternfish',
  12,
  fish({
    ink,
    body: '81,-10 81,-10 72,-28 44,-40 8,-42 -26,-28 -52,-9 -52,9 -28,28 6,43 44,46 76,38 93,14 93,14 76,20 54,19 38,4 38,4 60,-3',
    skin: ['#b58cff', '#8a54ee 45%', '#e2c8ff'],
    finPaint: slant('#e0c0ff', '#a26af0', '#6a35c0'),
    rim: '#7df3e6',
    fins: [
      { root: '-48,-8 -48,8', tips: '-74,-26 -84,-22 -72,0 -84,22 -74,26', beat: 6 },
      { root: '-4,-38 -36,-20', tips: '-16,-56 -30,-56 -42,-46 -50,-30', notch: 0.2 },
      { root: '-6,38 -36,20', tips: '-22,54 -36,50 -48,34', notch: 0.2 },
    ],
    side: [{ root: '10,8 6,22', tips: '-8,2 -18,12 -15,26 -3,30', beat: 24 }],
    behind: mouth,
    marks: scales([-38, -36], [24, 36], 18, '#d9c2ff50') + dots('-36,2 -22,6 -8,2 -28,-10 -12,-14', '#7df3e6', 4.5),
    eye: [46, -17, 10],
    iris: '#ffd23e',
    face:
      lines('M40 -40C46 -72 82 -78 92 -54', [ink, 6], ['#8f62ea', 2.6]) +
      oval(93, -46, 26, 26, glow('#fffbd0', '#ffe96a80 40%', '#ffe96a00')) +
      outlined(
        'M93 -57C101 -57 104 -50 104 -46C104 -39 99 -35 93 -35C87 -35 82 -39 82 -46C82 -51 86 -57 93 -57Z',
        glow('#fff', '#fff27a', '#ffc22e'),
        ink,
        2.4,
      ) +
      line('M34 -30Q48 -33 57 -24', ink, 4),
  }),
);
