/*
 * Builds the drawings of the bull king as strings, put together from point lists, paints and
 * outlines when the module loads. Within a string, what is added later lies over what came before,
 * so the order of the terms matters. Limbs, axe, shoulder armour and steam are drawn around their
 * own (0,0), because `bullParts` hangs them on joints there. Head, horns and eyes share one set of
 * coordinates around the face, so a change to one of them must fit the others.
 */
import { ball, clipped, dots, glow, line, lines, oval, type Point, pointsOf, shape, slant, smooth, tube } from '../../draw';
import { at } from '../points';
import { cape as capeOf, forearm as forearmOf, leg as legOf, pole, tail as tailOf, upperArm as upperArmOf } from './limbs';
import { bone, gem, gold, pieces, spiral, steel } from './look';

// The bull king, who looks to the right. The middle of his face is at (26,-120), his hips are at (0,50).

const ink = '#2c0a20';
const piece = pieces(ink);
const hide = slant('#ffb27a', '#c9502c 42%', '#6a1626');
const muzzlePaint = slant('#ffe9cc', '#f0b488 45%', '#b0604a');
const mane = slant('#7a3a6a', '#3c1440 45%', '#1a0620');
const plate = slant('#8a5ab8', '#4a2480 42%', '#1e0c48');
/**
 * The hide paint serves as both `cloth` and `skin`, so the arms get no separate garment colour.
 * `leg` spreads this object and replaces `cloth` and `stout`.
 */
const cloth = { ink, cloth: hide, skin: hide, metal: gold, stout: 1.55 };

export const upperArm = upperArmOf(cloth);
export const forearm = forearmOf(cloth);
export const leg = legOf({ ...cloth, cloth: '#8a1a2e', stout: 1.45 }, '#4a2a3a');
/**
 * The tuft comes second and surrounds the tail's last point, (-112,-56), so it hides the end.
 */
export const tail =
  tailOf(ink, '10,0,11 -30,16,10 -66,10,9 -92,-20,8 -112,-56,8', hide) +
  piece('-104,-44 -92,-70 -104,-104 -134,-128 -134,-128 -134,-104 -156,-104 -156,-104 -146,-76 -128,-52', mane);
export const cape = capeOf(
  ink,
  '40,-80 -60,-92 -112,-60 -150,-6 -184,50 -236,112 -236,112 -200,120 -206,160 -206,160 -160,152 -150,182 -150,182 -90,150 -30,110 20,40',
  '#a8142e',
  'M-50 -60Q-110 20 -200 120M-20 -20Q-80 70 -160 150',
);

/**
 * These points repeat the cutting edge from the outline in `blade`. Change both together, or the
 * white highlight leaves the rim.
 */
const edge = '82,100 134,118 186,96 204,50';
/**
 * `side` is 1 or -1 and multiplies only y, so both blades lie at the same place along the pole:
 * the corner (204,50) becomes (204,-50). The grooves are path text and not points, so each of
 * their y values carries the factor itself.
 */
const blade = (side: number) => {
  const turned = (points: string) => pointsOf(points).map(([x, y]): Point => [x, y * side]);
  const grooves = `M112 ${20 * side}Q126 ${62 * side} 116 ${84 * side}M142 ${20 * side}Q146 ${56 * side} 166 ${70 * side}`;
  return piece(
    turned('98,12 98,12 106,52 82,100 82,100 134,118 186,96 204,50 204,50 168,50 154,12 154,12'),
    steel,
    line(smooth(turned(edge), false), '#ffffff', 16) + line(grooves, '#66779f', 5),
  );
};
/** A double axe at the end of a pole. He holds the pole at (0,0). */
export const axe =
  pole(ink, -180, 216, 11, '#7a2a3a', gold) +
  blade(-1) +
  blade(1) +
  piece('90,-24 90,-24 162,-24 162,-24 168,0 162,24 162,24 90,24 90,24 84,0', gold) +
  gem(126, 0, 14, ink);

const chest = '-72,-72 -20,-92 40,-92 92,-66 112,-20 100,30 74,62 74,80 0,94 -70,80 -70,62 -100,28 -106,-24';
const muscles = 'M-70 -10Q-30 20 8 -6Q50 20 92 -12M8 -60L8 30';
/**
 * The ink line runs along the same path as the bone shape and is drawn first. The shape then
 * covers its inner half, which leaves about 4.5 of the 9 units as an outline.
 */
