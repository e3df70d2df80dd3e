/*
 * Draws the parts of a bearded king with a crown and a trident as SVG strings. Outlines are mostly
 * written for one side only: `symmetric` completes them to one closed shape, while `at` with a
 * side of -1 mirrors a separate piece. The functions that take a side return one half, so that the
 * caller can place the halves separately; the constants hold the finished part. Within a string,
 * later pieces cover earlier ones. The glow, the trident, the raised arm and the fist have origins
 * of their own instead of the chin.
 */
import { ball, dots, down, eachSide, glow, line, lines, oval, type Points, shape, slant, smooth, tube } from '../../draw';
import { moulded } from '../moulded';
import { at, symmetric } from '../points';

// The sea king looks at the player over the edge of his plate. His chin is at (0,0).

const ink = '#2b1038';
const width = 4.6;
const skin = slant('#ffe4bc', '#e89a66 46%', '#a04a3a');
const gold = slant('#fffbd0', '#ffcf3a 42%', '#b8560f');
const surf = slant('#ffffff', '#d4f2ff 42%', '#6aa8e8');
const strand = '#4a8ad080';
const piece = moulded({ ink, width });
const hair = moulded({ ink, width, dusk: '#2a5ab8', rim: '#ffffffa0' });
/**
 * The `false` leaves the line open. Otherwise a strand would be closed from its end back to its
 * start.
 */
const thread = (points: Points, colour: string, size = 4) => line(smooth(points, false), colour, size);
/**
 * The colour must come without a position, because 45% is appended here: '#5ff0ff' becomes
 * '#5ff0ff 45%'.
 */
const gem = (x: number, y: number, r: number, colour: string, dusk: string) =>
  oval(x, y, r + 3.6, r + 3.6, ink) + oval(x, y, r, r, ball('#ffffff', `${colour} 45%`, dusk));

/** His mane, which looks like a breaking wave. */
export const mane = hair(
  symmetric(
    '0,-196 -56,-190 -96,-196 -132,-222 -132,-222 -128,-186 -160,-176 -196,-182 -196,-182 -170,-148 -176,-120 -210,-104 -210,-104 -172,-88 -162,-58 -186,-24 -186,-24 -140,-34 -116,-14 -118,20 0,30',
  ),
  surf,
  eachSide(
    (side) =>
      thread(at(0, 0, '58,-160 96,-170 126,-206', side), strand, 6) +
      thread(at(0, 0, '76,-134 130,-150 182,-172', side), strand, 6) +
      thread(at(0, 0, '80,-96 140,-108 194,-106', side), strand, 6) +
      thread(at(0, 0, '80,-60 126,-62 172,-34', side), strand, 6),
  ),
);

/**
 * Called with 1 or -1. The offset 0,0 moves nothing, so `at` serves only to mirror: with -1, the
 * point 40,0 becomes -40,0. The fills are passed on unchanged for both sides.
 */
export const shoulder = (side: number) =>
  piece(at(0, 0, '40,0 92,-30 150,-30 190,2 206,60 196,120 40,120', side), slant('#b07af0', '#5a2ab0 45%', '#24105c')) +
  piece(
    at(0, 0, '96,-42 138,-62 184,-44 212,-6 214,30 214,30 180,14 146,16 112,34 112,34 92,0', side),
    gold,
    ['104,20 112,-16 130,-44', '136,10 146,-20 154,-48', '172,6 176,-16 178,-36', '198,16 198,-2 194,-18']
      .map((points) => thread(at(0, 0, points, side), '#b8560cb0', 5))
      .join(''),
  );

/**
 * The ears begin at x = 78, inside the head's edge at 84, so they overlap it without a gap. The
 * cheeks come last and are about half transparent, so the skin shows through.
 */
export const face =
  piece(symmetric('0,-172 -50,-168 -78,-140 -84,-104 -80,-62 -62,-30 -30,-12 0,-8'), skin) +
  eachSide((side) => piece(at(0, 0, '78,-116 94,-122 100,-102 90,-80 78,-78', side), skin)) +
  // Frown lines, and cheeks red with rage.
  thread('-8,-132 -4,-120 -8,-110', '#7a2c2c', 5) +
  thread('8,-132 4,-120 8,-110', '#7a2c2c', 5) +
  eachSide((side) => oval(side * 52, -66, 19, 12, '#f0503a80'));

/**
 * The iris is centred at 34 and the eyeball at 37, which turns both eyes slightly inwards. The
 * highlight's offset of -3 is not multiplied by the side: it lies at 31 and at -37, to the left of
 * the pupil in both eyes, as if from one light.
 */
export const eye = (side: number) =>
  oval(side * 37, -100, 24, 17, ink) +
  oval(side * 37, -99, 19, 12.4, ball('#ffffff', '#fff2a0 45%', '#ffb01e')) +
  oval(side * 34, -98, 7.4, 8.4, '#c8201a') +
  oval(side * 34, -98, 3.6, 5, ink) +
  oval(side * 34 - 3, -103, 3, 2.6, '#fff');
/**
 * The last colour is fully transparent, so the glow fades out without a visible rim.
 */
export const blaze = oval(0, 0, 58, 40, glow('#ffb03a70', '#ff8a1e60 50%', '#ff5a1e00'));
export const brows = eachSide((side) =>
  hair(
    at(0, 0, '6,-104 14,-122 40,-134 72,-150 108,-156 108,-156 98,-136 74,-120 44,-112 20,-100', side),
    surf,
    thread(at(0, 0, '20,-112 56,-124 92,-144', side), strand, 4),
  ),
);

