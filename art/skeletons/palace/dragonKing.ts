/*
 * Draws the dragon king as separate SVG strings, one for each part that can be placed by itself.
 * Nearly all of them are built with the same few helpers: `piece` for outlined solid parts,
 * `thread` for open curves and `gem` for jewels. Within a string, what comes later covers what
 * comes before, so the order of the terms decides which edges are hidden. The constants are
 * evaluated from top to bottom on loading, so paints and helpers must stand above the parts that
 * use them.
 */
import { ball, down, eachSide, glow, line, lines, oval, type Points, shape, slant, smooth, tube } from '../../draw';
import { scales } from '../../fish/marks';
import { moulded } from '../moulded';
import { at, symmetric } from '../points';

// The old king of the sea looks at the player. His belt is at (0,0).

export const ink = '#2a0f2e';
export const width = 4;
const hide = slant('#c8fff0', '#2fb8b0 42%', '#0d5278');
const gold = slant('#fffbd0', '#ffcf3a 45%', '#c4640f');
const robe = slant('#fff0a0', '#ffb52a 42%', '#c2520f');
const lining = slant('#ff9a80', '#dc2a3c 48%', '#7f0a2a');
const hair = slant('#ffffff', '#e4f0fc 50%', '#9ab4dc');
const bone = slant('#fffbe0', '#ffd98a 50%', '#b8702a');
const piece = moulded({ ink, width });
/**
 * `false` leaves the curve open, so a thread ends at its last point instead of running back to the
 * first.
 */
const thread = (points: Points, colour: string, size = 3.4) => line(smooth(points, false), colour, size);
/**
 * The ink is a disc below the stone, so a gem takes up `r` + 3.4 on every side. `colour` must be a
 * plain colour, because a gradient position is appended to it.
 */
const gem = (x: number, y: number, r: number, colour: string, dusk: string) =>
  oval(x, y, r + 3.4, r + 3.4, ink) + oval(x, y, r, r, ball('#ffffff', `${colour} 45%`, dusk));

/**
 * Groups of x, y and thickness, from the belt to the end of the tail. The thickness falls from 40
 * at x = 0 to 8 at x = -280. The drawing below is made from this same line, so the two can't drift
 * apart.
 */
export const tailLine = '30,0,38 0,0,40 -40,0,39 -90,0,35 -140,0,29 -190,0,22 -230,0,15 -262,0,10 -280,0,8';
const tailShape = smooth(tube(tailLine));
/**
 * The ink is a line along the edge, twice as wide as needed, because the body then covers its
 * inner half and leaves 4 outside. `moulded` gets a width of 0.01, so that it adds practically no
 * second outline. The body repeats the three colours of `hide` with another direction, so a change
 * of colour belongs in both places.
 */
export const tail =
  line(tailShape, ink, width * 2) +
  moulded({ ink, width: 0.01 })(
    tube(tailLine),
    down('#c8fff0', '#2fb8b0 42%', '#0d5278'),
    scales([-290, -60], [50, 30], 17, '#0d527890') + thread('60,30 -60,30 -140,22 -220,12 -290,6', '#ffe6a0', 20),
  ) +
  shape(smooth('10,-27 -60,-27 -140,-19 -230,-7 -140,-13 -60,-18'), '#ffffff80');
/**
 * The outline reaches 14 to the right of (0,0), which leaves an overlap with whatever the tuft is
 * attached to at that point.
 */
export const tuft = piece(
  '14,-8 -6,-30 -40,-50 -92,-56 -92,-56 -72,-38 -112,-30 -136,-12 -136,-12 -98,-8 -84,4 -120,22 -132,44 -132,44 -90,34 -70,36 -78,60 -78,60 -40,46 -8,28 14,8',
  slant('#fff6c0', '#ffb03a 45%', '#e0402e'),
  thread('0,0 -50,-14 -110,-16', '#a8183090', 4) +
    thread('0,0 -40,-28 -80,-46', '#a8183090', 4) +
    thread('0,0 -60,12 -114,34', '#a8183090', 4),
);
export const spike = piece('18,0 18,0 8,-26 -20,-44 -20,-44 -16,-20 -22,0 -22,0', slant('#fff6c0', '#ffb03a 45%', '#e0402e'));