const skullBuckle = (x: number, y: number) => {
  const d = smooth(at(x, y, '0,-28 22,-24 32,-6 24,12 14,18 12,30 -12,30 -14,18 -24,12 -32,-6 -22,-24'));
  return (
    line(d, ink, 9) +
    shape(d, bone) +
    dots(
      [
        [x - 12, y - 2],
        [x + 12, y - 2],
      ],
      ink,
      15,
    ) +
    line(`M${x - 5} ${y + 20}L${x - 5} ${y + 30}M${x + 5} ${y + 20}L${x + 5} ${y + 30}`, ink, 3.4)
  );
};
const loin =
  '-76,66 -76,66 0,86 80,64 80,64 96,110 92,134 92,134 62,124 44,146 44,146 14,128 -8,148 -8,148 -34,126 -60,142 -60,142 -78,122 -94,126 -94,126';
/**
 * The belt follows the cloth and the strap to cover the cloth's upper edge, and the skull buckle
 * at (4,84) goes on top of the belt.
 */
export const body =
  piece(loin, '#a8142e', line(smooth(loin), '#ffc53a', 16)) +
  piece(chest, hide, line(muscles, '#7a1a2690', 7) + oval(8, -40, 70, 34, '#ffd0a040')) +
  piece(
    '-104,-60 -60,-96 -30,-92 -30,-92 60,56 60,56 26,78 26,78 -92,-22 -92,-22',
    plate,
    line('M-96 -52L32 72M-44 -92L58 48', '#ffc53a', 9),
  ) +
  piece('-76,58 -76,58 0,76 80,56 80,56 82,84 82,84 0,104 -76,86 -76,86', gold, line('M-80 74Q0 96 84 70', '#a5500c', 5)) +
  skullBuckle(4, 84);

/**
 * `lean` moves the tip sideways and `long` is the height above the foot, since y grows downwards.
 * With (-34,-22,-26,50) the tip is at (-60,-72).
 */
const spike = (x: number, y: number, lean: number, long: number) =>
  piece(
    [
      [x - 13, y],
      [x - 13, y],
      [x - 10 + lean * 0.4, y - long * 0.5],
      [x + lean, y - long],
      [x + lean, y - long],
      [x + 12 + lean * 0.4, y - long * 0.45],
      [x + 13, y],
      [x + 13, y],
    ],
    bone,
  );
/** Armour for a shoulder at (0,0). */
export const pauldron =
  spike(-34, -22, -26, 50) +
  spike(0, -34, -6, 62) +
  spike(32, -26, 18, 50) +
  piece(
    '-70,20 -66,-16 -34,-42 8,-46 46,-32 64,2 62,30 62,30 30,26 0,38 -34,28 -70,34 -70,34',
    plate,
    line('M-74 26Q-34 16 0 28Q32 16 66 22', '#ffc53a', 12) + line('M-60 -10Q0 -34 56 0', '#ffc53a80', 5),
  ) +
  gem(-2, -10, 11, ink);

/**
 * Each triple is a point on the horn's middle line and the thickness there, counted from
 * (26,-176). `bullParts` has the joint of `plumes` at that same place, so the horns turn around
 * their root. For side -1 and size 1 the tip lands at (-142,-340).
 */
const horn = (side: number, size: number) => {
  const along = [
    [64, 0, 27],
    [112, -8, 26],
    [156, -32, 23],
    [184, -74, 18],
    [186, -124, 11],
    [168, -164, 2],
  ].map(([x = 0, y = 0, r = 0]) => [26 + side * x * size, -176 + y * size, r * size] as const);
  // The shift is to the left and up for both horns, not mirrored, so the light seems to come from
  // one direction.
  const gloss = smooth(
    along.map(([x, y]): Point => [x - 4, y - 3]),
    false,
  );
  // `slice(4)` keeps the last two points, so only the tip is red.
  return piece(
    tube(along),
    slant('#ffffff', '#ffeec0 42%', '#b8845a'),
    line(gloss, '#ffffffb0', 6) + shape(smooth(tube(along.slice(4))), '#d8402a'),
  );
};
export const horns = horn(1, 0.92) + horn(-1, 1);

/**
 * The ears are mirrored around x = 26, the middle of the face, and not around 0: they are placed
 * at -52 and 104.
 */
