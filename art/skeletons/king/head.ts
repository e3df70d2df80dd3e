/*
 * Draws the king's head and what hangs on it, in the coordinates that parts.ts uses for the
 * joints. The jaw, crown, eyes, flames and kelp are strings of their own so that they can move
 * apart from the skull.
 */
import { ball, down, glow, line, oval, type Points, pointsOf, shape, slant, smooth, tube } from '../../draw';
import { at, symmetric } from '../points';
import { bonePaint, goldPaint, ink, piece, width } from './look';

const skull = smooth(symmetric('0,-268 -46,-262 -84,-232 -94,-190 -82,-158 -74,-140 -60,-126 -50,-122 -46,-104 -20,-98'));
/**
 * Both sockets are joined into one path, so a single fill and a single line draw the pair.
 */
const sockets = [1, -1].map((side) => smooth(at(0, 0, '16,-176 30,-198 58,-198 70,-176 56,-152 28,-152', side))).join('');
const cheeks = 'M-86 -150Q-60 -136 -48 -118M86 -150Q60 -136 48 -118';
const crack = 'M52 -252L40 -232L52 -222L42 -206';
const brows = 'M-78 -206Q-46 -216 -16 -190M78 -206Q46 -216 16 -190';

/** Teeth of the same shape at several places. `golden` is the number of a golden tooth. */
const teeth = (places: Points, form: Points, golden?: number) =>
  pointsOf(places)
    .map(([x, y], i) => {
      const d = smooth(at(x, y, form));
      // `golden` counts from 0, so 3 in the head gilds the fourth tooth, at (8,-106). When it is
      // left out it equals no index, and all teeth are ivory.
      return line(d, ink, 6) + shape(d, i === golden ? goldPaint : '#fffbe8');
    })
    .join('');

export const head =
  piece(skull, bonePaint, { marks: line(cheeks, '#a9784a80', 5) + line(crack, '#8a5a3a', 4) }) +
  shape(sockets, down('#1a0830', '#4a1466')) +
  line(sockets, '#7a4a30', 3) +
  shape(smooth('0,-146 -11,-126 -11,-126 0,-130 11,-126 11,-126'), '#2a0f3e') +
  line(brows, ink, 9) +
  teeth('-36,-110 -22,-106 -7,-106 8,-106 23,-110', '0,0 0,0 13,0 13,0 12,18 6,22 1,18', 3);

export const jaw =
  piece(smooth(symmetric('0,-66 -26,-67 -48,-80 -62,-112 -62,-112 -50,-112 -40,-98 -22,-92')), bonePaint) +
  teeth('-30,-90 -16,-90 -1,-90 14,-90', '0,0 0,0 2,-12 11,-12 13,0 13,0');

/**
 * The highlight scales with the radius and sits up and to the left: for r = 13 it is 3.9 left of
 * the centre and 4.55 above it.
 */
const gem = (x: number, y: number, r: number, ...colours: string[]) =>
  oval(x, y, r + 4, r + 4, ink) + oval(x, y, r, r, ball('#fff', ...colours)) + oval(x - r * 0.3, y - r * 0.35, r * 0.3, r * 0.22, '#fff');
/**
 * Only the left half and the middle tip. The pearls below are placed by hand at these tips, so
 * (-52,-334) here goes with (-52,-336) there.
 */
const spikes = '-84,-234 -84,-234 -104,-304 -104,-304 -66,-276 -66,-276 -52,-334 -52,-334 -22,-284 -22,-284 0,-352';
const pearls = pointsOf('-104,-306 -52,-336 0,-356 52,-336 104,-306').map(([x, y]) => gem(x, y, 8, '#fff6ff 40%', '#c9a8e0'));

/**
 * After the mirrored spikes the outline has arrived at the right, so the lower edge is listed from
 * right to left.
 */
export const crown =
  piece(smooth([...symmetric(spikes), ...pointsOf('46,-250 0,-256 -46,-250')]), goldPaint, { rim: '#ffe9a0a0' }) +
  line('M-80 -246Q-44 -262 0 -266Q44 -262 80 -246', '#8a430a', 4) +
  gem(0, -290, 13, '#ff5a7a 45%', '#8f0f3a') +
  gem(-50, -282, 9, '#4fe0ff 45%', '#0a5fa0') +
  gem(50, -282, 9, '#4fe0ff 45%', '#0a5fa0') +
  pearls.join('');

/**
 * Drawn for the left socket, at the same place as its joint; the right eye reuses this picture
 * through `like`.
 */
export const eye = oval(-42, -175, 14, 16, ball('#ffffff', '#9dfff2 45%', '#19c8e8')) + oval(-46, -181, 4.5, 4.5, '#fff');
export const flame = oval(-42, -175, 46, 46, glow('#7dfff0d0', '#2fd8ff60 45%', '#2fd8ff00'));

/** Hair of kelp on one side of the head. */
export const kelp = (side: number) =>
  [
    '78,-200,15 108,-150,18 104,-96,15 122,-48,12 112,0,3',
    '78,-200,15 113,-138,18 115,-72,15 138,-12,12 133,48,3',
    '78,-200,15 103,-142,18 95,-80,15 108,-24,12 93,32,3',
  ]
    .map((strand) => {
      const d = smooth(at(0, 0, tube(strand), side));
      return line(d, ink, width * 2) + shape(d, slant('#a8f07a', '#2fae6a 45%', '#0c5a55'));
    })
    .join('');
