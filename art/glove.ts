import { ball, down, line, oval, place, shade, shape, smooth, tube } from './draw';

const ink = '#14204a';
const cloth = ball('#ffffff', '#ffffff 45%', '#c3d6ee');
const gold = down('#fff6c4', '#ffd25a 35%', '#c97a14');
const width = 4;

const piece = (d: string, fill: string) => line(d, ink, width * 2) + shape(d, fill) + shape(d, shade('#3d5f96'));

const bone = tube('5,76,13 1,40,13.5 0,14,13 0,5,9.5 0,1,4');

/** The forefinger of a sailor's glove. It points up with its tip at (0,0), and is joined to the fist without an outline between them. */
export const finger = line(smooth(bone, false), ink, width * 2) + shape(smooth(bone), cloth) + line('M-6 17Q-8 26 -7 40', '#ffffff', 4.5);

/** The rest of the hand, with the sleeve below it. */
export const fist =
  piece(smooth('4,142 4,142 62,140 62,140 72,196 72,196 0,198 0,198'), down('#3f74c8', '#1d3f86 60%', '#142a60')) +
  piece(smooth(tube('0,148,11 66,145,11')), gold) +
  piece(smooth(tube('18,118,13 -8,100,13 -24,78,12 -27,70,6')), cloth) +
  piece(smooth('-13,72 -14,98 2,130 10,142 58,140 72,112 74,84 60,66 34,56 2,56'), cloth) +
  [
    [61, 80, 12],
    [44, 69, 13.5],
    [24, 66, 14.5],
  ]
    .map(
      ([x = 0, y = 0, r = 0]) =>
        piece(
          smooth(
            tube([
              [x, y - r * 0.7, r * 0.72],
              [x, y, r],
              [x - 2, y + r * 1.2, r * 0.9],
            ]),
          ),
          cloth,
        ) + oval(x - r * 0.3, y - r * 0.6, r * 0.36, r * 0.24, '#ffffff'),
    )
    .join('') +
  line('M12 112Q34 122 58 112', '#7f9cc6', 3);

/** The whole hand with its fingertip at (0,0), turned clockwise. */
export const glove = (angle: number) => place(0, 0, fist + finger, { angle, scale: 0.72 });

/** The same hand, held out to the left with the palm at (0,0). */
export const palm =
  piece(smooth('62,8 62,8 150,44 150,44 132,92 132,92 50,44 50,44'), down('#3f74c8', '#1d3f86 60%', '#142a60')) +
  piece(smooth('46,-2 46,-2 66,4 66,4 54,46 54,46 34,38 34,38'), gold) +
  piece(smooth('-62,-10 -54,-16 -44,-10 -24,4 0,8 22,4 40,0 44,14 40,32 18,38 -12,34 -40,18 -60,2'), cloth) +
  piece(smooth('4,10 -2,-6 2,-20 12,-24 20,-16 22,0 30,8 22,18'), cloth) +
  line('M-40 8Q-30 16 -20 18M-30 20Q-18 26 -8 26', '#7f9cc6', 3);