/**
 * The lining lies at the back, then come the two halves of the robe, then the blue cloth. At the
 * waist the halves leave a gap from -12 to 12, which the cloth covers with its 44. Further down
 * the halves part, for example to x = 34 at y = 110, and there the lining shows beside the cloth.
 */
export const skirt =
  piece(
    '-56,0 56,0 78,60 108,120 140,164 140,164 110,176 78,160 40,176 0,160 -40,176 -78,160 -110,176 -140,164 -140,164 -108,120 -78,60',
    lining,
    line('M-30 10L-70 180M0 10L0 180M30 10L70 180', '#5c062080', 6),
  ) +
  eachSide((side) =>
    piece(
      at(0, 0, '12,0 58,-4 84,54 112,112 150,150 122,166 92,146 62,158 34,110 18,50', side),
      robe,
      scales([-150, 0], [150, 170], 21, '#c2520f48') +
        thread(at(0, 0, '14,6 28,64 44,112 66,140 92,128 122,146 146,142', side), '#fff6c0', 6),
    ),
  ) +
  piece(
    '-22,6 22,6 26,70 16,130 0,150 0,150 -16,130 -26,70',
    slant('#8ad8ff', '#2a70d8 45%', '#142a7a'),
    thread('-14,12 -17,70 -8,122 0,134 8,122 17,70 14,12', '#ffe27a', 4.4) + thread('0,100 -9,88 0,76 9,64 0,52 -9,40 0,28', '#ffe27a', 5),
  );

/**
 * The mirror consists of three discs around (0,-34): the radii 29, 25 and 18 leave 4 of ink and 7
 * of gold around the glass. The belt is drawn after the robe and covers its lower edge, and its
 * gems come last.
 */
export const chest =
  piece(
    symmetric('0,-112 -44,-108 -76,-90 -80,-54 -64,-16 -58,6 0,12'),
    robe,
    scales([-90, -120], [90, 20], 21, '#c2520f48') + eachSide((side) => thread(at(0, 0, '14,-116 30,-70 8,-20', side), '#fff6c0', 6)),
  ) +
  piece('-24,-116 24,-116 30,-80 12,-44 0,-28 0,-28 -12,-44 -30,-80', lining) +
  oval(0, -34, 29, 29, ink) +
  oval(0, -34, 25, 25, ball('#fffbd0', '#ffcf3a 50%', '#c4640f')) +
  oval(0, -34, 18, 18, ball('#ffffff', '#6fd0ff 40%', '#1a4ab8')) +
  thread('-9,-28 0,-22 9,-30 4,-40 -4,-36 -2,-30', '#fffbe0', 4) +
  piece(symmetric('0,-8 -60,-14 -66,2 -62,18 0,24'), gold, thread('-62,2 0,10 62,2', '#b8560c', 4)) +
  gem(0, 8, 13, '#ff5a7a', '#a80838') +
  eachSide((side) => gem(side * 36, 4, 6, '#5ff0ff', '#1a78d0'));

/** Plates over the collar, like the petals of a lotus. */
export const collar = eachSide(
  (side) =>
    piece(
      at(0, 0, '18,-124 60,-128 108,-108 126,-74 126,-74 100,-72 88,-54 88,-54 66,-70 46,-62 46,-62 30,-86', side),
      gold,
      thread(at(0, 0, '34,-108 70,-104 104,-82', side), '#fff6c0', 5) + thread(at(0, 0, '34,-94 58,-84 82,-66', side), '#b8560c', 4),
    ) + gem(side * 74, -92, 8, '#ff5a7a', '#a80838'),
);

/** An arm that points to the right from its shoulder at (0,0). The claw is 112 away from there. */
export const arm =
  piece(
    '70,-14 96,-16 108,-26 122,-22 126,-10 142,-10 142,-10 132,2 140,14 140,14 122,14 114,26 114,26 104,16 90,16 70,16',
    hide,
    thread('104,-4 126,-8', '#0d5278', 3.4) + thread('104,6 122,8', '#0d5278', 3.4),
  ) +
  piece('84,-28 88,-2 84,26 92,74 64,100 30,86 8,40 -10,20 -6,-18 30,-30', lining) +
  piece(
    '78,-32 76,0 68,28 74,76 48,90 18,70 -6,28 -22,6 -14,-24 24,-36',
    robe,
    scales([-30, -40], [90, 100], 21, '#c2520f48') + thread('76,-28 64,28 69,78', '#fff6c0', 9),
  );

