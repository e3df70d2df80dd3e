import { bulge, deep, round } from './cannons/parts';
import {
  ball,
  blend,
  dots,
  down,
  line,
  oval,
  type Point,
  type Points,
  palette,
  picture,
  place,
  polygon,
  shape,
  smooth,
  solid,
} from './draw';

// Parts for the icons of items, which are about 80 wide and centred on (0,0).

export const ink = palette.brownInk;
export const gold = '#ffbb2c';

export const icon = (drawing: string) => picture(96, 96, drawing);

/** A solid thing in one colour. */
export const thing = (outline: Points, colour: string, width = 3.6) => solid(smooth(outline), bulge(colour), ink, width);
/** An upright cylinder in one colour, lit from the left. */
export const post = (outline: Points, colour: string, width = 3.6) => solid(smooth(outline), round(colour), ink, width);

export const star = (reach: number, tips = 5) =>
  polygon(
    Array.from({ length: tips * 2 }, (_, i): Point => {
      const [turn, r] = [(i / tips) * Math.PI, i % 2 ? reach * 0.48 : reach];
      return [Math.sin(turn) * r, -Math.cos(turn) * r];
    }),
  );

/** A small light that makes a thing look precious. */
export const glint = (x: number, y: number, size: number) =>
  shape(
    `M${x} ${y - size}Q${x} ${y} ${x + size} ${y}Q${x} ${y} ${x} ${y + size}Q${x} ${y} ${x - size} ${y}Q${x} ${y} ${x} ${y - size}Z`,
    '#fff',
  );

/** A thick coin with a drawing on its face. */
export const coin = (colour: string, motif: string, r = 37) =>
  oval(0, 4, r + 3.4, r + 3.4, ink) +
  oval(0, 4, r, r, deep(colour)) +
  oval(0, 0, r, r, ball(blend(colour, '#ffffff', 0.75), `${colour} 45%`, deep(colour))) +
  oval(0, 0, r * 0.78, r * 0.78, deep(colour)) +
  oval(0, 1, r * 0.74, r * 0.74, down(blend(colour, deep(colour), 0.45), colour)) +
  motif +
  line(`M${-r * 0.7} ${-r * 0.5}Q${-r * 0.45} ${-r * 0.8} ${-r * 0.05} ${-r * 0.88}`, '#ffffffd0', r * 0.09);

const paper = smooth('-38,-21 -38,-21 38,-21 38,-21 38,-8 38,-8 30,0 38,8 38,8 38,21 38,21 -38,21 -38,21 -38,8 -38,8 -30,0 -38,-8 -38,-8');

/** A ticket with a mark to the right of its tear line. */
export const ticket = (colour: string, mark: string) =>
  place(
    0,
    0,
    solid(paper, down(blend(colour, '#ffffff', 0.4), `${colour} 50%`, deep(colour)), ink, 4) +
      line('M-17 -17L-17 17', '#ffffff90', 2.6).replace('/>', ' stroke-dasharray="4 5"/>') +
      place(11, 0, oval(0, 0, 14.5, 14.5, deep(colour)) + oval(0, 0, 12.5, 12.5, ball('#fffbd0', '#ffd23e 50%', '#e08a14')) + mark),
    { angle: -18 },
  );

/** A framed card that gives a player an advantage for some time. */
export const card = (colour: string, motif: string) =>
  thing('-30,-38 -30,-38 30,-38 30,-38 30,38 30,38 -30,38 -30,38', gold) +
  shape('M-23 -31L23 -31L23 31L-23 31Z', deep(colour)) +
  shape('M-21 -29L21 -29L21 29L-21 29Z', down(blend(colour, '#ffffff', 0.45), `${colour} 55%`, deep(colour))) +
  motif +
  shape('M-21 -29L21 -29L21 -14Q0 -6 -21 -14Z', '#ffffff30') +
  dots('-26,-34 26,-34 -26,34 26,34', '#fff6c0', 3);
