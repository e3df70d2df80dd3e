/*
 * Draws heads, and one whole fish, as SVG strings that are built once when the module loads.
 * Painting order does the work of depth: ears, horns, tails and arms come first, the head covers
 * their roots, and eyes, nose and mouth follow. Parts given to onBothSides are written for the
 * right side only and mirrored about x = 0, so a face has to stay centred there. Some heads are
 * also used as parts of larger pictures, so their size matters elsewhere.
 */
import { dots, down, line, lines, onBothSides, oval, place, shape, smooth } from '../../draw';
import { cheeks, look, skin, smile } from '../../heads';
import { glint, ink, thing } from '../../items';

// Animals that look over the rim of a prize plate. They are about 90 wide, and (0,0) is the middle of the face.

const muzzle = (colour: string, nose: string) =>
  shape(smooth('0,5 13,5 20,14 11,25 0,23 -11,25 -20,14 -13,5'), colour) +
  skin('0,3 7.5,4 6,10 0,13 -6,10 -7.5,4', nose, 2) +
  line('M0 13L0 16Q-5 22 -10 18M0 16Q5 22 10 18', ink, 2.6);

/**
 * The ears start at y -16, well inside the head, so the head must be painted after them. The three
 * stripes on the forehead are written out, while those on the cheeks are mirrored.
 */
const tigerFace =
  onBothSides(skin('16,-28 26,-41 37,-36 36,-16', '#f2f6ff') + shape(smooth('23,-29 28,-35 33,-31 31,-22'), '#ff9ab0')) +
  skin('0,-34 24,-29 39,-8 37,14 20,31 0,35 -20,31 -37,14 -39,-8 -24,-29', '#f2f6ff') +
  line('M0 -31L0 -21M-10 -30L-7 -22M10 -30L7 -22', '#33457a', 4.6) +
  onBothSides(line('M38 -2L27 1M36 10L26 10M31 21L23 18', '#33457a', 4.6)) +
  muzzle('#ffffff', '#ff6a8a') +
  look(14, -7, 9, '#1a9ae8');
/**
 * Shares its drawing with tigerKing, so a change to tigerFace shows in both.
 */
export const tiger = tigerFace;
/**
 * The crown's lower edge is at -40 + 8 = -32, just below the top of the head at -34, so it sits on
 * the head without a gap.
 */
export const tigerKing =
  tigerFace +
  place(
    0,
    -40,
    thing('-18,8 -18,8 -22,-12 -22,-12 -10,-3 0,-18 0,-18 10,-3 22,-12 22,-12 18,8 18,8', '#ffc62e', 3) + oval(0, 0, 4, 4, '#f0303c'),
  );

/**
 * One tail that points straight up, with its root near 0,0, so that turning it swings the tip
 * around the root. The pale tip ends at -67.6 and leaves the outline at -70 free.
 */
const brush =
  skin('0,4 -11,-22 -12,-52 0,-70 12,-52 11,-22', '#ff8a2a', 3) +
  shape(smooth('-8.6,-56 -3,-51 0,-56 4,-51 8.6,-56 6,-62 0,-67.6 -6,-62'), '#fff4e0');
/**
 * Nine tails, painted from the outermost pair to the middle one, so that each pair lies over the
 * pair outside it. They turn about 0,6, which the head hides. At 84 degrees a tip is about 70 to
 * the side, far beyond the head's own 40.
 */
export const fox =
  [-84, 84, -63, 63, -42, 42, -21, 21, 0].map((angle) => place(0, 6, brush, { angle })).join('') +
  onBothSides(skin('8,-22 28,-46 28,-46 37,-10', '#ff8a2a') + shape(smooth('18,-24 26,-36 26,-36 30,-17'), '#5a2010')) +
  skin('0,-28 22,-24 40,2 40,2 28,18 8,30 0,34 -8,30 -28,18 -40,2 -40,2 -22,-24', '#ff9a34') +
  onBothSides(shape(smooth('38,3 24,2 12,12 3,26 10,28 27,17'), '#fff6e8')) +
  look(13, -5, 8, '#c8341a') +
  skin('0,16 6,18 4,24 0,26 -4,24 -6,18', '#3a1a14', 2) +
  cheeks(24, 9);

/**
 * The ring in the nose is one curve drawn twice, dark at 7 and gold at 3.6, which leaves a dark
 * edge of 1.7 on each side. The brows come last because they run close above the eyes, and they
 * fall towards the middle for an angry look.
 */
