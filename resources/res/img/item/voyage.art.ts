/*
 * Draws four icons from one certificate design. A Look supplies the colours and an optional seal,
 * and certificate stacks the sheet, the ship, both rolls and the seal into one string, where later
 * parts cover earlier ones. Three finished certificates are only tilted for their icons, while the
 * piece is cut from one without a seal.
 */
import { blend, clipped, down, line, outlined, oval, place, polygon, shape, smooth, solid } from '#art/draw';
import { glint, icon, ink, star, thing } from '#art/items';
import { diamond } from '#art/treasure';

const sheet = smooth('-30,-32 -30,-32 30,-32 30,-32 28,0 30,32 30,32 -30,32 -30,32 -28,0');

/** A rolled end of the certificate, with a knob on each side. */
const roll = (y: number, paper: string, knob: string) =>
  place(
    0,
    y,
    thing('-40,-4 -32,-3 32,-3 40,-4 43,0 40,4 32,3 -32,3 -40,4 -43,0', knob, 2.8) +
      thing('-33,-6 -33,-6 33,-6 33,-6 33,6 33,6 -33,6 -33,6', paper, 2.8) +
      line('M-29 -2.6L14 -2.6', '#ffffffc0', 2.4),
  );

/** The ship that is printed on the certificate. */
const ship = (colour: string) =>
  outlined('M-3 -20L-3 5L-20 5Q-17 -9 -3 -20ZM3 -17Q17 -9 19 5L3 5Z', '#fffdf4', colour, 2.6) +
  shape('M-25 9L25 9Q20 21 11 21L-12 21Q-21 19 -25 9ZM0 -27L13 -23L0 -19Z', colour) +
  line('M0 -26L0 9', colour, 2.6);

/**
 * The first three fields are colours, but seal is a finished drawing. It is drawn around its own
 * origin, because certificate moves it to 22, 19.
 */
interface Look {
  paper: string;
  knob: string;
  print: string;
  seal?: string;
}
/**
 * The rolls must follow the sheet. Its ends lie at y -32 and 32, and the paper strips around -33
 * and 33 reach 6 to each side, so they cover them.
 */
const certificate = ({ paper, knob, print, seal = '' }: Look) =>
  solid(sheet, down(blend(paper, '#7a3a10', 0.35), `${paper} 24%`, blend(paper, '#ffffff', 0.5), `${paper} 84%`), ink, 3) +
  place(-2, -1, ship(print)) +
  roll(-33, paper, knob) +
  roll(33, paper, knob) +
  place(22, 19, seal);

const ribbon = (colour: string) => thing('-9,4 -9,4 9,4 9,4 12,24 12,24 4,18 0,24 0,24 -4,18 -12,24 -12,24', colour, 2.6);
/**
 * The ribbon comes first so that the wax hides its top. The ribbon runs from y 4 to 24 and the wax
 * ends at 13, which leaves the tails in view.
 */
const wax = ribbon('#f0503a') + thing('0,-13 8,-11 13,-3 12,7 3,13 -8,11 -13,3 -11,-8', '#f0302e', 3) + shape(star(7.6), '#ffd0b0');
const sapphire = ribbon('#3f7af0') + oval(0, 0, 14, 14, ink) + oval(0, 0, 11, 11, '#dfe9fa') + place(0, 0, diamond, { scale: 0.2 });

/**
 * Shared by the plain certificate, which adds the wax seal, and by the torn piece, so a new colour
 * here changes both.
 */
const paper = { paper: '#ffe2a4', knob: '#d07a2e', print: '#a04c18' };
const plain = certificate({ ...paper, seal: wax });
const platinum = certificate({ paper: '#cfdcf2', knob: '#8f9fd0', print: '#3450c0', seal: sapphire });
const golden = certificate({
  paper: '#ffcb3a',
  knob: '#e0402e',
  print: '#c01c1c',
  seal: ribbon('#a83af0') + place(0, -1, diamond, { scale: 0.42 }),
});

const torn = polygon('-60,-60 16,-60 12,-40 17,-33 9,-26 21,-13 8,-3 21,11 2,15 -5,29 -19,21 -60,24');
/**
 * The ink line stands outside the clip and repeats the corners of torn from 17, -33 to -19, 21.
 * Change both lists together, or the outline leaves the torn edge.
 */
const piece = clipped(torn, certificate(paper)) + line('M13 -41L17 -33L9 -26L21 -13L8 -3L21 11L2 15L-5 29L-19 21L-28 23', ink, 3.4);

/** The certificates for the ships of the idle fleet: a piece, a plain one, a platinum one, and a golden one with a diamond. */
export default {
  item_10720: icon(place(12, 10, piece, { angle: -12, scale: 1.14 }) + glint(24, -10, 7)),
  item_10721: icon(place(0, 0, plain, { angle: -8 }) + glint(27, -27, 7)),
  item_10722: icon(place(0, 0, platinum, { angle: -8 }) + glint(27, -27, 8)),
  item_10723: icon(place(0, 0, golden, { angle: -8 }) + glint(27, -27, 9) + glint(-30, 12, 6)),
};
