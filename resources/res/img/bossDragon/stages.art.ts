/*
 * Draws the chest and its key once at full size and reuses them, shrunk and tilted, in two icons
 * and two award pictures. The first award shows the chest closed on a heap, the second shows it
 * open with the key beside it. Light or a sunburst is painted first in each picture, so it stays
 * behind the things.
 */
import { ball, glow, line, oval, picture, place, shape } from '#art/draw';
import { chestFoot, chestGold, chestInside, chestLid, chestLidOpen, chestLock } from '#art/effects/dragonChest';
import { dragon } from '#art/effects/emblems/animals';
import { sunburst } from '#art/festive';
import { glint, ink, star, thing } from '#art/items';
import { diamond, heap } from '#art/treasure';

/**
 * Plain hex colours, because the key puts a stop such as `45%` directly after them.
 */
const [gold, jade] = ['#ffbb2c', '#178a6a'];
/**
 * The lock must follow the lid, or the lid would cover it.
 */
const chest = chestFoot + chestLid + chestLock;
/**
 * From back to front: the foot comes last here, so that its front hides the lower part of the gold
 * and the gold seems to lie inside.
 */
const open = chestInside + chestLidOpen + chestGold + chestFoot;

/** The key to the treasure chest, upright and 210 high. The dragon holds its shaft in its jaws. */
const key =
  thing('-11,-20 11,-20 11,96 11,96 0,108 -11,96 -11,96', gold, 4.6) +
  thing('9,42 9,42 34,38 50,46 50,46 40,54 48,62 48,62 9,62 9,62', gold, 4.4) +
  thing('9,72 9,72 40,70 54,80 54,80 42,86 46,96 46,96 9,92 9,92', gold, 4.4) +
  line('M-4 -10V92', '#fffbd0', 4) +
  thing('-22,-22 22,-22 26,-10 20,0 -20,0 -26,-10', jade, 4.2) +
  oval(0, -62, 50, 50, ink) +
  oval(0, -62, 45, 45, ball('#fffbd0', `${gold} 45%`, '#b8600c')) +
  oval(0, -62, 33, 33, ink) +
  oval(0, -62, 29.6, 29.6, ball('#8af0c8', `${jade} 55%`, '#063a2e')) +
  place(0, -62, dragon, { scale: 0.76 });

/**
 * The last stop has the same colour as the one before it with no opacity, so the light fades out
 * without a visible rim. A radius of 47 leaves 1 free on each side of a 96 wide icon.
 */
const light = (r: number) => oval(0, 0, r, r, glow('#ffffffc0', '#e8f6ff50 55%', '#e8f6ff00'));
const coin = (x: number, y: number, r: number) =>
  oval(x, y, r + 3, r + 3, ink) +
  oval(x, y, r, r, ball('#fffbd0', '#ffd23e 45%', '#d9820f')) +
  place(x, y, shape(star(r * 0.62), '#b8640a'));

/** The things that the thunder dragon drops in its two stages, the chest and the key to it, and pictures for what they are worth. */
export default {
  icon1: picture(96, 96, light(47) + place(0, 32, chest, { scale: 0.33 }) + glint(28, -26, 11)),
  icon2: picture(96, 96, light(47) + place(-4, -3, key, { scale: 0.4, angle: 34 }) + glint(-26, 22, 10)),
  award1: picture(
    168,
    110,
    place(0, -4, light(54)) +
      place(0, 36, heap(64, 52, 9), { scale: 0.94 }) +
      place(0, 26, chest, { scale: 0.32 }) +
      coin(-50, 34, 12) +
      coin(50, 36, 11) +
      place(-40, 12, diamond, { scale: 0.3, angle: -16 }) +
      glint(38, -32, 11),
  ),
  award2: picture(
    168,
    110,
    place(0, -14, sunburst(62, 14)) +
      place(0, 44, open, { scale: 0.4 }) +
      place(-54, 12, key, { scale: 0.34, angle: -24 }) +
      place(56, 30, diamond, { scale: 0.4, angle: 14 }) +
      coin(36, 42, 12) +
      glint(8, -30, 12),
  ),
};
