/*
 * Builds six cloth dolls as SVG text and seats eleven of them as limbs of a figure. One function
 * joins the colours and part drawings of each doll into a string, from back to front, because
 * later SVG elements cover earlier ones. The strings go into a numbered list, from which the table
 * of seats picks. The first seat with a given doll holds its picture, and later seats refer to
 * that entry by name.
 */
import { dots, line, lines, onBothSides, oval, picture, place, shape, smooth } from './draw';
import { cheeks, look, skin, smile } from './heads';
import { flesh } from './heroes/piece';
import { gold, ink, thing } from './items';
import type { Limb } from './skeletons/figure';

// Sitting cloth dolls, about 100 high with their ears. (0,0) is their middle.

interface Doll {
  cloth: string;
  paws?: string;
  /** The drawings behind the head, the head itself, and those on the body. */
  behind?: string;
  /**
   * Drawn around its own (0,0), since `doll` moves it up by 11. `behind` and `belly` aren't moved,
   * so they use the doll's coordinates.
   */
  head: string;
  /**
   * Painted after the body but before the seam, the front paws and the head, which cover it where
   * they overlap.
   */
  belly?: string;
}

/**
 * `line` has no parameter for dashes, so they are added to its text. Only the first `/>` is
 * replaced, which is enough for one path.
 */
const seam = (d: string, colour: string) => line(d, colour, 2).replace('/>', ' stroke-dasharray="3 3.6"/>');

/** A doll that sits with its feet towards the viewer. */
const doll = ({ cloth, paws = cloth, behind = '', head, belly = '' }: Doll) =>
  behind +
  onBothSides(skin('10,14 24,12 32,22 28,32 18,28', cloth, 3)) +
  skin('0,8 18,10 24,26 18,40 0,43 -18,40 -24,26 -18,10', cloth, 3) +
  belly +
  seam('M0 13L0 40', '#00000040') +
  onBothSides(skin('10,30 21,27 29,34 27,43 17,45 9,41', paws, 3) + oval(19, 37, 4, 3.4, '#ffffff70')) +
  place(0, -11, head);

/**
 * The points of all six heads. They reach from -27 to 22, which becomes -38 to 11 after the move
 * in `doll`, so the head overlaps the body, whose points start at 8.
 */
const round = '0,-27 21,-24 31,-8 28,10 14,20 0,22 -14,20 -28,10 -31,-8 -21,-24';
const scarf = (colour: string) => skin('-20,9 0,15 20,9 22,16 0,22 -22,16', colour, 2.6) + skin('8,17 16,16 20,30 12,32', colour, 2.6);

const rabbit = doll({
  cloth: '#fff6fa',
  behind: onBothSides(skin('4,-30 3,-46 9,-49 18,-44 20,-28', '#fff6fa', 3) + shape(smooth('8,-32 8,-42 11,-44 15,-40 15,-30'), '#ff9ab8')),
  head:
    skin(round, '#ffffff', 3) +
    look(11, -3, 6.4, '#c8284a') +
    cheeks(19, 7, '#ff8ab0b0') +
    smile(6, 4, 3) +
    shape('M-3 3L3 3L0 6Z', '#ff6a8a'),
  belly: scarf('#4fb8ff'),
});
const ox = doll({
  cloth: '#b8703e',
  paws: '#6a3a20',
  head:
    onBothSides(skin('16,-22 28,-26 34,-38 40,-24 34,-12 24,-10', '#fff0c8', 3) + skin('24,-8 38,-10 40,0 28,4', '#b8703e', 2.8)) +
    skin(round, '#c8804a', 3) +
    skin('0,2 16,4 20,13 12,20 0,21 -12,20 -20,13 -16,4', '#ffd8b8', 2.6) +
    onBothSides(oval(6, 11, 2.4, 2.8, ink)) +
    look(11, -8, 6, '#4a2a1a'),
  belly: lines('M-16 12Q0 20 16 12', [ink, 8], ['#f0503a', 4]) + thing('-5,17 5,17 7,27 -7,27', gold, 2.4),
});
const magpie = doll({
  cloth: '#2f56d0',
  paws: '#ffa02a',
  behind: skin('-6,-34 -10,-46 -2,-42 2,-50 6,-42 14,-46 8,-32', '#27307c', 2.8),
  head:
    skin(round, '#3a4aa8', 3) +
    shape(smooth('0,-4 14,-8 25,2 22,13 8,19 -8,19 -22,13 -25,2 -14,-8'), '#ffffff') +
    look(11, -3, 6.4, '#2a2a4a') +
    thing('-7,4 0,1 7,4 0,14', '#ffa82e', 2.4),
  belly: oval(0, 28, 12, 13, '#ffffff'),
});
const star = (x: number, y: number) =>
  shape(
    `M${x} ${y - 6}L${x + 2} ${y - 2}L${x + 6} ${y}L${x + 2} ${y + 2}L${x} ${y + 6}L${x - 2} ${y + 2}L${x - 6} ${y}L${x - 2} ${y - 2}Z`,
    '#ffe04a',
  );

