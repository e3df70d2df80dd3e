import { down, line, lines, picture, place, shape } from './draw';
import { board } from './hud';
import { text } from './text';

const red = '#d81e1e';

/** A stamp over the cannon of a player who has nothing left to shoot with. */
export const bankrupt = (word: string) =>
  picture(
    220,
    130,
    place(
      0,
      0,
      shape(board(196, 74, 16), '#fff8f2') +
        lines(board(194, 72, 15), ['#5a0508', 9], [red, 5]) +
        line(board(178, 56, 9), red, 2.4) +
        text(word, { size: 46, room: 166 }, { fill: down('#ff5a4a', '#b80f14'), ink: '#fff8f2', outline: 0.04 }),
      { angle: -12 },
    ),
  );
