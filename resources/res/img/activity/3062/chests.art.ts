/*
 * Draws three closed chests from one template, which takes two colours and a ready-made lock. The
 * template paints box, lid, straps, band and lock in that order, so that each covers the joints of
 * the pieces before it. Decorations are added around the result, and a last step centres it in the
 * picture. The third chest has its glow and crown painted first, so they lie behind the lid.
 */
import { deep } from '#art/cannons/parts';
import { ball, blend, clipped, dots, down, edge, glow, line, onBothSides, oval, picture, place, smooth, solid } from '#art/draw';
import { crown } from '#art/festive';
import { glint, ink, thing } from '#art/items';
import { diamond } from '#art/treasure';
import { starfish } from '#art/windows/ornaments';

/**
 * `box` and `metal` must be plain hex colours, because they are mixed, darkened and put into
 * gradient stops. `lock` and `marks` are finished drawings: the lock is centred on the band, and
 * the marks lie under it.
 */
interface Look {
  box: string;
  metal: string;
  lock: string;
  marks?: string;
}

/**
 * The lid ends at y -10 and the box begins at -6. The band from -13 to 1 hides this gap, so move
 * the three together.
 */
const lid = smooth('-54,-10 -54,-10 -56,-32 -44,-48 -18,-54 18,-54 44,-48 56,-32 54,-10 54,-10');
const box = smooth('-52,-6 -52,-6 52,-6 52,-6 47,42 47,42 -47,42 -47,42');

/**
 * Two pieces for each side, parted at the same gap as the lid and the box. They stick out a little
 * above the lid and below the box.
 */
const strap = (metal: string) =>
  onBothSides(
    thing('28,-57 28,-57 39,-54 43,-34 42,-8 42,-8 29,-8 29,-8 30,-34', metal, 3) +
      thing('29,-4 29,-4 42,-4 42,-4 38,45 38,45 26,45 26,45', metal, 3) +
      dots('36,-28 35,8 33,32', blend(metal, '#ffffff', 0.7), 4.4),
  );

/** A closed chest, about 110 wide. */
const chest = ({ box: colour, metal, lock, marks = '' }: Look) =>
  solid(box, down(colour, deep(colour)), ink, 4.4) +
  clipped(box, line('M-60 11L60 11M-60 27L60 27', `${deep(deep(colour))}a0`, 3)) +
  solid(lid, ball(blend(colour, '#ffffff', 0.5), `${colour} 55%`, deep(colour)), ink, 4.4) +
  clipped(lid, line('M-60 -24Q0 -34 60 -24M-60 -40Q0 -50 60 -40', `${deep(deep(colour))}a0`, 3)) +
  edge(lid, 'above', 4, '#ffffff70') +
  strap(metal) +
  thing('-58,-13 -58,-13 58,-13 58,-13 57,1 57,1 -57,1 -57,1', metal, 3.6) +
  marks +
  place(0, -1, lock);

const keyhole = (metal: string) =>
  thing('-14,-14 14,-14 14,-14 15,6 0,18 -15,6 -14,-14', metal, 3.4) + oval(0, -3, 4.6, 4.6, ink) + line('M0 -2L0 6', ink, 4.6);

/**
 * The chest reaches from about -57 to 45. Moving it down by 20 makes that -37 to 65, which leaves
 * room above for the crown.
 */
const drawn = (drawing: string) => picture(144, 148, place(0, 20, drawing));

/** The chests that the three ships of the idle fleet bring home: the fishing boat's, the clipper's and the galleon's. */
export default {
  baoxiang0: drawn(
    chest({ box: '#b0622a', metal: '#8a94ac', lock: keyhole('#c8d0e0') }) +
      place(-42, 32, starfish(15, '#ff7a4a'), { angle: -14 }) +
      glint(34, -44, 7),
  ),
  baoxiang1: drawn(
    chest({
      box: '#3f7ae8',
      metal: '#dbe6fa',
      lock: thing('0,-20 15,-10 15,8 0,18 -15,8 -15,-10', '#dbe6fa', 3.4) + place(0, 0, diamond, { scale: 0.27 }),
    }) +
      glint(34, -46, 9) +
      glint(-46, -22, 6),
  ),
  baoxiang2: drawn(
    oval(0, -8, 70, 62, glow('#fff6d0c0', '#ffd86a60 60%', '#ffc84a00')) +
      place(0, -57, crown(52)) +
      chest({
        box: '#c8202e',
        metal: '#ffc42e',
        lock:
          thing('0,-24 18,-12 18,10 0,22 -18,10 -18,-12', '#ffdc5a', 3.6) +
          oval(0, -1, 11.6, 11.6, ink) +
          oval(0, -1, 9, 9, ball('#ffffff', '#5af0c0 45%', '#0a8a6a')),
      }) +
      place(-12, -38, diamond, { scale: 0.2 }) +
      place(12, -38, diamond, { scale: 0.2 }) +
      glint(38, -44, 11) +
      glint(-50, -20, 8),
  ),
};