const face = '#ffe0c8';
/** The weaver girl and the cowherd of the legend. */
const girl = doll({
  cloth: '#ff7ab0',
  behind:
    onBothSides(lines('M10 -36Q6 -52 20 -48Q28 -40 16 -32', [ink, 12], ['#7a4028', 6.4])) +
    skin('0,-38 28,-34 36,-12 32,14 -32,14 -36,-12 -28,-34', '#7a4028', 3),
  head:
    flesh(ink)(round, face, '', 3) +
    skin('-30,-4 -28,-20 0,-30 28,-20 30,-4 20,-12 6,-17 -8,-12 -20,-10', '#7a4028', 2.8) +
    look(11, 0, 6, '#8a3a5a') +
    cheeks(18, 9) +
    smile(11, 4, 2.4) +
    star(-18, -17),
  belly: line('M-19 22Q0 28 19 22', '#ffffff', 5),
});
const boy = doll({
  cloth: '#4f9af0',
  behind: skin('0,-38 24,-34 32,-12 26,6 -26,6 -32,-12 -24,-34', '#3a2a24', 3),
  head:
    flesh(ink)(round, face, '', 3) +
    look(11, 1, 6, '#3a2a1a') +
    cheeks(18, 10) +
    smile(11, 4, 2.4) +
    skin('-40,-8 -22,-18 -6,-36 6,-36 22,-18 40,-8 20,-6 0,-9 -20,-6', '#f0c25a', 3) +
    line('M-22 -14Q0 -20 22 -14', '#c8202e', 4),
  belly: line('M-19 22Q0 28 19 22', '#ffe08a', 5),
});
/** The rarest doll. */
const dragon = doll({
  cloth: '#ffc42e',
  behind: onBothSides(lines('M12 -32L20 -46M17 -41L27 -43', [ink, 9], ['#ff7a3a', 4.6])),
  head:
    onBothSides(skin('24,-12 40,-18 36,-6 42,2 26,6', '#ff7a3a', 2.8)) +
    skin(round, '#ffd84a', 3) +
    skin('0,3 14,4 19,12 12,20 0,21 -12,20 -19,12 -14,4', '#fff6d0', 2.6) +
    onBothSides(oval(6, 9, 2.2, 2.2, ink)) +
    line('M-8 15Q0 19 8 15', ink, 2.4) +
    look(11, -8, 6.4, '#d8382a') +
    dots('0,-19 -7,-16 7,-16', '#ff7a3a', 5),
  belly: oval(0, 28, 12, 13, '#fff6d0') + line('M-10 24L10 24M-11 30L11 30M-8 36L8 36', '#e0a02a', 2.4),
});

/**
 * The position here is the number that `seats` uses, so another order would put other dolls in the
 * seats.
 */
export const dolls = [rabbit, ox, magpie, girl, boy, dragon] as const;

/**
 * The seats in the machine: the doll's number, its place and how far it leans. The first five dolls sit behind the claw, the others in
 * front of it.
 */
const seats = [
  [2, -98, -146, -6],
  [5, -48, -154, 4],
  [0, 4, -148, -3],
  [4, 55, -154, 5],
  [1, 102, -146, -4],
  [3, -108, -116, 5],
  [1, -62, -112, -5],
  [4, -14, -116, 4],
  [5, 34, -112, -4],
  [0, 78, -117, 4],
  [2, 114, -113, -6],
] as const;
export const crowd = Object.fromEntries(
  seats.map(([doll, x, y, angle], i): [string, Limb] => {
    // The names count seats, not dolls. Seat 6 holds doll 1, which seat 4 had first, so it becomes
    // `like: 'doll4'`.
    const first = seats.findIndex(([other]) => other === doll);
    // The move up by 38 brings the lowest paw points from 45 to 7. The picture ends at 16, so its
    // (0,0) lies near the feet.
    const look = first === i ? { picture: picture(110, 120, place(0, -38, dolls[doll]), [55, 104]) } : { like: `doll${first}` };
    return [`doll${i}`, { on: 'root', at: [x, y], angle, scale: 0.72, depth: i < 5 ? 1 : 3, ...look }];
  }),
);
