/*
 * Draws the monkey king's parts as strings of vector shapes, built once when the module loads.
 * Each part joins the output of the drawing helpers, and what is joined later is painted over what
 * came before, so the order of the terms decides what hides what. Ink, fur, red and gold are
 * shared by the parts and must be declared above them. The body and the head are drawn in one
 * coordinate system with y pointing down, while limbs and tail start from their own joint at
 * (0,0).
 */
import { ball, clipped, down, line, oval, type Point, shape, slant, smooth, tube } from '../../draw';
import {
  cape as capeOf,
  cloud as cloudOf,
  forearm as forearmOf,
  leg as legOf,
  pole,
  tail as tailOf,
  upperArm as upperArmOf,
} from './limbs';
import { gem, gold, pieces, spiral, trim } from './look';

// The monkey king, who looks to the right. The middle of his head is at (8,-150), his hips are at (0,50).

const ink = '#3c1210';
/**
 * Ink must stay a six-digit hex colour, because the limb helpers append two alpha digits to it.
 */
const piece = pieces(ink);
const fur = slant('#ffe9a0', '#f7a52c 42%', '#b04e12');
const skin = slant('#fff0d8', '#ffd2a0 50%', '#e8946a');
/**
 * A paint that starts with '#' is turned into a lit gradient by pieces, while fur and gold are
 * gradients already and pass through unchanged.
 */
const red = '#e0301e';
/**
 * The fist takes the fur paint as its skin. The constant skin is kept for the face.
 */
const cloth = { ink, cloth: red, skin: fur, metal: gold };

export const upperArm = upperArmOf(cloth);
export const forearm = forearmOf(cloth);
/**
 * The second cloth must come after the spread, or the trousers would be red like the sleeves.
 */
export const leg = legOf({ ...cloth, cloth: '#f5b52e' }, '#3a4a9a');
/**
 * The middle of the staff is at (0,0). The caps cover -190 to -134 and 134 to 190.
 */
export const staff = pole(ink, -190, 190, 9, '#c8281e', gold);
/**
 * Puffs with a radius above 30 get a curl, so the one with exactly 30 has none.
 */
export const cloud = cloudOf(ink, '-176,20,16 -140,10,30 -86,14,40 -40,24,40 -58,-12,34 104,12,40 148,16,26 186,24,14 56,22,46 8,8,46', [
  '#ffffff',
  '#ffefa8',
  '#f0962e',
]);
export const tail = tailOf(ink, '0,0,12 -40,18,12 -84,14,12 -118,-18,12 -122,-62,12 -92,-84,12 -66,-66,11 -74,-42,6', '#f7a52c');
export const cape = capeOf(
  ink,
  '20,-74 -40,-78 -84,-50 -130,-24 -190,-18 -236,8 -236,8 -214,30 -228,62 -228,62 -194,72 -196,108 -196,108 -150,104 -104,96 -60,78 -10,40',
  '#d8262e',
  'M-20 -60Q-90 -10 -200 30M-10 -40Q-80 40 -170 84',
);

const armour = '-58,-62 -20,-76 26,-74 62,-54 60,-14 50,28 54,56 0,68 -52,58 -50,24 -62,-16';
/**
 * Odd rows shift by 12, half the spacing of 24, so the scales interlock. Row 1 starts with an arc
 * from (-60,-22) to (-36,-22). The rows run on to x = 84, past the armour, and rely on piece to
 * clip them.
 */
const scales = [-40, -22, -4, 14]
  .flatMap((y, row) =>
    [-72, -48, -24, 0, 24, 48].map(
      (x) => `M${x + (row % 2) * 12} ${y}Q${x + 12 + (row % 2) * 12} ${y + 20} ${x + 24 + (row % 2) * 12} ${y}`,
    ),
  )
  .join('');
const kilt =
  '-58,36 -58,36 0,50 60,34 60,34 74,70 84,110 84,110 58,98 44,124 44,124 18,104 0,128 0,128 -20,106 -46,122 -46,122 -60,96 -84,104 -84,104 -74,66';
/**
 * Inside this map, line is one stripe's text and hides the imported function of that name. The
 * third number falls to 1, which gives each stripe a pointed end.
 */
const stripes = [
  '-60,52,8 -54,72,6 -62,92,1',
  '-30,56,8 -26,82,6 -34,104,1',
  '2,60,8 4,86,6 -2,110,1',
  '34,56,8 38,80,6 34,104,1',
  '62,48,8 66,70,6 66,92,1',
]
  .map((line) => shape(smooth(tube(line)), '#5a1c10'))
  .join('');
/**
 * The armour comes after the kilt so that its hem hides the kilt's upper edge. The belt, its gem
 * and the collar then go on top.
 */
export const body =
  piece(kilt, slant('#ffe07a', '#ffae2e 45%', '#d0661a'), stripes) +
  piece(armour, gold, line(scales, '#a5500c', 4)) +
  piece('-58,24 -58,24 0,38 58,22 58,22 60,46 60,46 0,60 -58,46 -58,46', red) +
  gem(4, 42, 13, ink, '#2fc8a0') +
  piece(
    '-62,-66 -30,-86 10,-90 48,-78 68,-56 68,-56 40,-40 8,-30 8,-30 -30,-40 -64,-48',
    '#f0402a',
    line('M-60 -50Q-20 -40 8 -32Q40 -42 66 -58', '#ffc53a', 8),
  );

