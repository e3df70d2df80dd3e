/*
 * Composes a dark scene in which soft round glows do much of the lighting. A rib and a chimney are
 * each drawn once and then repeated at several scales, and two sets of sparks take their places
 * from one shared number source. Strings are joined from back to front, so each glow near the
 * front is added just before the plants it should shine behind.
 */
import {
  blend,
  dice,
  dots,
  down,
  glow,
  line,
  outlined,
  oval,
  type Point,
  picture,
  place,
  shape,
  smooth,
  tube,
} from '../../../tools/art/draw';
import { bush, fan, grass, tubes } from '../../../tools/art/fish/coral';
import { dusk, hazed, ridge, rock, shafts, water } from '../../../tools/art/fish/sea';

/** The abyss: bones of a giant, hot springs, and life that makes its own light. */
const colours = {
  bone: '#b9c6e8',
  cyan: '#3fe8e0',
  pink: '#f05ad0',
  lime: '#8ff07a',
  ember: '#ff9a3c',
  dark: '#0a0b30',
  stone: '#4a4a96',
  shadow: '#0b0c38',
};
/**
 * Only two hazed sets are needed, as the distant ridges get their colours directly.
 */
const near = hazed(colours, '#152a6e', 0.26);
const middle = hazed(colours, '#152a6e', 0.46);

/**
 * One colour at three strengths, alpha 70, 20 and 00 in hex, lets the light fade out without a
 * change of hue. The colour must have exactly six digits, since the alpha is simply appended.
 */
const shine = (x: number, y: number, r: number, colour: string) => oval(x, y, r, r, glow(`${colour}70`, `${colour}20 50%`, `${colour}00`));

/** A rib that rises from the sand and bends over. */
const rib = outlined(
  smooth(tube('0,10,15 -26,-70,12 -20,-140,10 20,-188,7 68,-204,2.4')),
  down(middle.bone, blend(middle.bone, middle.dark, 0.7)),
  middle.dark,
  4,
);

/** A chimney of the hot springs, glowing from within. */
const chimney =
  shine(0, -200, 145, '#ff8a3c') +
  outlined(
    'M-65 0L-38 -95L-28 -190L19 -182L32 -86L68 0Z',
    down(blend(middle.stone, middle.ember, 0.5), middle.stone, middle.shadow),
    middle.dark,
    5,
  ) +
  oval(-5, -186, 23, 7, '#ffd27a') +
  line('M-8 -160L4 -125L-11 -95L6 -57M4 -125L19 -106', '#ff9a3ccc', 5);

/**
 * Each call moves this source on, so the order of the calls decides where the sparks land.
 */
const roll = dice(77);
/**
 * A point takes two rolls, x first. The 26 blue sparks therefore use 52 rolls before the pink ones
 * start, and another count for the first set also moves the second. Rolls of 0.5 and 0.5 give the
 * point 800, 460.
 */
const sparks = (count: number): Point[] => Array.from({ length: count }, () => [roll() * 1600, 180 + roll() * 560]);

/**
 * The five ribs stand 78 apart, from x 880 to 1192, and their scales rise to 1.6 and fall again,
 * which gives the outline of a chest. The highest reaches about 204 * 1.6 = 326 above y 812. A
 * chimney carries its own glow, so the small one shrinks with its light, from radius 145 to about
 * 91.
 */
const drawing =
  water(['#23489e', '#162f80 30%', '#101f5c 65%', '#090e38'], '#7fb2f0', 760) +
  ridge(51, 760, 170, down('#1a3784', '#12235f'), 60, 0.48) +
  shafts(25, 6, '#a8c8ff', 0.4) +
  ridge(58, 800, 330, down('#142a68', '#0d1a4c'), 50, 0.52) +
  [1, 1.4, 1.6, 1.5, 1.15].map((scale, i) => place(880 + i * 78, 812, rib, { scale })).join('') +
  place(500, 815, chimney) +
  place(590, 822, chimney, { scale: 0.63 }) +
  dots(sparks(26), '#8ff4ff60', 4) +
  dots(sparks(16), '#f7a8ff50', 6) +
  place(240, 850, rock(2, 320, 240, middle.stone, middle.shadow)) +
  place(1390, 850, rock(5, 320, 230, middle.stone, middle.shadow)) +
  shape('M-10 826C240 780 520 816 800 804C1080 796 1340 790 1610 820L1610 910L-10 910Z', down('#3b52a8', '#1f2c74 55%', '#10163f')) +
  shine(150, 640, 190, '#3fe8e0') +
  place(40, 740, fan(3, 210, near.pink, near.dark)) +
  place(170, 760, bush(7, 180, near.cyan, near.dark)) +
  place(70, 930, rock(41, 380, 240, near.stone, near.shadow)) +
  shine(300, 850, 110, '#8ff07a') +
  place(300, 896, tubes(3, 110, near.lime, near.dark)) +
  place(390, 900, grass(2, 130, 7, near.cyan, near.shadow)) +
  shine(1480, 640, 190, '#f05ad0') +
  place(1560, 770, tubes(2, 190, near.cyan, near.dark)) +
  place(1450, 770, bush(13, 180, near.pink, near.dark)) +
  place(1540, 930, rock(12, 360, 240, near.stone, near.shadow)) +
  place(1290, 900, grass(5, 130, 7, near.pink, near.shadow)) +
  dusk('#080b30');

export default { room10000: picture(1600, 900, drawing, [0, 0]) };
