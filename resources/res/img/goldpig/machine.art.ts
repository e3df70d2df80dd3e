/*
 * Builds the parts of the slot machine as separate pictures. Most panels are stacks of box
 * outlines from the largest to the smallest, and each coloured ring is what the next box leaves
 * uncovered. The glass isn't painted into the machine but has the size of a reel's window, so the
 * two must change together.
 */
import { bulge } from '#art/cannons/parts';
import { across, ball, down, line, onBothSides, oval, picture, place, shape } from '#art/draw';
import { moneyPigs } from '#art/heroes/moneyPigs';
import { gold, ink, thing } from '#art/items';
import { openChest } from '#art/treasure';

// The golden pig's machine: a case for three reels with glass over each, a tray for the win, and the figures beside it.

const box = (x: number, y: number, corner: number) =>
  `M${corner - x} ${-y}H${x - corner}Q${x} ${-y} ${x} ${corner - y}V${y - corner}Q${x} ${y} ${x - corner} ${y}H${corner - x}Q${-x} ${y} ${-x} ${y - corner}V${corner - y}Q${-x} ${-y} ${corner - x} ${-y}Z`;
/**
 * The innermost box, 93 by 103 from its middle, is the window that the glass has to cover.
 */
const reel = (x: number) =>
  place(
    x,
    0,
    shape(box(109, 119, 24), ink) +
      shape(box(104, 114, 20), down('#fffbd0', '#ffc83e 45%', '#a8600c')) +
      shape(box(97, 107, 15), ink) +
      shape(box(93, 103, 12), down('#e0a860', '#fff6dc 26%', '#fffdf0 50%', '#fff6dc 74%', '#d89a50')),
  );
/**
 * The reels fit closely: the outer ones end at 228 + 109 = 337, inside the red panel's 340, and 10
 * remains between neighbours.
 */
const machine =
  line(box(372, 160, 54), ink, 11) +
  shape(box(372, 160, 54), down('#fffbd0', '#ffd23e 30%', '#c8780f 84%', '#ffc84a')) +
  shape(box(344, 132, 34), ink) +
  shape(box(340, 128, 31), down('#ff7a5a', '#d8202c 40%', '#7a0a1c')) +
  line('M-318 -118H120', '#ffffff50', 6) +
  [-228, 0, 228].map(reel).join('') +
  onBothSides(
    thing('362,-40 396,-52 410,-20 410,20 396,52 362,40', gold, 5) + oval(388, 0, 13, 13, ink) + oval(388, 0, 9.6, 9.6, bulge('#ff4a5a')),
  );

/**
 * The same half sizes as the reel's window.
 */
const bowed = 'M-93 -103H93V103H-93Z';
const glass =
  shape(bowed, down('#3a120680', '#3a120600 24%', '#3a120600 76%', '#3a120690')) + shape('M-80 -96H-34L-60 96H-80Z', '#ffffff30');

/**
 * The studs at 249 sit on the golden ring between 240 and 256.
 */
const tray =
  shape(box(262, 58, 40), ink) +
  shape(box(256, 52, 36), down('#fffbd0', '#ffd23e 34%', '#b8680c')) +
  shape(box(240, 38, 26), ink) +
  shape(box(236, 34, 23), across('#3a0a12', '#6a1420 50%', '#3a0a12')) +
  shape('M-214 -27Q0 -36 214 -27L206 -17Q0 -25 -206 -17Z', '#ffffff26') +
  onBothSides(oval(249, 0, 9, 9, ink) + oval(249, 0, 6, 6, ball('#ffffff', '#ff8a6a 40%', '#c01a2a')));

export default {
  machine: picture(840, 350, machine),
  glass: picture(188, 208, glass),
  tray: picture(540, 132, tray),
  pig: picture(330, 300, place(0, 130, moneyPigs[3] ?? '', { scale: 1.1 })),
  chest: picture(300, 280, place(0, 120, openChest, { scale: 1.1 })),
};