export const bull =
  onBothSides(
    skin('16,-22 34,-21 46,-32 46,-50 46,-50 58,-30 48,-10 26,-5', '#fff0cc') +
      skin('28,-8 44,-8 50,2 34,8', '#9a3a1e') +
      line('M38 -18L42 -12M47 -27L52 -22', '#c89a5a', 3),
  ) +
  skin('0,-30 20,-28 31,-10 27,12 18,26 0,30 -18,26 -27,12 -31,-10 -20,-28', '#b8482a') +
  shape(smooth('-14,-30 0,-36 14,-30 8,-22 4,-14 0,-20 -5,-13 -8,-22'), '#4a1a10') +
  skin('0,6 20,8 26,20 16,33 0,35 -16,33 -26,20 -20,8', '#ffb89a') +
  onBothSides(oval(9, 17, 4, 4.6, '#5a1a10')) +
  lines('M-9 24Q0 40 9 24', [ink, 7], ['#ffd23e', 3.6]) +
  look(12, -7, 7.6, '#e0301a') +
  line('M-22 -17L-6 -12M22 -17L6 -12', ink, 4);

/**
 * The lower half of the bill is painted last, over the edge of the upper half, and the cheeks come
 * before the bill so that it can cover their inner sides.
 */
export const duck =
  skin('-2,-36 6,-50 12,-44 10,-34', '#ffd42e', 2.6) +
  skin('0,-38 24,-32 35,-10 32,14 18,30 0,34 -18,30 -32,14 -35,-10 -24,-32', '#ffdc3a') +
  look(14, -9, 8.6) +
  cheeks(24, 5, '#ff8a5aa0') +
  skin('0,1 16,3 27,11 18,18 0,16 -18,18 -27,11 -16,3', '#ff8a1e') +
  line('M-20 12Q0 8 20 12', '#a84408', 2.8) +
  skin('-11,18 0,17 11,18 6,25 0,27 -6,25', '#f06a14', 2.6);

/**
 * Two arms are written and mirrored to make four. The lower arm lies over the upper one, and the
 * head hides where they begin.
 */
export const octopus =
  onBothSides(
    skin('14,10 28,14 40,8 46,-6 52,-2 50,14 38,28 18,26', '#9a4af0') + skin('8,16 20,24 30,38 44,36 44,44 28,47 12,36 2,24', '#8a3ae0'),
  ) +
  skin('0,-46 24,-40 36,-18 32,4 20,20 0,24 -20,20 -32,4 -36,-18 -24,-40', '#a85af5') +
  dots('-20,-28 -11,-37 16,-34 24,-22', '#d8a8ffc0', 7) +
  look(12, -6, 9.4, '#f0a01e') +
  cheeks(24, 7, '#ff5aa090') +
  smile(9, 8, 5, true);

/**
 * Also used on the lock of the treasure chest at scale 0.74. Its fins reach 50 to the side, which
 * becomes 37 there, just within the golden disc of 39.
 */
export const dragon =
  onBothSides(
    lines('M14 -28L22 -50M18 -40L32 -46', [ink, 9.6], ['#ffc62e', 5]) + skin('26,-20 44,-26 38,-12 50,-6 38,2 46,14 28,14', '#ff7a2e'),
  ) +
  skin('0,-34 20,-30 31,-14 28,6 24,22 14,32 0,34 -14,32 -24,22 -28,6 -31,-14 -20,-30', '#1fc0a0') +
  skin('0,6 18,6 25,16 18,28 0,30 -18,28 -25,16 -18,6', '#c8ffe0') +
  onBothSides(oval(8, 13, 3.4, 3, '#0a5a4a') + lines('M20 16Q38 14 44 30', [ink, 6], ['#ffdc5a', 3])) +
  line('M-13 22Q0 28 13 22', ink, 2.8) +
  look(12, -9, 8.4, '#e0501a') +
  line('M-22 -22L-6 -18M22 -22L6 -18', '#ffc62e', 4.4);

/**
 * The mouth is stroked first and then filled, so only the outer half of the stroke stays visible.
 * The fangs end at y 23, while the mouth ends near 21 at that place, so they cross the lower lip
 * and must be painted after it.
 */
