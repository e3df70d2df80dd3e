/*
 * Draws four icons as markup strings and exports them as benefit_0 to benefit_3, all built once
 * when the module loads. Small shapes are drawn round their own origin, then place moves, scales
 * and turns them into larger groups. Later terms of a sum are painted over earlier ones, so the
 * order of the terms is the stacking order.
 */
import { deep } from '#art/cannons/parts';
import { blend, down, line, lines, onBothSides, oval, place, polygon, shape } from '#art/draw';
import { crown } from '#art/festive';
import { coin, glint, gold, icon, ink, post, star, thing } from '#art/items';

/** A parcel with a bow, 60 wide. */
const parcel = (colour: string) =>
  thing('-26,-6 -26,-6 26,-6 26,-6 24,30 24,30 -24,30 -24,30', colour) +
  thing('-6,-6 -6,-6 6,-6 6,-6 6,30 6,30 -6,30 -6,30', '#ffd23e', 2.6) +
  thing('-30,-15 -30,-15 30,-15 30,-15 30,-1 30,-1 -30,-1 -30,-1', blend(colour, '#ffffff', 0.2)) +
  thing('-7,-15 -7,-15 7,-15 7,-15 7,-1 7,-1 -7,-1 -7,-1', '#ffd23e', 2.6) +
  onBothSides(thing('1,-15 9,-31 24,-32 26,-22 16,-15', '#ffd23e', 3) + line('M9 -20Q14 -26 19 -26', '#b8640a', 2.6)) +
  thing('-6,-21 6,-21 6,-13 -6,-13', '#ffe98a', 2.6);
const rewards =
  place(-21, 18, parcel('#f0402e'), { scale: 0.76, angle: -5 }) +
  place(22, 18, parcel('#2f9af0'), { scale: 0.76, angle: 5 }) +
  place(0, -11, parcel('#a04af0'), { scale: 0.88 }) +
  glint(-13, 2, 7) +
  glint(33, 30, 6);

const chevron = '0,-15 0,-15 36,11 36,11 36,24 36,24 0,-1 0,-1 -36,24 -36,24 -36,11 -36,11';
/**
 * Six corners, each listed twice. It is used at full size in gold and again at 0.76 in purple: the
 * side at x 24 moves in to 18.24, which leaves a golden rim.
 */
const seal = '0,-27 0,-27 24,-14 24,-14 24,13 24,13 0,27 0,27 -24,13 -24,13 -24,-14 -24,-14';
/** Two arrows that lift a badge. */
const levels =
  place(0, -9, thing(chevron, '#3fc83a', 4)) +
  place(0, -27, thing(chevron, '#8cf04a', 4)) +
  place(
    0,
    19,
    thing(seal, gold, 4) +
      place(0, 0, thing(seal, '#8a3ae8', 3.6), { scale: 0.76 }) +
      shape(star(15), '#3a0e74') +
      place(0, -1, shape(star(13), down('#fffbd0', '#ffc62e'))),
    { scale: 0.9 },
  ) +
  glint(16, 4, 7);

const plus = 'M-5 -15H5V-5H15V5H5V15H-5V5H-15V-5H-5Z';
const points = coin('#a05af0', shape(star(19), '#3a0e74') + place(0, -1.4, shape(star(16.6), down('#fffbd0', '#ffc62e'))), 27);
const more =
  place(15, -16, points, { scale: 0.84 }) +
  place(-9, 2, points, { scale: 1.1 }) +
  place(22, 23, line(plus, ink, 11) + shape(plus, down('#d8ff9a', '#5fd83a 50%', '#1f8a1f')) + line('M-12 -3H-3V-12', '#ffffffb0', 2.4));

/** The roof of a market stall. */
const awning = [-32, -16, 0, 16, 32]
  .map((x, i) => {
    // Strips are 12.8 wide at the top and 16 at the foot, the same as the steps between them, so
    // they meet without gaps: for x 16 the top runs from 6.4 to 19.2, where the strip for x 32
    // begins.
    const d = `M${x * 0.8 - 6.4} -38H${x * 0.8 + 6.4}L${x + 8} -14Q${x + 8} -4 ${x} -4Q${x - 8} -4 ${x - 8} -14Z`;
    return line(d, ink, 7) + shape(d, i % 2 ? down('#fffbe8', '#ffe0a0') : down('#c07aff', '#7a2ad0'));
  })
  .join('');
/**
 * The right leg of the shackle stops at -14, above the body's top at -5, so the lock looks open.
 * The left leg reaches -4, and the body, drawn later, covers its end.
 */
const openLock =
  lines('M-9 -4V-14C-9 -27 9 -27 9 -14', [ink, 11], ['#e4ecf8', 5]) +
  post('-15,-5 -15,-5 15,-5 15,-5 15,17 15,17 -15,17 -15,17', gold, 3.2) +
  oval(0, 4, 3.6, 3.6, ink) +
  line('M0 5V10', ink, 3.6);
const store =
  thing('-33,-14 -33,-14 33,-14 33,-14 33,38 33,38 -33,38 -33,38', '#e07a34') +
  shape('M-26 -6H26V18H-26Z', down('#4a1a08', '#a8501e')) +
  place(-13, 10, crown(26)) +
  place(13, 8, shape(polygon('-12,-7 -7,-13 7,-13 12,-7 0,8'), down('#ffffff', '#6fe4ff 50%', deep('#2a9cf0')))) +
  thing('-39,18 -39,18 39,18 39,18 39,28 39,28 -39,28 -39,28', gold, 3.2) +
  awning +
  line('M-27 -34L24 -34', '#ffffffa0', 3) +
  place(20, 26, openLock, { scale: 0.96 });

/** The advantages of a season pass: more rewards, levels at once, more points for challenges, and the season's store. */
export default { benefit_0: icon(rewards), benefit_1: icon(levels), benefit_2: icon(more), benefit_3: icon(store) };
