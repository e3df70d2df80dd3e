import { ball, eye, line, oval, type Points, place, shape, smooth, solid } from './draw';
import { crown } from './festive';
import { ink } from './items';

// The king of the fish, 230 long. It looks to the right, and (0,0) is the middle of its body.

const skin = ball('#fff2a8', '#ffb62e 38%', '#ff7d1c 72%', '#c8380c');
const fin = ball('#fff0a0', '#ff7a2a 45%', '#c8260c');
const scales = [-46, -26, -6, 14].flatMap((x, i) => [-44, -24, -4, 16, 36].map((y) => `M${x} ${y + (i % 2) * 10}q-15 10 0 20`)).join('');

/** The parts of the fish king, each in its place. `thick` is the width of their outlines. */
export function fishKing(thick = 4.4) {
  const part = (outline: Points, paint: string, marks = '') => solid(smooth(outline), paint, ink, thick, { marks, dusk: '#a8300c' });
  const rays = (d: string) => line(d, '#b8300c90', thick * 0.8);
  return {
    tail: part(
      '-62,4 -84,-30 -122,-58 -122,-58 -120,-24 -108,4 -122,34 -124,64 -124,64 -84,38',
      fin,
      rays('M-70 2L-116 -44M-74 4L-112 -12M-74 6L-112 22M-70 8L-116 50'),
    ),
    back: part('-40,-36 -32,-78 2,-96 2,-96 14,-80 34,-82 34,-82 40,-50', fin, rays('M-26 -40L-14 -82M-4 -50L6 -84M16 -54L28 -78')),
    body:
      part('-18,48 -34,76 -6,84 -6,84 10,70 16,52', fin, rays('M-8 54L-18 76M2 54L-2 76')) +
      part(
        '-74,4 -46,-42 6,-64 60,-54 96,-16 104,10 88,42 40,62 -12,56 -52,34',
        skin,
        oval(32, 54, 84, 30, '#fff6dc') +
          line(scales, '#c85a0ca0', thick * 0.8) +
          shape(smooth('30,-62 16,-20 18,20 34,60 60,66 120,60 120,-70'), '#ffc63a') +
          oval(60, 50, 60, 28, '#ffeec0'),
      ) +
      line(smooth('31,-58 17,-20 19,20 33,56', false), '#b8480cb0', thick) +
      oval(44, 18, 12, 8, '#ff6a5a90') +
      line('M84 24Q74 38 58 34', ink, thick) +
      line('M-34 -30Q-8 -52 18 -54', '#ffffffc0', thick * 1.3),
    eye: eye(66, -12, 19, { iris: '#2f8af0', ink }),
    fin: part('4,12 -10,-2 -40,0 -40,0 -36,14 -44,28 -44,28 -14,36 6,28', fin, rays('M-2 14L-32 8M-2 20L-34 22')),
  };
}

/** The whole fish king, for small pictures. */
export const fishKingWhole = (thick?: number) => Object.values(fishKing(thick)).join('') + place(38, -82, crown(78), { angle: 14 });