export const imp =
  onBothSides(skin('12,-24 20,-36 18,-52 18,-52 34,-38 32,-18', '#ffd88a') + skin('30,-4 50,-16 50,-16 46,6 32,10', '#e0304a')) +
  skin('0,-32 24,-27 36,-6 33,16 18,32 0,36 -18,32 -33,16 -36,-6 -24,-27', '#f0385a') +
  look(13, -4, 8.8, '#ffb01e') +
  line('M-25 -19L-5 -10M25 -19L5 -10', ink, 5) +
  line('M-19 14Q0 34 19 14Z', ink, 4.4) +
  shape('M-19 14Q0 34 19 14Z', '#5a0a1c') +
  shape('M-14 15L-10 23L-6 16ZM14 15L10 23L6 16Z', '#ffffff');

/**
 * Seen from the side and therefore not mirrored. The fish is drawn level, with its head to the
 * right, and the tilt at the end lifts the head. That keeps the points easy to edit. Fins and tail
 * that are painted before the body have their roots hidden by it.
 */
export const koi = place(
  0,
  0,
  skin('-26,10 -44,4 -58,-12 -58,-12 -50,16 -54,36 -54,36 -38,28 -24,18', '#ff7a2a') +
    skin('-6,-16 4,-34 22,-32 22,-32 20,-16', '#ff6a1e') +
    skin('48,-4 38,-20 14,-24 -14,-10 -34,10 -30,18 -6,24 24,22 42,10', '#fffaf0') +
    shape(smooth('34,-20 14,-23 4,-18 10,-4 24,-2 36,-10'), '#ff5a2a') +
    shape(smooth('-10,-10 -26,4 -18,12 -4,6 0,-6'), '#ff5a2a') +
    skin('8,16 0,34 -14,36 -14,36 -8,18', '#ffb07a', 3) +
    oval(32, -4, 8.4, 8.4, ink) +
    oval(32, -4, 6.4, 6.4, '#fff') +
    oval(33.4, -3.4, 4, 4.4, '#1a0f14') +
    oval(32, -6, 1.8, 1.8, '#fff') +
    line('M47 4Q42 8 38 6', ink, 2.6) +
    line('M46 6Q56 10 54 20', '#ffb07a', 3) +
    line('M-30 8Q-8 -8 14 -18', '#ffffffa0', 3),
  { angle: -24, scale: 0.98 },
);

/**
 * Smaller than the other heads, because it has to fit into the moon. At scale 1.12 and placed at y
 * 10, its ears reach about -35, below the moon's upper edge at -47.6.
 */
const rabbit =
  onBothSides(skin('3,-16 5,-38 15,-40 14,-14', '#ffffff', 2.6) + shape(smooth('7,-18 8,-33 12,-34 11,-17'), '#ffb0c4')) +
  skin('0,-18 16,-13 22,2 15,16 0,19 -15,16 -22,2 -16,-13', '#ffffff', 2.8) +
  look(8, -1, 5.4, '#c8284a') +
  cheeks(13, 7, '#ff9ab0c0') +
  smile(8, 4, 3);
/** The rabbit in front of the full moon. */
export const moonRabbit =
  oval(0, -8, 43, 43, ink) +
  oval(0, -8, 39.6, 39.6, down('#fffde0', '#ffe98a 50%', '#ffc23e')) +
  oval(-18, -30, 7, 6, '#f0b84a80') +
  oval(24, -26, 5, 4.4, '#f0b84a80') +
  oval(27, 4, 7, 6, '#f0b84a80') +
  place(-2, 10, rabbit, { scale: 1.12 }) +
  glint(30, -36, 10);

/**
 * The snout is painted after the eyes and before the nostrils, which would otherwise vanish
 * beneath it.
 */
export const pig =
  onBothSides(skin('12,-26 20,-42 36,-40 36,-40 34,-22 28,-12', '#ffc23a') + shape(smooth('20,-28 24,-36 31,-36 29,-24'), '#ff8a6a')) +
  skin('0,-32 24,-28 39,-8 37,14 20,30 0,34 -20,30 -37,14 -39,-8 -24,-28', '#ffd23e') +
  look(15, -8, 8) +
  skin('0,0 14,2 18,11 13,20 0,22 -13,20 -18,11 -14,2', '#ffab5a', 2.8) +
  onBothSides(oval(6, 11, 3, 4.4, '#8a3a14')) +
  cheeks(27, 10) +
  line('M-10 26Q0 31 10 26', ink, 2.8);
