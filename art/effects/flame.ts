import { down, line, type Point, picture, shape, smooth } from '../draw';

const [ink, edge, body, heart] = ['#7a1606', '#ff4a12', '#ffa01e', '#fff0a0'];

/** The outline of a flame that stands on (0,0), with its tip bent aside. */
const tongue = (high: number, half: number, lean: number) => {
  const tip: Point = [lean * 1.5, -high];
  return smooth([
    [0, 0],
    [-half * 0.8, -high * 0.07],
    [-half, -high * 0.3],
    [-half * 0.62 + lean * 0.2, -high * 0.58],
    [-half * 0.1 + lean * 0.9, -high * 0.82],
    tip,
    tip,
    [half * 0.34 + lean * 0.8, -high * 0.7],
    [half * 0.56 + lean * 0.1, -high * 0.5],
    [half, -high * 0.28],
    [half * 0.8, -high * 0.07],
  ]);
};

/** A flame in three colours. */
export const flame = (high: number, half: number, lean = 0) =>
  line(tongue(high, half, lean), ink, 6) +
  shape(tongue(high, half, lean), down(body, `${edge} 60%`, edge)) +
  shape(tongue(high * 0.74, half * 0.7, lean * 0.7), down(heart, `${body} 55%`, body)) +
  shape(tongue(high * 0.44, half * 0.42, lean * 0.4), heart);

/** Three pictures of one flame, `name0` to `name2`, which are shown in turn. It stands on (0,0). */
export const flamePictures = (name: string, high: number, half: number) =>
  Object.fromEntries(
    [
      [0.16, 1],
      [-0.2, 0.92],
      [0.04, 1.08],
    ].map(([lean = 0, size = 1], i) => [
      `${name}${i}`,
      picture(Math.ceil(half * 2 + high * 0.66 + 12), Math.ceil(high * 1.1 + 20), flame(high * size, half, lean * high), [
        half + high * 0.33 + 6,
        high * 1.1 + 10,
      ]),
    ]),
  );
