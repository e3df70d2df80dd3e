import { ball, blend, down, line, oval, type Point, picture, polygon, shape, smooth, solid } from '#art/draw';
import { star } from '#art/items';
import { white } from '#art/windows/materials';

const around = (count: number, r: number, inner: number) =>
  polygon(
    Array.from({ length: count * 2 }, (_, i): Point => {
      const [turn, reach] = [(i / count) * Math.PI, i % 2 ? inner : r];
      return [Math.sin(turn) * reach, -Math.cos(turn) * reach];
    }),
  );

/** A jagged golden badge with a coloured middle, which has room for a few letters. */
function burst(colour: string, ink: string) {
  const d = around(14, 40, 34);
  return picture(
    92,
    92,
    line(d, ink, 7) +
      shape(d, down('#fff0b0', '#ffb52e 60%', '#d0700c')) +
      oval(0, 0, 31, 31, ink) +
      oval(0, 0, 29.5, 29.5, down(blend(colour, white, 0.3), colour, blend(colour, ink, 0.45))) +
      oval(0, -16, 19, 8, '#ffffff40'),
  );
}

const flame = smooth('0,-38 8,-24 20,-16 27,4 20,24 0,33 -20,24 -27,4 -20,-10 -14,-4 -12,-20');
const hot = picture(
  76,
  88,
  solid(flame, ball('#ffd06a', '#ff5a2e 50%', '#b8141c'), '#4a070c', 4) +
    shape(smooth('2,-12 10,0 16,12 10,25 0,28 -11,24 -15,10 -8,4 -4,8'), down('#fff6b0', '#ffc02e')) +
    shape(smooth('0,8 6,16 4,25 0,26 -5,25 -6,16'), '#fffbe0'),
);

/** A ribbon with folded ends. Its middle can be stretched. */
function ribbon(colour: string, ink: string) {
  const [width, height] = [140, 54];
  const tail = (side: 1 | -1) => {
    const at = (x: number) => width / 2 + side * x;
    return `M${at(34)} 13L${at(66)} 13L${at(55)} 31L${at(66)} 49L${at(34)} 49Z`;
  };
  const face = `M20 4L${width - 20} 4L${width - 20} 41L20 41Z`;
  const dark = blend(colour, ink, 0.5);
  return picture(
    width,
    height,
    [1, -1].map((side) => line(tail(side as 1), ink, 5) + shape(tail(side as 1), dark)).join('') +
      line(face, ink, 6) +
      shape(face, down(blend(colour, white, 0.42), `${colour} 50%`, blend(colour, ink, 0.3))) +
      line(`M24 8L${width - 24} 8`, '#ffe9c8b0', 2) +
      line(`M24 36.5L${width - 24} 36.5`, '#ffcf5a', 2.2),
    [0, 0],
  );
}

/** Signs for the corners and edges of cards. The game writes the words on them. */
export default {
  /** For a bonus, for example "+20 %". */
  burst_red: burst('#f0402e', '#4a070c'),
  /** For offers that are limited in number or in time. */
  burst_violet: burst('#9a4af0', '#2a0a5c'),
  /** For things that are free, or that are bought for the first time. */
  burst_green: burst('#2fae3a', '#0b3f0d'),
  hot,
  /** For the best offer, the last day, or a place in a ranking. */
  ribbon_red: ribbon('#f0402e', '#3c0508'),
  ribbon_violet: ribbon('#a84af2', '#2a0a5c'),
  ribbon_blue: ribbon('#2f8cf0', '#08275a'),
  /** For things that are sold out, missed or over. */
  ribbon_grey: ribbon('#64708c', '#1c2234'),
  new: picture(60, 60, line(star(24), '#4a2205', 8) + shape(star(24), down('#fffbd0', '#ffd23e 50%', '#f08a1c'))),
};
