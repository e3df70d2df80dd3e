/*
 * Describes a lionfish, whose large side fin has a banded paint and a ray colour of its own, while
 * the other fins name no paint. Red stripes cover the body from x 36 back to x -56.
 */
import { line, slant, strip } from '#art/draw';
import { fish } from '#art/fish/fish';
import { stripe } from '#art/fish/marks';

const ink = '#4a0d12';
const red = { paint: '#b3202a', bow: 10 };
/**
 * The stripes alternate between 7 and 4, beginning with 7 at x 36, and are joined into one drawing
 * for `marks`.
 */
const bars = [36, 22, 9, -4, -17, -30, -43, -56].map((x, i) => stripe(x, i % 2 ? 4 : 7, red)).join('');

/**
 * Each red band has the same colour at two stops, from 27% to 36% and from 60% to 70%, which keeps
 * it even. The 5% on either side blend into the pale colours; a wider gap would blur the bands.
 */
const banded = slant(
  '#fff0dc',
  '#ffd9bd 22%',
  '#d8323c 27%',
  '#d8323c 36%',
  '#ffe0c4 41%',
  '#ffc9a6 55%',
  '#cf2b36 60%',
  '#cf2b36 70%',
  '#ffcfae 75%',
  '#f08a70',
);

export default strip(
  'lionfish',
  12,
  fish({
    ink,
    body: '84,8 76,-6 56,-21 28,-27 -4,-25 -36,-14 -62,-8 -62,8 -36,15 -2,26 30,29 60,24 78,17',
    skin: ['#ffb38a', '#ffe3c8 45%', '#fff2e0'],
    finPaint: slant('#ffd7a8', '#f9694f 50%', '#c3202e'),
    fins: [
      { root: '-56,-7 -56,8', tips: '-84,-22 -94,-12 -96,2 -92,15 -82,24', beat: 6 },
      { root: '44,-20 -22,-18', tips: '50,-56 34,-68 16,-74 -3,-74 -22,-68 -38,-56 -48,-40', notch: 0.62, beat: 7 },
      { root: '-20,18 -48,10', tips: '-34,42 -50,42 -62,30', notch: 0.2 },
      { root: '38,24 14,24', tips: '34,54 18,60 2,56', notch: 0.4, beat: 10 },
    ],
    side: [
      { root: '26,2 18,18', tips: '0,-26 -22,-20 -38,-4 -42,16 -34,34 -16,46 4,48', notch: 0.42, beat: 12, paint: banded, rays: '#8a1420' },
    ],
    marks: bars,
    eye: [58, -5, 8.5],
    iris: '#ffb02e',
    face: line('M82 12Q74 17 66 14', ink, 2.4) + line('M60 -17L64 -30M74 16L80 27', ink, 3.4),
  }),
);
