import {
  bent,
  bentDrawing,
  down,
  eye,
  glow,
  line,
  oval,
  type Point,
  picture,
  place,
  polygon,
  shape,
  smooth,
  solid,
  strip,
} from '../../../../tools/art/draw';
import { cutStone } from '../../../../tools/art/fish/fromAbove';
import { gleam, rays, sparks } from '../../../../tools/art/fish/precious';
import { twinkle } from '../../../../tools/art/fish/shine';
import { coin, ink, star } from '../../../../tools/art/items';
import { heap } from '../../../../tools/art/treasure';

const wood = down('#f7a05a', '#cc5a2c 50%', '#8a2a1c');
const gold = down('#fff6b0', '#ffc93a 45%', '#d9820f');
const metal = (d: string) => solid(d, gold, ink, 3);
/** A bar from side to side with points enough to be bent. */
const bar = (half: number, top: number, foot: number) => {
  const row = [-1, -1, -0.66, -0.33, 0, 0.33, 0.66, 1, 1].map((x) => x * half);
  return smooth([...row.map((x): Point => [x, top]), ...row.map((x): Point => [-x, foot])]);
};

const boxOutline = polygon('-78,8 78,8 70,70 -70,70');
const box =
  solid(boxOutline, wood, ink, 3.6) +
  line('M-74 28L74 28M-71 49L71 49', '#7a2614b0', 3.4) +
  metal(polygon('-58,8 -40,8 -37,70 -53,70')) +
  metal(polygon('58,8 40,8 37,70 53,70')) +
  metal(bar(83, 2, 17)) +
  metal(smooth('-17,4 17,4 19,28 0,42 -19,28')) +
  oval(0, 19, 5, 5, ink) +
  line('M0 19L0 30', ink, 5);

const lidOutline = smooth('-82,0 -82,0 -81,-26 -68,-52 -42,-64 0,-66 42,-64 68,-52 81,-26 82,0 82,0 54,0 27,0 0,0 -27,0 -54,0');
const rim = bar(85, -14, 2);
const lid =
  solid(lidOutline, wood, ink, 3.6) +
  line(smooth('-78,-32 -40,-35 0,-36 40,-35 78,-32', false), '#7a2614a0', 3.4) +
  shape(smooth('-62,-44 -46,-58 0,-61 30,-60 0,-52 -44,-49'), '#ffffff78') +
  metal(smooth('-66,-8 -66,-8 -65,-54 -65,-54 -47,-64 -47,-64 -46,-8 -46,-8')) +
  metal(smooth('66,-8 66,-8 65,-54 65,-54 47,-64 47,-64 46,-8 46,-8'));
const nose =
  oval(0, -8, 12.4, 12.4, ink) + oval(0, -8, 9.4, 9.4, glow('#ffd8d8', '#ff3f5a 50%', '#a0102a')) + oval(-3, -11, 3.2, 2.6, '#fff');
const looks = eye(-22, -36, 14, { ink, iris: '#1fae8a' }) + eye(22, -36, 14, { ink, iris: '#1fae8a' });
const shut = line('M-36 -36Q-22 -24 -9 -36M36 -36Q22 -24 9 -36', ink, 4.6);

const money = coin('#ffc42e', shape(star(18), '#fff6b8'));
const gem = (colour: string) => cutStone('-20,-18 20,-18 34,0 0,34 -34,0', colour, ink, 5);
const loot = [money, gem('#ff3f5f'), money, money, gem('#2fd07a'), money];

/** How far it is open: shut, then suddenly wide, then it snaps. */
function openness(time: number) {
  const opens = Math.min(1, Math.max(0, (time - 0.12) / 0.16));
  const shuts = Math.min(1, Math.max(0, (time - 0.78) / 0.12));
  return Math.max(0, opens * (2 - opens) + 0.12 * Math.sin(Math.PI * opens) - shuts ** 2);
}

/** What it throws up in two fans, past its face. */
const thrown = (time: number) =>
  loot.map((thing, i) => {
    const flight = (time - 0.18 - (i >> 1) * 0.05) / 0.56;
    if (flight <= 0 || flight >= 1) return '';
    const side = i % 2 ? 1 : -1;
    const [far, high] = [[76, 50, 70, 84, 58, 62][i] as number, [60, 128, 96, 84, 132, 40][i] as number];
    return place(side * (30 + far * flight ** 0.55), -6 - high * 4 * flight * (1 - flight) + 30 * flight, thing, {
      scale: 0.36,
      angle: side * flight * 200,
    });
  });

function snap(time: number) {
  const open = openness(time);
  const gape = ([x, y]: Point): Point => [x, y + 6 - 40 * open - 26 * open * (1 - (x / 86) ** 2)];
  const inside = `${bent(smooth('-79,-4 -54,-8 0,-10 54,-8 79,-4', false), gape)}L76 10L-76 10Z`;
  const squash = time > 0.86 ? 0.93 : time < 0.12 ? 0.98 : 1;
  return (
    place(0, 14, rays(128, time, { strength: 0.6 + 0.4 * open }) + sparks(80, 126, time)) +
    `<g transform="translate(0 ${84 - 70 * squash})scale(${2 - squash} ${squash})">${
      (open > 0.05
        ? line(inside, ink, 7) +
          shape(inside, down('#7a2410', '#e8861c 55%', '#fff2a0')) +
          place(0, 10, heap(52, 30, 8)) +
          oval(0, -6, 76, 40 * open, glow('#fffbd0b0', '#ffe27a60 50%', '#ffe27a00'))
        : '') +
      bentDrawing(lid + metal(rim) + gleam(rim, time, { wide: 12 }) + nose + (time > 0.04 && time < 0.12 ? shut : looks), gape) +
      box +
      gleam(boxOutline, (time + 0.5) % 1, { colour: '#ffffff60' }) +
      thrown(time).join('')
    }</g>` +
    twinkle(-64, 26, 20, time, 0.95) +
    twinkle(54, -2, 24, time, 0.4) +
    twinkle(-30, 4, 20, time, 0.58) +
    twinkle(72, 66, 16, time, 0.7)
  );
}

export default strip('treasurechest', 12, (time) => picture(276, 276, snap(time)));
