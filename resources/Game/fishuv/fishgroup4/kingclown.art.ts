/*
 * Describes a crowned clownfish as plain data, from which fish makes the drawing that strip calls
 * for. The crown has no entry of its own: it is joined to the mouth line and handed over as part
 * of the face.
 */
import { line, place, slant, strip } from '#art/draw';
import { crown } from '#art/festive';
import { fish } from '#art/fish/fish';
import { stripe } from '#art/fish/marks';

/**
 * The same ink is used for the fish, its stripes and its mouth, so the outlines match.
 */
const ink = '#3a1206';
/**
 * The border of all the fins, the side fin included. The last two digits make it about three
 * quarters opaque.
 */
const edge = '#fff6c0c0';

/** The king of the clownfish. */
export default strip(
  'kingclown',
  12,
  fish({
    ink,
    body: '62,3 53,-13 34,-27 6,-32 -22,-23 -40,-10 -41,9 -22,24 6,32 36,26 55,14',
    skin: ['#fff6a0', '#ffd23e 40%', '#f0a01a'],
    finPaint: slant('#d48aff', '#9a4af0', '#5a1ab0'),
    fins: [
      { root: '-36,-9 -36,9', tips: '-56,-30 -74,-26 -66,0 -74,26 -56,30', beat: 5, border: edge },
      { root: '20,-26 -24,-18', tips: '10,-45 -2,-50 -16,-44 -30,-44 -42,-32', notch: 0.14, border: edge },
      { root: '0,28 -26,18', tips: '-8,46 -22,47 -38,34', border: edge },
    ],
    side: [{ root: '14,8 10,19', tips: '0,3 -11,11 -9,24 3,27', beat: 22, border: edge }],
    marks:
      stripe(17, 9, { ink, paint: '#f0302a' }) +
      stripe(-18, 9, { ink, paint: '#f0302a' }) +
      stripe(-42, 5, { ink, bow: 3, paint: '#f0302a' }),
    eye: [41, -6, 8.5],
    face: line('M60 8Q54 14 46 12', ink, 2.4) + place(35, -37, crown(34), { angle: 14 }),
  }),
);
