/*
 * Describes a blue tang as data for `fish`: outline, paints, fins, markings and face. The head
 * points to the right, with the eye at x 52, and the tail's tips reach back to x -84.
 */
import { line, palette, shape, slant, strip } from '#art/draw';
import { fish } from '#art/fish/fish';

const ink = palette.blueInk;
/**
 * The tail, the side fin and the small mark at the tail's root share this paint, so they change
 * together. The other two fins name no paint of their own.
 */
const yellow = slant('#fff27a', '#ffc81f', '#e88a08');

export default strip(
  'bluetang',
  12,
  fish({
    ink,
    body: '76,5 70,-9 54,-27 22,-39 -16,-35 -46,-17 -58,-6 -58,6 -46,17 -16,35 22,38 54,26 70,13',
    skin: ['#6fd0ff', '#2f86ff 35%', '#2450e0'],
    finPaint: slant('#5fc0ff', '#2a62ea', '#1b2f9e'),
    fins: [
      { root: '-54,-7 -54,7', tips: '-84,-31 -78,-15 -73,0 -78,15 -84,31', beat: 4, paint: yellow },
      { root: '46,-27 -46,-13', tips: '32,-45 8,-52 -18,-48 -38,-38 -54,-24' },
      { root: '20,32 -46,13', tips: '6,49 -18,47 -38,37 -54,23' },
    ],
    side: [{ root: '24,4 20,16', tips: '6,-2 -3,7 -2,18 8,24', beat: 24, paint: yellow }],
    marks:
      shape(
        'M52 -16C40 -40 -20 -52 -70 -10L-70 10C-50 12 -30 20 -8 18C6 17 10 8 4 0C-4 -8 -14 2 -26 2C-38 2 -40 -12 -24 -18C0 -26 30 -18 44 -2Z',
        '#101a52',
      ) + shape('M-70 -5C-56 -6 -44 -3 -36 0C-44 3 -56 6 -70 5Z', yellow),
    eye: [52, -6, 9],
    face: line('M74 9Q68 15 61 13', ink, 2.5),
  }),
);
