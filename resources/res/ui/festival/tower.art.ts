import { blend, down, eachSide, line, lines, oval, picture, place, shape, smooth, solid } from '#art/draw';
import { love } from '#art/heart';
import { ink, thing } from '#art/items';

const tiles = Array.from({ length: 13 }, (_, i) => (i - 6) * 14);

/** The roof over a floor of the tower. The game can stretch it, but 70 at each end keep their shape. */
const roof = picture(
  240,
  56,
  thing(
    '-118,-14 -118,-14 -104,-2 -84,-4 -58,-24 -58,-24 58,-24 58,-24 84,-4 104,-2 118,-14 118,-14 110,14 92,20 -92,20 -110,14',
    '#7a5af0',
    3.4,
  ) +
    tiles.map((x) => line(`M${x * 0.72} -21L${x} 10`, '#3a2a9a90', 3)).join('') +
    lines('M-108 8Q-96 14 -84 14L84 14Q96 14 108 8', [ink, 9], ['#ffd25a', 4.6]) +
    lines('M-56 -23L56 -23', [ink, 9], ['#ffd25a', 4.6]) +
    eachSide((side) => oval(side * 114, -15, 7, 7, ink) + oval(side * 114, -15, 4.4, 4.4, '#ffe88a')),
);

/** The top of the tower. */
const spire = picture(
  80,
  70,
  solid(smooth('-12,30 -12,30 -8,8 0,0 8,8 12,30 12,30 0,32'), down('#fff6c4', '#ffc83a 50%', '#d07a10'), ink, 3) + place(0, -12, love(17)),
);

/** The sign on a prize that also moves the player one floor up or down. */
const way = (colour: string, turn: number) =>
  picture(
    36,
    36,
    oval(0, 0, 16, 16, ink) +
      oval(0, 0, 13, 13, down(blend(colour, '#ffffff', 0.4), colour)) +
      place(0, 0, shape('M0 -9L8 1L3.4 1L3.4 8L-3.4 8L-3.4 1L-8 1Z', '#ffffff'), { angle: turn }),
  );

export default { roof, spire, up: way('#2fb83a', 0), down: way('#e8382a', 180) };
