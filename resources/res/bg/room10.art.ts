/*
 * Joins strings of shapes into one 1600 by 900 picture, from back to front: a later string is
 * painted over an earlier one, so the order of the terms is the depth of the scene. One set of
 * colours becomes three hazed sets, and each distance takes its own.
 */
import { down, picture, place, shape } from '../../../tools/art/draw';
import { bush, dome, fan, grass, tubes } from '../../../tools/art/fish/coral';
import { dusk, hazed, pool, ridge, rock, shafts, water } from '../../../tools/art/fish/sea';

/** A bright reef under the midday sun. */
const colours = {
  pink: '#ff6f91',
  orange: '#ff8f4a',
  violet: '#9a62e6',
  peach: '#ffb27a',
  green: '#2fb58c',
  dark: '#3c1a5c',
  stone: '#7a7fc0',
  shadow: '#1d2763',
};
/**
 * The last number grows with distance, 0.28 here, then 0.5 and 0.68, so a change in colours
 * reaches the three depths together.
 */
const near = hazed(colours, '#2b86c4', 0.28);
const middle = hazed(colours, '#2b86c4', 0.5);
const far = hazed(colours, '#2b86c4', 0.68);

/**
 * The shafts follow the far group and precede the middle one, so the light lies over the far coral
 * but behind the nearer kind. The sand runs from -10 to 1610 and down to 910, past the edges of
 * the picture, so that its sides stay out of view. It covers the feet of what comes before it.
 */
const drawing =
  water(['#3cc0ea', '#1b93d3 35%', '#1170b8 68%', '#0d4f92'], '#d4fbff', 700) +
  ridge(3, 740, 450, down('#2a98d0', '#1a76b5'), 40) +
  place(430, 690, bush(4, 110, far.violet, far.dark)) +
  place(1180, 680, tubes(4, 120, far.orange, far.dark)) +
  place(1110, 700, fan(4, 110, far.pink, far.dark)) +
  place(1190, 810, rock(5, 290, 160, far.stone, far.shadow)) +
  place(420, 815, rock(15, 270, 150, far.stone, far.shadow)) +
  shafts(5, 9, '#dcfcff', 0.9) +
  place(190, 640, bush(4, 180, middle.violet, middle.dark)) +
  place(320, 660, fan(4, 150, middle.pink, middle.dark)) +
  place(250, 850, rock(2, 340, 240, middle.stone, middle.shadow)) +
  place(1290, 670, tubes(6, 160, middle.peach, middle.dark)) +
  place(1410, 640, bush(9, 170, middle.pink, middle.dark)) +
  place(1360, 850, rock(5, 340, 230, middle.stone, middle.shadow)) +
  shape('M-10 828C260 780 520 800 800 806C1080 800 1340 776 1610 824L1610 910L-10 910Z', down('#a5d3d2', '#4792bd 55%', '#1d5a94')) +
  pool(560, 836, 260, '#f0ffff90') +
  pool(800, 850, 340, '#f0ffff70') +
  pool(1010, 832, 220, '#f0ffff90') +
  place(40, 690, fan(3, 220, near.violet, near.dark)) +
  place(150, 730, bush(7, 210, near.pink, near.dark)) +
  place(80, 920, rock(11, 380, 270, near.stone, near.shadow)) +
  place(230, 880, tubes(3, 120, near.peach, near.dark)) +
  place(310, 885, dome(2, 150, near.orange, near.dark)) +
  place(400, 900, grass(2, 130, 7, near.green, near.shadow)) +
  place(1545, 720, tubes(2, 210, near.orange, near.dark)) +
  place(1440, 740, bush(13, 190, near.peach, near.dark)) +
  place(1520, 930, rock(12, 380, 280, near.stone, near.shadow)) +
  place(1370, 890, bush(3, 110, near.pink, near.dark)) +
  place(1290, 886, dome(5, 140, near.violet, near.dark)) +
  place(1200, 900, grass(5, 120, 7, near.green, near.shadow)) +
  dusk('#0a2f6b');

export default { room10: picture(1600, 900, drawing, [0, 0]) };