const ears = [-1, 1]
  .map((side) => {
    const shaped = (points: string) => at(26 + side * 78, -150, points, side);
    return piece(
      shaped('-8,-12 20,-22 58,-18 88,4 88,4 60,20 26,24 -4,18'),
      hide,
      shape(smooth(shaped('6,-2 28,-10 66,2 30,12')), '#ffb0a0'),
    );
  })
  .join('');
const maneShape =
  '26,-236 70,-232 112,-204 128,-160 128,-160 150,-148 150,-148 132,-116 146,-90 146,-90 118,-72 116,-44 116,-44 84,-42 60,-14 60,-14 26,-26 -8,-10 -8,-10 -34,-40 -66,-40 -66,-40 -68,-72 -100,-86 -100,-86 -82,-116 -102,-144 -102,-144 -78,-160 -64,-204 -20,-232';
const face = '26,-214 66,-204 92,-172 96,-132 84,-96 74,-62 30,-48 -14,-60 -30,-94 -44,-130 -40,-172 -12,-204';
const nose = '28,-112 66,-114 96,-98 104,-70 90,-46 60,-38 28,-36 -4,-38 -28,-50 -36,-74 -26,-100 0,-114';
/**
 * `head` strokes this path three times, from the widest to the narrowest, so each stroke leaves a
 * rim of the one below.
 */
const ringLine = 'M12 -66Q6 -28 34 -26Q62 -28 56 -66';
const fang = (x: number) => {
  const d = smooth([
    [x - 9, -40],
    [x - 9, -40],
    [x - 3, -60],
    [x + 3, -68],
    [x + 3, -68],
    [x + 9, -54],
    [x + 9, -38],
    [x + 9, -38],
  ]);
  return line(d, ink, 7) + shape(d, '#fffbe8');
};
/**
 * The mane and ears lie at the back, and the mouth is drawn before the face and nose that overlap
 * it. Horns and eyes are left out because they are limbs of their own, at depths 7.5 and 9 around
 * the head's 8.
 */
export const head =
  piece(maneShape, mane) +
  ears +
  piece('-28,-54 30,-44 88,-54 80,-18 56,0 30,4 4,0 -20,-18', muzzlePaint) +
  shape(smooth('-14,-52 30,-44 76,-52 66,-24 30,-14 -4,-24'), '#5a0a20') +
  piece(face, hide, line('M26 -214L26 -150M4 -206L10 -170M50 -206L44 -170', '#7a1a2680', 6)) +
  piece(nose, muzzlePaint, oval(32, -104, 40, 10, '#ffffff70')) +
  fang(-10) +
  fang(76) +
  shape(smooth('-8,-80 6,-88 16,-78 10,-66 -4,-66'), ink) +
  shape(smooth('76,-80 62,-88 52,-78 58,-66 72,-66'), ink) +
  lines(ringLine, [ink, 17], ['#ffc53a', 10], ['#fff3b8', 3]);

/**
 * The pupil is clipped to the eye's outline. Its offset of 4 isn't multiplied by `side`, so both
 * eyes look to the right.
 */
const glare = (x: number, side: number) => {
  const d = smooth(at(x, -138, '-22,2 -8,-10 12,-16 24,-16 18,6 4,14 -12,12', side));
  return line(d, ink, 9) + shape(d, ball('#ffffff', '#ffe23a 45%', '#ff7a1a')) + clipped(d, oval(x + 4, -140, 5.5, 10, ink));
};
const brows = line('M-30 -172Q-6 -170 8 -150M84 -176Q60 -172 46 -152', ink, 13);
/**
 * The brows belong to this picture and not to `head`, so they vanish when `die` shows `eyesCaught`
 * instead.
 */
export const eyes = glare(-6, -1) + glare(60, 1) + brows;
export const eyesCaught = spiral(-8, -138, 18, ink) + spiral(60, -138, 17, ink);

/** Hot breath from his nose, which blows to the right from (0,0). */
export const steam = [
  [20, 0, 16],
  [48, -8, 22],
  [82, 2, 28],
  [118, -10, 20],
]
  .map(([x = 0, y = 0, r = 0]) => oval(x, y, r, r * 0.8, glow('#ffffff', '#fff0e0c0 55%', '#ffe0c000')))
  .join('');