/**
 * A curl that winds inwards around (x,y), with all its points in proportion to `r`. With `r` 12 it
 * starts at (-12,4.8), passes over the top to (7.2,3.6) and ends at (-2.4,0). A `side` of -1
 * mirrors it, as for the second curl of the beard.
 */
const curl = (x: number, y: number, r: number, side: number) =>
  thread(
    at(x, y, `${-r},${r * 0.4} ${-r * 0.5},${-r * 0.7} ${r * 0.5},${-r * 0.6} ${r * 0.6},${r * 0.3} 0,${r * 0.5} ${-r * 0.2},0`, side),
    '#6a8ac080',
    4,
  );
/**
 * Each thread stops shortly before a tip of the outline, such as (96,-162) before (104,-170). If a
 * tip moves, its thread has to move along.
 */
export const mane = piece(
  symmetric(
    '0,-150 -50,-146 -70,-168 -104,-170 -104,-170 -92,-146 -126,-136 -150,-112 -150,-112 -118,-108 -112,-92 -144,-72 -156,-42 -156,-42 -122,-52 -110,-40 -132,-14 -132,16 -132,16 -104,-4 -88,2 -96,34 -86,60 -86,60 -60,30 -30,40 0,40',
  ),
  slant('#ffffff', '#a8d8ff 40%', '#3a6ad0'),
  eachSide(
    (side) =>
      thread(at(0, 0, '40,-110 70,-140 96,-162', side), '#3a6ad080', 5) +
      thread(at(0, 0, '50,-84 100,-100 140,-112', side), '#3a6ad080', 5) +
      thread(at(0, 0, '50,-50 100,-54 146,-48', side), '#3a6ad080', 5) +
      thread(at(0, 0, '44,-20 90,-20 124,6', side), '#3a6ad080', 5),
  ),
);

/**
 * The branches start inside the main beam and are drawn after it, so their ink crosses the beam
 * where they join.
 */
export const antler = [
  tube('0,8,11 12,-30,11 34,-66,9 46,-112,3'),
  tube('18,-40,8 48,-58,7 74,-92,2'),
  tube('10,-24,7 -12,-50,6 -16,-80,2'),
]
  .map((d) => piece(d, bone))
  .join('');

export const ear = piece('0,14 -4,-10 24,-30 66,-40 66,-40 56,-14 62,4 62,4 36,12 16,24', hide, thread('8,2 34,-10 56,-28', '#ffd0c0', 7));

const nose = '0,-64 -20,-66 -42,-54 -52,-32 -40,-14 -18,-12 0,-8';
/**
 * The order matters: skin, mouth, fangs, nose. The fangs begin at y = -14 to -16, about where the
 * nose ends, so the nose has to come after them to hide their roots.
 */
export const face =
  piece(
    symmetric('0,-140 -42,-134 -68,-104 -66,-72 -54,-52 -66,-28 -58,0 -34,20 0,24'),
    hide,
    scales([-70, -140], [70, -60], 16, '#0d527870'),
  ) +
  shape(smooth(symmetric('0,-6 -30,-10 -48,-14 -44,6 -24,16 0,18')), ink) +
  shape(smooth(symmetric('0,-2 -28,-6 -42,-8 -38,4 -22,11 0,13')), '#c0243c') +
  eachSide((side) => piece(at(0, 0, '26,-14 26,-14 34,14 44,-16 44,-16', side), '#fffbe8')) +
  piece(symmetric(nose), hide, thread('-44,-22 -20,-30 0,-22 20,-30 44,-22', '#c8fff0a0', 5)) +
  eachSide(
    (side) =>
      oval(side * 21, -34, 10, 8, ink) +
      oval(side * 20, -33, 5.6, 4, '#ff7a5a') +
      thread(at(side * 21, -34, '-13,2 -8,-12 8,-12 16,0', side), '#c8fff0c0', 4.4),
  );

