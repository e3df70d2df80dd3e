/*
 * Draws five dishes as strings of shapes and wraps each one in an icon. The strings are joined
 * from back to front, so the order of the pieces decides what covers what.
 */
import { ball, dots, line, oval, place, shape } from '#art/draw';
import { glint, icon, thing } from '#art/items';

/**
 * It begins just above the top of the bun, which is at -28.
 */
const steam = line('M-12 -30Q-18 -38 -12 -44M4 -32Q-2 -40 4 -46M18 -30Q12 -38 18 -42', '#ffffffb0', 3.4);

const bun =
  thing('-34,18 -30,-6 -12,-22 0,-28 12,-22 30,-6 34,18 20,26 -20,26', '#fff2dc') +
  line('M0 -27Q-6 -12 -18 -6M0 -27Q0 -12 0 -4M0 -27Q6 -12 18 -6', '#c8955a', 2.6) +
  steam;

/**
 * The bowl comes after the grains, and its rim at -6 hides the lower edge of the rice at -4.
 */
const rice =
  thing('-32,-4 -24,-22 -6,-32 12,-30 28,-18 33,-4', '#ffffff') +
  dots('-14,-16 0,-22 12,-14 -4,-10 20,-8', '#d8dcea', 4) +
  thing('-36,-6 -36,-6 36,-6 36,-6 26,22 12,32 -12,32 -26,22', '#3f8af0') +
  line('M-30 6L30 6', '#ffe07a', 4);

/**
 * The bone begins at 8 and the meat reaches down to 16, so the meat hides the joint. Both are
 * turned together.
 */
const drumstick = place(
  0,
  0,
  thing('-7,8 7,8 7,30 15,36 8,44 0,39 -8,44 -15,36 -7,30', '#fff2dc', 3) +
    thing('-4,16 -26,2 -28,-22 -10,-38 12,-38 28,-20 24,4 6,16', '#d8742a') +
    line('M-16 -22Q-8 -32 4 -32', '#ffffff90', 5),
  { angle: 28 },
);

const peach =
  thing('0,-24 14,-34 32,-24 36,-2 22,22 0,34 -22,22 -36,-2 -32,-24 -14,-34', '#ff9a9a') +
  oval(10, 6, 16, 18, ball('#ffd8a8', '#ff9a9a00')) +
  line('M0 -22Q-8 4 0 30', '#c84a5a', 2.8) +
  thing('0,-26 10,-42 30,-42 18,-28', '#4fc85a', 2.8);

/**
 * Rind, white and red lie on each other, each narrower than the last: 42, 36 and 31 to each side.
 */
const melon =
  thing('-42,-14 -42,-14 42,-14 42,-14 30,16 0,32 -30,16', '#2fa04a') +
  shape('M-36 -12L36 -12Q28 12 0 22Q-28 12 -36 -12Z', '#fff2dc') +
  shape('M-31 -12L31 -12Q24 8 0 16Q-24 8 -31 -12Z', '#ff4a4a') +
  dots('-16,-4 -4,4 8,-4 18,-2', '#3a1410', 4.6);

/** The marshal's dishes. Each is worth more than the one before. */
export default {
  tpsw_1: icon(bun),
  tpsw_2: icon(rice),
  tpsw_3: icon(drumstick + glint(-22, -26, 7)),
  tpsw_4: icon(peach + glint(-20, -16, 8)),
  tpsw_5: icon(melon + glint(24, -24, 10)),
};