/**
 * A half outline for `symmetric` has to start and end at x = 0. The mirrored points follow in
 * reverse order, so 0,-47 is followed by its own image and the halves meet.
 */
export const nose = piece(
  symmetric('0,-108 -9,-96 -14,-78 -26,-66 -22,-52 -8,-50 0,-47'),
  skin,
  eachSide((side) => oval(side * 11, -53, 5, 3, '#7a2c2c')),
);
/**
 * The ink shape is 42 wide to each side and the throat 35, which leaves a dark rim of 7 at the
 * corners. Teeth and tongue must follow the throat, or it would cover them.
 */
export const mouth =
  shape(smooth('-42,-34 0,-42 42,-34 34,2 0,14 -34,2'), ink) +
  shape(smooth('-35,-30 0,-36 35,-30 28,-2 0,7 -28,-2'), down('#5a0a22', '#c8283a')) +
  shape('M-32 -32L32 -32L28 -20Q0 -25 -28 -20Z', '#fffbe8') +
  oval(0, 0, 17, 7, '#ff8a7a');

export const moustache = eachSide((side) =>
  hair(
    at(0, 0, '0,-46 22,-58 52,-56 82,-40 108,-42 124,-62 124,-62 134,-34 116,-10 84,-6 52,-18 26,-28 0,-30', side),
    surf,
    thread(at(0, 0, '14,-44 50,-42 86,-24 116,-30', side), strand),
  ),
);

/** The beard moves with the jaw. The locks on both sides hang over the plate. */
export const beard = hair(
  symmetric('0,2 -34,4 -56,-14 -84,-30 -88,10 -74,48 -82,82 -82,82 -50,68 -36,84 -30,112 -30,112 -12,92 0,124 0,124'),
  surf,
  eachSide((side) => thread(at(0, 0, '54,4 54,44 66,78', side), strand, 5) + thread(at(0, 0, '24,16 22,60 27,96', side), strand, 5)) +
    thread('0,20 0,108', strand, 5),
);
/**
 * The inner edge lies at about x = 70, while the beard reaches 88. This overlap keeps the two
 * joined when the beard moves with the jaw.
 */
export const lock = (side: number) =>
  hair(
    at(0, 0, '74,-64 104,-44 122,0 116,42 140,72 168,66 168,66 160,100 122,112 84,90 70,44 72,0', side),
    surf,
    thread(at(0, 0, '92,-30 98,30 118,80 146,86', side), strand, 5),
  );

const prong = '0,-262 0,-262 14,-236 8,-204 -8,-204 -14,-236';
/**
 * The prongs come first, so that the band covers their feet, and the gems last. The gems on the
 * side prongs sit 4 above the tips, such as -240 over -236, and have to be moved along with them.
 */
export const crown =
  eachSide((side) => piece(at(0, 0, '66,-164 66,-164 112,-236 112,-236 114,-196 92,-150', side), gold)) +
  eachSide((side) => piece(at(0, 0, '24,-178 24,-178 52,-250 52,-250 72,-204 74,-168', side), gold)) +
  piece(prong, gold) +
  piece(symmetric('0,-210 -26,-196 -34,-176 0,-170'), gold) +
  piece(
    symmetric('0,-194 -52,-190 -94,-168 -98,-148 -90,-140 -50,-158 0,-162'),
    gold,
    thread('-92,-152 -50,-170 0,-174 50,-170 92,-152', '#b8560c', 5),
  ) +
  gem(0, -188, 13, '#5ff0ff', '#1a78d0') +
  eachSide((side) => gem(side * 48, -178, 8, '#ff6a5a', '#b01830') + gem(side * 78, -164, 6, '#ffffff', '#c8b0e8')) +
  eachSide((side) => gem(side * 112, -240, 7, '#ffffff', '#c8b0e8') + gem(side * 52, -254, 7, '#ff6a5a', '#b01830'));

/** An upright trident, which is held at (0,0). */
export const trident =
  lines('M0 190L0 -150', [ink, 23], ['#e8982a', 14]) +
  line('M-4 190L-4 -150', '#fff0b0c0', 4) +
  eachSide((side) =>
    piece(
      at(0, 0, '0,-140 40,-156 56,-196 50,-240 50,-240 84,-214 84,-164 54,-120 0,-108', side),
      gold,
      thread(at(0, 0, '10,-126 50,-140 70,-190', side), '#fff6c0', 5),
    ),
  ) +
  piece('0,-290 0,-290 24,-236 14,-190 14,-130 -14,-130 -14,-190 -24,-236', gold, thread('0,-270 0,-140', '#b8560c', 5)) +
  gem(0, -126, 15, '#5ff0ff', '#1a78d0') +
  piece('-14,40 14,40 16,66 0,72 -16,66', gold) +
  dots('0,54', '#ff6a5a', 9);

/** The arm that holds the trident up, from the shoulder at (0,0). */
export const raised = piece(tube('0,30,32 22,-6,31 40,-46,27 52,-84,23'), skin) + piece(tube('30,-28,31 44,-60,29'), gold);
/**
 * The fist spans x from -30 to 32, wider than the trident's shaft of 23, so it has to be painted
 * after the shaft to close around it.
 */
export const fist = piece(
  '-28,-20 -12,-30 16,-30 30,-18 32,4 24,24 -12,28 -30,16',
  skin,
  line('M-26 -12L10 -14M-28 0L8 0M-26 12L6 13', '#7a2c2c', 4),
);
