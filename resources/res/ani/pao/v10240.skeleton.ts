/*
 * Describes a cannon as drawings for cannon, mostly fixed strings, with toe building the four toes
 * of the housing. The outer toes are drawn first, then the inner ones, then the palm, so each
 * later group lies over the one before where they meet.
 */
import { cannon } from '#art/cannons/cannon';
import { fan } from '#art/cannons/fan';
import { band, bulge, column, gold, ink, mouth, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { roar } from '#art/cannons/ways';
import { across, down, line, oval, polygon, slant, smooth } from '#art/draw';

/**
 * Covers the barrel column, the toes and the palm, so leg and paw keep one colour.
 */
const fur = '#f6f9ff';
/**
 * The claw goes down first so that the discs cover its base: for toe(14, -27, 14) it rises from y
 * -37 to -67, while the dark disc reaches up to -44. That disc is 3 larger than r, which leaves a
 * rim around the fur. The pad scales with r, but the claw stays 14 wide and 30 high.
 */
const toe = (x: number, y: number, r: number) =>
  piece(
    smooth(`${x - 6},${y - r + 4} ${x + 1},${y - r - 26} ${x + 1},${y - r - 26} ${x + 8},${y - r + 4}`),
    across('#ffffff', '#a8b8d8'),
    2.6,
  ) +
  oval(x, y, r + 3, r + 3, ink) +
  oval(x, y, r, r, bulge(fur)) +
  oval(x, y + 1, r * 0.55, r * 0.62, bulge('#ff8ab0'));

/** The tiger king's paw in golden armour. */
export default cannon({
  light: shots[10240].light,
  muzzle: 116,
  lift: 28,
  way: roar,
  flash: 'M-34 -50L-18 -54L-26 44ZM-8 -56L10 -56L0 54ZM18 -54L34 -50L26 44Z',
  aura: fan(9, 116, piece(smooth('0,-86 6,-60 18,-40 14,8 -14,8 -18,-40 -8,-58'), down('#e0a0ff', '#7a3af0 50%', '#3a1aa0'))),
  side:
    piece(polygon('14,-22 48,-44 76,-38 90,-58 92,-16 78,18 50,40 14,40'), slant('#fff6c0', `${gold} 45%`, '#b8600a')) +
    piece(polygon('30,-10 54,-24 70,-20 60,8 44,22 30,22'), bulge('#7a3af0'), 2.4) +
    line('M38 2L54 -8', '#ffffffa0', 3),
  barrel:
    column('21,-90 21,-90 25,-40 31,4 31,4 0,14', fur) +
    line('M-22 -78L-5 -72M22 -70L5 -64M-23 -50L-6 -45M24 -42L7 -37', '#2a2a40', 6.4) +
    band(-60, 25, 8) +
    mouth(-116, 32, gold, '#c88aff'),
  housing:
    toe(-36, -10, 13) +
    toe(36, -10, 13) +
    toe(-14, -27, 14) +
    toe(14, -27, 14) +
    piece(smooth('0,-22 26,-16 44,4 42,28 22,46 0,50 -22,46 -42,28 -44,4 -26,-16'), bulge(fur)) +
    line('M-42 20L-32 22M42 20L32 22M-34 36L-26 32M34 36L26 32', '#2a2a40', 5.4) +
    piece(smooth('0,-4 13,0 24,14 26,28 16,36 0,31 -16,36 -26,28 -24,14 -13,0'), bulge('#ff8ab0'), 2.4),
});