export const brows = eachSide((side) =>
  piece(
    at(0, 0, '8,-88 20,-104 46,-112 74,-128 74,-128 74,-106 98,-104 98,-104 78,-90 50,-90 28,-82', side),
    hair,
    thread(at(0, 0, '22,-92 48,-102 70,-116', side), '#6a8ac080', 3.4),
  ),
);
/**
 * The locks and the two curls are drawn over the finished shape. Only marks passed to `piece` are
 * cut off at the edge, so these curls have to stay inside the outline by their own numbers.
 */
export const beard =
  piece(
    '-46,8 -20,16 0,14 20,16 46,8 54,44 36,86 40,112 40,112 14,104 0,150 0,150 -14,104 -40,112 -40,112 -36,86 -54,44',
    hair,
    line('M-26 20Q-30 60 -24 96M-8 20L-4 110M8 20L4 110M26 20Q30 60 24 96', '#6a8ac080', 4),
  ) +
  curl(-34, 30, 12, 1) +
  curl(34, 30, 12, -1);

/**
 * A feeler that thins from 6 at its root in (0,0) to 1.4 at its tip. As with the tail, half of the
 * ink line disappears under the filling.
 */
const feeler = smooth(tube('0,0,6 40,-12,6 84,4,5.4 104,44,4.6 92,84,3.6 112,116,1.4'));
export const whisker = line(feeler, ink, width * 2) + shape(feeler, slant('#fff6c0', '#ffb03a'));

/** A flat board with strings of pearls in front of the eyes. */
export const crown =
  piece(symmetric('0,-176 -38,-172 -46,-138 -44,-120 0,-128'), lining, thread('-44,-134 0,-142 44,-134', '#ffe27a', 6)) +
  gem(0, -152, 11, '#5ff0ff', '#1a78d0') +
  [-62, -42, 42, 62]
    .map(
      (x) =>
        line(`M${x} -176L${x} ${-126 + Math.abs(x) * 0.2}`, '#ffe27a', 2.6) +
        [-164, -150, -136].map((y, i) => gem(x, y, 3.4, i % 2 ? '#ff7a9a' : '#ffffff', i % 2 ? '#b01048' : '#b8c8f0')).join(''),
    )
    .join('') +
  piece(symmetric('0,-200 -84,-192 -92,-182 -84,-172 0,-178'), gold, thread('-84,-182 0,-189 84,-182', '#b8560c', 4)) +
  piece(symmetric('0,-228 0,-228 -12,-206 -22,-198 0,-194'), gold);

/** A burning pearl over his claw. */
export const pearl =
  piece(
    '-34,10 -40,-16 -26,-40 -30,-64 -30,-64 -8,-52 2,-86 2,-86 18,-54 34,-60 34,-60 32,-36 42,-12 34,12 0,32',
    slant('#fff6c0', '#ff8a3a 50%', '#e0283a'),
  ) +
  gem(0, -4, 23, '#f0faff', '#9a8af0') +
  oval(-8, -13, 7, 5, '#fff');
/**
 * The last colour is fully transparent, so the disc of light fades out before its edge at 96 could
 * be seen.
 */
export const pearlLight = oval(0, -10, 96, 96, glow('#fff6d0', '#ffd87a90 35%', '#ff9a3a50 62%', '#ff8a2a00'));

/**
 * The shaft ends at y = -150. The golden head is drawn later and reaches down to -146, so it hides
 * that end, and the red tassel covers the joint below.
 */
export const staff =
  lines('M0 150L0 -150', [ink, 19], ['#d8892f', 11]) +
  line('M-3 150L-3 -150', '#fff0b0c0', 3) +
  piece(
    '0,-262 0,-262 16,-216 14,-184 34,-194 40,-238 40,-238 60,-190 36,-156 0,-146 -36,-156 -60,-190 -40,-238 -40,-238 -34,-194 -14,-184 -16,-216',
    gold,
    thread('0,-250 0,-160', '#b8560c', 4),
  ) +
  gem(0, -168, 12, '#5ff0ff', '#1a78d0') +
  piece('-12,-140 12,-140 18,-104 8,-112 0,-92 0,-92 -8,-112 -18,-104', lining);
