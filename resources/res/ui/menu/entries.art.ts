import { down, line, lines, oval, place, shape } from '#art/draw';
import { coin, glint, gold, icon, ink, star, thing } from '#art/items';

/** Moves a drawing up, to leave room for the text below it. */
const entry = (drawing: string) => icon(place(0, -5, drawing, { scale: 0.88 }));

const ribbon = '#ffc93a';

/** A cord with a dark outline. */
const cord = (d: string, colour: string, width: number) => lines(d, [ink, width + 5.5], [colour, width]);

/** The bag is so full of coins that it can't be closed. */
const bag = entry(
  place(-10, -29, coin('#ffbb2c', '', 9)) +
    place(9, -31, coin('#ffbb2c', '', 10)) +
    thing('-17,-27 -6,-22 6,-22 19,-27 14,-13 30,2 38,22 30,39 0,43 -30,39 -38,22 -30,2 -14,-13', '#e0583a') +
    cord('M-15 -13Q0 -7 15 -13', ribbon, 5) +
    cord('M13 -11Q24 -10 25 0', ribbon, 4) +
    oval(0, 18, 15.5, 15.5, ink) +
    oval(0, 18, 12.5, 12.5, down('#fff6a8', '#ffc62e 50%', '#d9820f')) +
    place(0, 18, shape(star(9), '#a8480c')) +
    line('M-28 13Q-26 5 -19 0', '#ffffffc0', 4.5) +
    glint(28, -22, 8),
);

const roll = (y: number) =>
  thing(
    [
      [-33, y - 7],
      [-33, y - 7],
      [33, y - 7],
      [33, y - 7],
      [38, y],
      [33, y + 7],
      [33, y + 7],
      [-33, y + 7],
      [-33, y + 7],
      [-38, y],
    ],
    '#f0a040',
  );

const scroll = entry(
  place(
    0,
    0,
    thing('-27,-32 -27,-32 27,-32 27,-32 27,32 27,32 -27,32 -27,32', '#ffedc0') +
      line('M-17 -18L17 -18M-17 -7L3 -7', '#b8783a', 5) +
      roll(-33) +
      roll(33) +
      lines('M-14 8L-2 20L24 -10', [ink, 15], ['#4fd83a', 8.5]) +
      line('M-13 7L-2 17L22 -11', '#c8ff9a', 2.6),
    { angle: 7, scale: 0.96 },
  ),
);

const letter = entry(
  place(
    0,
    0,
    thing('-40,-27 -40,-27 40,-27 40,-27 40,29 40,29 -40,29 -40,29', '#d8ecff') +
      line('M-37 26L-10 2M37 26L10 2', '#6a8fc0', 3.4) +
      thing('-40,-27 -40,-27 40,-27 40,-27 5,9 -5,9', '#f4faff') +
      thing('0,-10 9,-8 15,0 15,9 8,17 -1,18 -11,15 -16,6 -13,-4', '#f0402e', 3.2) +
      place(0, 4, shape(star(8.5), '#ffd0a0')),
    { angle: -8 },
  ) + glint(31, -26, 8),
);

/** The stripes of the awning. Each has a round lower end. */
const awning = [-32, -16, 0, 16, 32]
  .map((x, i) => {
    const [top, left, right] = [x * 0.8, x - 8, x + 8];
    const d = `M${top - 6.4} -38L${top + 6.4} -38L${right} -12Q${right} -3 ${x} -3Q${left} -3 ${left} -12Z`;
    return line(d, ink, 7) + shape(d, i % 2 ? down('#ffffff', '#ffe8d0') : down('#ff8a6a', '#e8402e'));
  })
  .join('');

const shop = entry(
  thing('-33,-14 -33,-14 33,-14 33,-14 33,14 33,14 -33,14 -33,14', '#7a3a1c') +
    [-17, 0, 17].map((x, i) => place(x, 5 - (i % 2) * 3, coin('#ffbb2c', '', 9.5))).join('') +
    thing('-37,12 -37,12 37,12 37,12 34,41 34,41 -34,41 -34,41', '#e07a34') +
    line('M-31 27L31 27', '#7a3210a0', 3) +
    thing('-40,10 -40,10 40,10 40,10 40,18 40,18 -40,18 -40,18', gold, 3.2) +
    thing('-9,15 -9,15 9,15 9,15 9,29 0,35 -9,29', '#ffdc5a', 3) +
    oval(0, 23, 3.4, 3.4, ink) +
    awning +
    line('M-27 -34L24 -34', '#ffffffa0', 3),
);

const gift = entry(
  thing('-31,-8 -31,-8 31,-8 31,-8 29,41 29,41 -29,41 -29,41', '#a04af0') +
    thing('-8,-8 -8,-8 8,-8 8,-8 8,41 8,41 -8,41 -8,41', ribbon, 2.8) +
    thing('-37,-18 -37,-18 37,-18 37,-18 37,0 37,0 -37,0 -37,0', '#b866ff') +
    thing('-9,-18 -9,-18 9,-18 9,-18 9,0 9,0 -9,0 -9,0', ribbon, 2.8) +
    thing('0,-20 0,-20 -12,-40 -27,-41 -30,-28 -20,-19', ribbon) +
    thing('0,-20 0,-20 12,-40 27,-41 30,-28 20,-19', ribbon) +
    line('M-8 -23L-19 -31M8 -23L19 -31', ink, 4) +
    thing('-7,-27 7,-27 8,-16 -8,-16', '#ffdc5a', 3) +
    glint(-22, 12, 7),
);

/** The lobby's buttons that have no round background. */
export default { bag, scroll, letter, shop, gift };
