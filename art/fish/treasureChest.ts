/*
 * Builds the chest as ready SVG strings when the module loads, all in one coordinate system around
 * the lid's lower edge. Later pieces cover earlier ones, so the order of the sums matters: the
 * box's bar hides the upper ends of the straps, and the lock plate lies over the bar.
 */
import { down, eye, glow, line, oval, type Point, polygon, shape, smooth, solid } from '../draw';
import { coin, ink, star } from '../items';
import { cutStone } from './fromAbove';

// A swimming treasure chest: its box, its lid with a face, and its treasure. The lower edge of the lid is on y = 0.

const wood = down('#f7a05a', '#cc5a2c 50%', '#8a2a1c');
const gold = down('#fff6b0', '#ffc93a 45%', '#d9820f');
export const metal = (d: string) => solid(d, gold, ink, 3);
/** A bar from side to side, with enough points to be bent. */
const bar = (half: number, top: number, foot: number) => {
  const row = [-1, -1, -0.66, -0.33, 0, 0.33, 0.66, 1, 1].map((x) => x * half);
  // The second row has its x negated, so the outline runs back from right to left instead of
  // crossing itself. For `half` 83 it goes from -83 to 83 along `top`, then from 83 to -83 along
  // `foot`.
  return smooth([...row.map((x): Point => [x, top]), ...row.map((x): Point => [-x, foot])]);
};

export const boxOutline = polygon('-78,8 78,8 70,70 -70,70');
export const box =
  solid(boxOutline, wood, ink, 3.6) +
  line('M-74 28L74 28M-71 49L71 49', '#7a2614b0', 3.4) +
  metal(polygon('-58,8 -40,8 -37,70 -53,70')) +
  metal(polygon('58,8 40,8 37,70 53,70')) +
  metal(bar(83, 2, 17)) +
  metal(smooth('-17,4 17,4 19,28 0,42 -19,28')) +
  oval(0, 19, 5, 5, ink) +
  line('M0 19L0 30', ink, 5);

const lidOutline = smooth('-82,0 -82,0 -81,-26 -68,-52 -42,-64 0,-66 42,-64 68,-52 81,-26 82,0 82,0 54,0 27,0 0,0 -27,0 -54,0');
/**
 * Ends at y = 2, where the box's `bar(83, 2, 17)` begins, so the two meet when the lid is shut.
 * `lid` doesn't contain it.
 */
export const rim = bar(85, -14, 2);
export const lid =
  solid(lidOutline, wood, ink, 3.6) +
  line(smooth('-78,-32 -40,-35 0,-36 40,-35 78,-32', false), '#7a2614a0', 3.4) +
  shape(smooth('-62,-44 -46,-58 0,-61 30,-60 0,-52 -44,-49'), '#ffffff78') +
  metal(smooth('-66,-8 -66,-8 -65,-54 -65,-54 -47,-64 -47,-64 -46,-8 -46,-8')) +
  metal(smooth('66,-8 66,-8 65,-54 65,-54 47,-64 47,-64 46,-8 46,-8'));
export const nose =
  oval(0, -8, 12.4, 12.4, ink) + oval(0, -8, 9.4, 9.4, glow('#ffd8d8', '#ff3f5a 50%', '#a0102a')) + oval(-3, -11, 3.2, 2.6, '#fff');
export const looks = eye(-22, -36, 14, { ink, iris: '#1fae8a' }) + eye(22, -36, 14, { ink, iris: '#1fae8a' });
export const shut = line('M-36 -36Q-22 -24 -9 -36M36 -36Q22 -24 9 -36', ink, 4.6);

const money = coin('#ffc42e', shape(star(18), '#fff6b8'));
const gem = (colour: string) => cutStone('-20,-18 20,-18 34,0 0,34 -34,0', colour, ink, 5);
export const loot = [money, gem('#ff3f5f'), money, money, gem('#2fd07a'), money];
