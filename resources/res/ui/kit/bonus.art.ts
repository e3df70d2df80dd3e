/*
 * Draws a red plate with a gold border, and a coin with a green arrow that points up. The plate
 * counts from its upper left corner, while the coin is drawn around (0,0).
 */
import { down, line, oval, palette, picture, place, polygon, shape, slant, solid } from '#art/draw';
import { star } from '#art/items';
import { Canvas, gold, materials } from '#art/ui';

/**
 * Each radius is half the height of its rectangle, such as 39 and 19.5, which keeps the ends
 * round.
 */
function pill(): string {
  const art = new Canvas(96, 44);
  return art
    .rect(0, 0, 96, 44, 22, '#3a0508')
    .rect(2.5, 2.5, 91, 39, 19.5, art.ramp(gold))
    .rect(5.5, 5.5, 85, 33, 16.5, '#4a070c')
    .rect(7, 7, 82, 30, 15, art.ramp(materials.red.face))
    .rect(14, 8.5, 68, 9, 4.5, '#fff', 'opacity=".32"')
    .toString();
}

const ink = palette.brownInk;
/**
 * The discs shift upwards by a few units from back to front, so the dark ones show as thickness
 * below.
 */
const coin =
  oval(0, 2, 24, 24, ink) +
  oval(0, 1.5, 21.5, 21.5, '#a8560c') +
  oval(0, -1, 21.5, 21.5, slant('#fff6b8', '#ffd23e 40%', '#e08a14')) +
  oval(0, -0.5, 15.5, 15.5, slant('#ffcf4a', '#f5ab28')) +
  shape(star(11), '#a8560c') +
  place(-0.6, -1, shape(star(9.6), '#fff2a8')) +
  line('M-15 -9C-11 -16 -4 -19 2 -19', '#ffffffd0', 2.6);
const more = solid(polygon('0,-14 13,0 6,0 6,11 -6,11 -6,0 -13,0'), down('#d4ff9a', '#3fb52a'), '#0b3f0d', 3);

/** The sign for a bonus when players buy gold: the plate, and the coin at its end. */
export default { ty_jcbg: pill(), scjb: picture(62, 54, place(-3, 0, coin) + place(18, 11, more, { scale: 0.8 })) };
