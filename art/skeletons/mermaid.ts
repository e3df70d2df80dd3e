/*
 * Draws the parts of the mermaid as SVG strings. Torso, armour, arms, shield, trident, face and
 * hair share one space with x = 0 as her middle line, so they fit together without being moved.
 * The tail is drawn stretched out to the left along y = 0, and the fins around roots near their
 * own origin. Within a part, later strings cover earlier ones. The trident is drawn upright and
 * then turned around her fist, and its glow must take the same turn.
 */
import { ball, bentDrawing, down, glow, line, oval, type Point, pointsOf, shape, slant, smooth, tube } from '../draw';
import { drawFin } from '../fish/fin';
import { scales } from '../fish/marks';
import { moulded } from './moulded';
import { at, symmetric } from './points';

// The mermaid looks at the player. Left and right are the viewer's.
export const ink = '#4a1238';
const width = 3.4;
const skin = slant('#fff6ea', '#ffdcc0 55%', '#ffb490');
const gold = slant('#fffbd0', '#ffcf3a 45%', '#c4640f');
const hair = slant('#d8fff0', '#3fdcc0 42%', '#0d7a94');
const piece = moulded({ ink, width });
/**
 * Skin gets its own shadow, rim and light, but the same ink and width as the metal, so that the
 * outlines match.
 */
const soft = moulded({ ink, width, dusk: '#e0604a', rim: '#ffb09a80', light: '#ffffff60' });

/**
 * Triples of x, y and thickness. The tail is thickest at x = 0, with 33, and tapers to 8 at x =
 * -200.
 */
export const tailLine = '26,0,28 0,0,33 -30,0,32 -70,0,27 -110,0,20 -150,0,13 -184,0,9 -200,0,8';
const tailShape = smooth(tube(tailLine));
/**
 * The outline is a line of double width under the body, so 3.4 of it shows outside. The body's own
 * outline is set to 0.01 and practically vanishes; a normal width would draw a second one.
 */
export const tail =
  line(tailShape, ink, width * 2) +
  moulded({ ink, width: 0.01 })(tube(tailLine), down('#ffc2a8', '#ff5a7c 45%', '#a3186e'), scales([-210, -44], [40, 44], 14, '#ffe9a0a0')) +
  shape(smooth('10,-22 -40,-23 -110,-13 -180,-4 -110,-7 -40,-13'), '#ffffff70');

export const fluke = drawFin(
  {
    root: '6,-7 6,7',
    tips: '-26,-40 -64,-66 -92,-70 -82,-44 -58,-20 -44,0 -58,22 -82,46 -90,72 -62,68 -24,40',
    rays: '#a3186e70',
    border: '#fff0b0c0',
  },
  slant('#fff0b0', '#ff9a5a 45%', '#e8306e'),
  ink,
  width,
);
export const hipFin = drawFin(
  { root: '-4,-12 6,12', tips: '-30,-24 -50,-10 -52,10 -36,26', rays: '#a3186e70', border: '#fff0b0c0' },
  slant('#fff0b0', '#ff9a5a 50%', '#e8306e'),
  ink,
  width,
);

export const torso = soft(
  '-11,-96 11,-96 13,-78 34,-72 42,-56 32,-34 22,-8 28,18 34,40 0,48 -34,40 -28,18 -22,-8 -32,-34 -42,-56 -34,-72 -13,-78',
  skin,
  line('M0 -8L0 14', '#d8805a', 2.6),
);
/**
 * Six lines that fan out from one point at the bottom of the breastplate, such as M0 -14L-30 -50.
 */
const ridges = pointsOf('-30,-50 -20,-58 -8,-62 8,-62 20,-58 30,-50')
  .map(([x, y]) => `M0 -14L${x} ${y}`)
  .join('');
/**
 * Only the left half of each plate is written down, from the top middle to the bottom middle;
 * `symmetric` adds the other. Between y = -8 and 20 her waist stays bare. Each jewel lies on a
 * slightly larger oval of ink, which serves as its outline.
 */
export const armour =
  piece(symmetric('0,-60 -14,-68 -34,-64 -41,-48 -33,-28 -18,-14 0,-8'), gold, line(ridges, '#b8560c', 3)) +
  piece(
    symmetric('0,20 -26,14 -37,30 -38,46 -22,54 0,66'),
    gold,
    line('M-30 20L-22 50M30 20L22 50M-12 20L-8 58M12 20L8 58', '#b8560c', 3),
  ) +
  oval(0, 38, 10, 11, ink) +
  oval(0, 38, 7, 8, ball('#ffffff', '#5ff0ff 45%', '#1a78d0')) +
  oval(0, -40, 8, 8, ink) +
  oval(0, -40, 5.4, 5.4, ball('#ffffff', '#ff7a9a 45%', '#b01048'));