/**
 * Eight steps of 0.785, about an eighth of a turn, go once round the ear.
 */
const ear = (x: number, y: number, size: number) =>
  piece(
    [0, 1, 2, 3, 4, 5, 6, 7].map((i): Point => [x + Math.cos(i * 0.785) * 30 * size, y + Math.sin(i * 0.785) * 33 * size]),
    fur,
  ) + oval(x, y + 2, 17 * size, 20 * size, slant('#ffd2a0', '#e8806a'));

const mask = smooth('12,-180 34,-196 66,-192 84,-162 72,-136 82,-112 62,-84 20,-72 -26,-84 -46,-112 -38,-136 -50,-162 -32,-192 -6,-196');
const tufts =
  '8,-244 46,-238 80,-212 94,-172 94,-172 116,-166 116,-166 98,-142 112,-124 112,-124 88,-112 88,-92 88,-92 62,-82 40,-66 8,-62 -24,-66 -50,-80 -50,-80 -80,-84 -76,-108 -76,-108 -102,-116 -86,-138 -86,-138 -102,-160 -80,-172 -68,-212 -32,-238';
const smirk = 'M-8 -104Q22 -86 58 -112';
/**
 * The ears come first, so that the tufts cover their inner sides.
 */
export const head =
  ear(-84, -150, 1) +
  ear(102, -154, 0.82) +
  piece(tufts, fur, line('M8 -244L8 -210M-20 -240L-14 -212M36 -240L30 -212', '#b04e1290', 6)) +
  line(mask, ink, 7) +
  shape(mask, skin) +
  clipped(mask, oval(20, -96, 56, 30, '#fff0d8') + oval(-30, -116, 17, 11, '#ff6a4a60') + oval(72, -118, 13, 10, '#ff6a4a60')) +
  shape('M8 -126Q22 -136 36 -127Q30 -116 22 -114Q14 -116 8 -126Z', '#7a2c1a') +
  oval(18, -126, 5, 2.4, '#ffb09a') +
  line(smirk, ink, 6) +
  shape('M38 -97L46 -86L51 -102Z', '#ffffff') +
  line('M38 -97L46 -86L51 -102', ink, 3);

/**
 * Ovals shrink from the red rim to the pupil, so each leaves a ring of the one below. The iris and
 * pupil sit 3 and 4 to the right, which turns his gaze that way.
 */
const glare = (x: number, r: number) =>
  oval(x, -150, r * 1.3, r * 1.36, '#e8402a') +
  oval(x, -150, r * 1.12, r * 1.2, ink) +
  oval(x, -150, r * 0.94, r, '#fffbe0') +
  oval(x + 3, -149, r * 0.7, r * 0.8, ball('#fff6b0', '#ffb81e 50%', '#d8500c')) +
  oval(x + 4, -149, r * 0.36, r * 0.46, '#240a08') +
  oval(x - 2, -156, r * 0.26, r * 0.26, '#ffffff');
const brows = line('M-40 -184Q-16 -180 0 -168M74 -186Q52 -182 36 -168', '#7a2c0c', 10);
/**
 * Open and shut eyes share the same brows, so a blink leaves them still.
 */
export const eyes = glare(-16, 19) + glare(48, 17) + brows;
export const eyesShut = line('M-36 -150Q-16 -136 4 -148M32 -148Q48 -136 66 -150', ink, 7) + brows;
export const eyesCaught = spiral(-16, -150, 19, ink) + spiral(48, -150, 17, ink);

/** The golden band that he can never take off, and the cap with his plumes. */
export const crown =
  piece('-76,-196 -76,-196 -30,-214 8,-218 50,-214 90,-194 90,-194 92,-176 92,-176 50,-194 8,-199 -30,-194 -78,-178 -78,-178', gold) +
  trim('M8 -206Q-22 -206 -24 -226Q-20 -242 -6 -236M12 -206Q42 -206 44 -226Q40 -242 26 -236', ink, 9) +
  gem(10, -214, 10, ink);

const plume = (points: string) => {
  const d = smooth(tube(points));
  // The first and last points are left out, where the plume is narrowest. Eight points give six
  // spots, and a half width of 13 gives radii of 9.1 and 4.42.
  const bands = points
    .split(' ')
    .slice(1, -1)
    .map((point) => point.split(',').map(Number) as [number, number, number])
    .map(([x, y, r]) => oval(x, y, r * 0.7, r * 0.7, '#ffd23e') + oval(x, y, r * 0.34, r * 0.34, '#2a7ad8'))
    .join('');
  return line(d, ink, 10) + shape(d, slant('#ff8a5a', '#e0301e 45%', '#8a0a1a')) + clipped(d, bands);
};
export const plumes =
  plume('34,-226,4 44,-270,9 28,-322,12 -18,-360,13 -76,-372,13 -130,-356,12 -170,-322,10 -190,-286,1') +
  plume('-14,-226,4 -24,-262,9 -54,-296,12 -100,-308,13 -150,-296,12 -188,-262,10 -206,-222,1');

/** The light that the staff leaves behind when it strikes through the water. */
export const sweep =
  shape('M-190 60Q-60 -150 190 -70Q20 -90 -190 60Z', down('#ffffff', '#ffe07a')) + line('M-150 30Q-40 -110 150 -66', '#ffffffb0', 5);