/**
 * `side` is -1 for the left and 1 for the right. It moves the middle to x = -38 or 38 and mirrors
 * the points, so both shoulders come from one drawing.
 */
const pauldron = (side: number) =>
  piece(
    at(side * 38, -66, '-14,-6 -2,-16 14,-10 20,6 14,16 0,10 -12,8', side),
    gold,
    line(smooth(at(side * 38, -66, '-6,6 2,-12', side), false) + smooth(at(side * 38, -66, '4,10 12,-8', side), false), '#b8560c', 2.8),
  );
const limb = (along: string) => soft(tube(along), skin);
const bracer = (along: string) => piece(tube(along), gold);

/**
 * The bracer follows the forearm but is thicker, 11 to 10 over about 8 to 7, so it covers the
 * skin. The pauldron comes last and hides the open start of the arm.
 */
export const tridentArm = limb('-34,-60,9.5 -52,-42,9 -68,-34,8.5 -80,-48,8 -90,-66,7') + bracer('-74,-40,11 -86,-58,10') + pauldron(-1);
export const shieldArm = limb('34,-60,9.5 50,-42,9 62,-24,8 76,-14,7.5') + pauldron(1);
/**
 * A drawing apart from the arm, so that it can be put over the trident's pole, which passes
 * through it at x = -90.
 */
export const fist = soft(
  '-102,-76 -96,-86 -84,-86 -78,-76 -80,-64 -92,-60 -102,-66',
  skin,
  line('M-102 -79L-88 -79M-102 -72L-88 -72', '#d8805a', 2.4),
);

/** The point at the fist around which the trident leans. */
const held: Point = [-90, -74];
/**
 * A turn of about 8 degrees around `held`, which itself stays in place. 0.99 and 0.14 are close to
 * the cosine and sine of that angle, so lengths hardly change; alter them only together. The tip
 * of the middle prong goes from (-90,-238) to about (-113,-236), away from her head.
 */
const lean = ([x, y]: Point): Point => [
  held[0] + (x - held[0]) * 0.99 + (y - held[1]) * 0.14,
  held[1] + (y - held[1]) * 0.99 - (x - held[0]) * 0.14,
];
const prongs =
  '-90,-178 -104,-180 -116,-194 -118,-222 -118,-222 -108,-206 -104,-194 -96,-190 -95,-210 -90,-238 -90,-238 -85,-210 -84,-190 -76,-194 -72,-206 -62,-222 -62,-222 -64,-194 -76,-180';
/**
 * The jewel comes last and covers the place where prongs and pole meet.
 */
export const trident = bentDrawing(
  piece(tube('-90,-176,4.6 -90,-40,4.6 -90,110,4.6 -90,124,2'), down('#fff3a8', '#f2a52a 50%', '#b5560c')) +
    piece(prongs, gold) +
    oval(-90, -174, 11, 11, ink) +
    oval(-90, -174, 8, 8, ball('#ffffff', '#5ff0ff 45%', '#1a78d0')),
  lean,
);
/**
 * The place and the drawing of the glow. Only the place is leaned, to about (-106.5,-190.8); the
 * drawing stays around (0,0).
 */
export const tridentGlow: readonly [Point, string] = [
  lean([-90, -192]),
  oval(0, 0, 62, 70, glow('#ffffff', '#b0fdff 25%', '#5fe0ff70 55%', '#4fd8ff00')),
];

/**
 * Ends of the rays, measured from the shield's middle at (82,-8). All rays start at (82,30), so
 * the first becomes M82 30L38 2. The pearl at (82,26) hides their common start.
 */
const fanRays = pointsOf('-44,10 -38,-18 -20,-38 0,-46 20,-38 38,-18 44,10');
export const shield =
  piece(at(82, -8, '0,52 -16,46 -20,34 -46,20 -54,-2 -46,-26 -28,-46 0,-56 28,-46 46,-26 54,-2 46,20 20,34 16,46'), gold) +
  piece(
    at(82, -8, '0,42 -10,36 -40,14 -46,-2 -38,-22 -22,-38 0,-46 22,-38 38,-22 46,-2 40,14 10,36'),
    slant('#ffffff', '#ffc0d8 45%', '#e0588a'),
    line(fanRays.map(([x, y]) => `M82 30L${82 + x} ${y - 8}`).join(''), '#b8306a90', 3.4),
  ) +
  oval(82, 26, 13, 13, ink) +
  oval(82, 26, 10, 10, ball('#ffffff', '#fff4fa 45%', '#d8a8d0'));

/**
 * The fins at her ears come first, so that the face covers their inner edges. The eyes are missing
 * here because `gaze` has them in three states.
 */
export const face =
  piece(at(0, 0, '-42,-132 -60,-152 -70,-148 -66,-136 -72,-124 -62,-118 -56,-108 -42,-112'), slant('#ffd8b0', '#ff7a7a 50%', '#d02a6a')) +
  piece(
    at(0, 0, '-42,-132 -60,-152 -70,-148 -66,-136 -72,-124 -62,-118 -56,-108 -42,-112', -1),
    slant('#ffd8b0', '#ff7a7a 50%', '#d02a6a'),
  ) +
  soft(symmetric('0,-176 -34,-170 -45,-144 -42,-118 -26,-96 -9,-86 0,-85'), skin) +
  oval(-27, -108, 8, 4.6, '#ff7a7a70') +
  oval(27, -108, 8, 4.6, '#ff7a7a70') +
  line('M-8 -99Q1 -93 10 -100', ink, 3) +
  line('M1 -112L3 -109', '#d8805a', 2.6);

/**
 * `side` mirrors only the lashes and the brow. The iris and the white lights are shifted the same
 * way in both eyes, so that the eyes look in one direction and are lit from one side.
 */
const eyeAt = (x: number, side: number) =>
  oval(x, -124, 11, 13.4, ink) +
  oval(x, -123, 9.4, 12, '#fff') +
  oval(x + 1, -122.4, 7.6, 10.4, down('#5a1a90', '#b04af0 60%', '#ffa8ff')) +
  oval(x + 1, -122, 3.8, 5.6, '#1d0a30') +
  oval(x - 2, -127.6, 3, 3.6, '#fff') +
  oval(x + 4, -117.4, 1.6, 1.8, '#fff') +
  line(smooth(at(x, -124, '-11,-4 -4,-13 6,-13 12,-6 17,-9', side), false), ink, 4) +
  line(smooth(at(x, -144, '-9,3 0,-2 10,1', side), false), '#0d7a94', 3.4);
const closed = (x: number) => line(`M${x - 10} -124Q${x} -114 ${x + 10} -124`, ink, 4.2);
/**
 * An angle whose tip points to the nose when `side` is 1 for the left eye and -1 for the right.
 * The tips are then at x = -11 and 11.
 */
const crossed = (x: number, side: number) => line(`M${x - side * 8} -132L${x + side * 7} -124L${x - side * 8} -116`, ink, 4.6);
export const gaze = {
  drawing: eyeAt(-18, -1) + eyeAt(18, 1),
  shut: closed(-18) + closed(18),
  caught: crossed(-18, 1) + crossed(18, -1),
};

export const fringe = piece(
  '-50,-104 -56,-138 -46,-172 -20,-192 14,-194 42,-178 56,-146 50,-104 44,-124 38,-146 22,-160 6,-164 -6,-150 -24,-142 -40,-138 -46,-124',
  hair,
  line('M8 -188Q-20 -172 -34 -146M14 -188Q30 -172 42 -142M-10 -188Q-40 -170 -48 -134', '#0d7a9480', 3),
);
/**
 * Kept apart from the fringe, so that the head can lie between the two: the mane reaches down to y
 * = 10 behind her, while the fringe frames the forehead.
 */
export const mane = piece(
  '0,-196 -46,-184 -70,-146 -72,-104 -84,-66 -76,-30 -92,4 -70,0 -52,-18 -40,10 -20,-10 0,6 20,-10 40,10 52,-18 70,0 92,4 76,-30 84,-66 72,-104 70,-146 46,-184',
  hair,
  line('M-50 -140Q-66 -70 -60 -20M-30 -90Q-40 -40 -36 0M50 -140Q66 -70 60 -20M30 -90Q40 -40 36 0', '#0d7a9480', 4),
);
/**
 * The points written twice are the sharp tips and notches of the crown. `symmetric` makes the
 * right half from them.
 */
export const diadem =
  piece(
    symmetric('0,-208 0,-208 -10,-182 -10,-182 -24,-198 -24,-198 -28,-176 -28,-176 -44,-184 -44,-184 -46,-160 -46,-160 -26,-164 0,-168'),
    gold,
  ) +
  oval(0, -180, 7.6, 9, ink) +
  oval(0, -180, 5.2, 6.4, ball('#ffffff', '#ff7a9a 45%', '#b01048'));
