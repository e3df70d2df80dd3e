import { ball, line, lines, oval, type Point, type Points, smooth, tube } from '../../draw';
import { dyed, pieces } from './look';

// Limbs of fighters. Arms are drawn lying flat, from the joint at (0,0) to the right. Legs hang from it.

interface Cloth {
  ink: string;
  /** A colour or a paint. */
  cloth: string;
  skin: string;
  metal: string;
  /** How thick the limb is: 1 for a slim fighter. */
  stout?: number;
}

const grown = (points: string, high: number): Point[] =>
  points.split(' ').map((point) => {
    const [x = 0, y = 0] = point.split(',').map(Number);
    return [x, y * high];
  });

export const upperArm = ({ ink, cloth, stout = 1 }: Cloth) =>
  pieces(ink)(grown('-26,0 -19,-23 6,-28 40,-22 66,-17 73,0 66,17 40,21 6,25 -19,21', stout), cloth);

/** A forearm with a bracer and a fist. */
export const forearm = ({ ink, cloth, skin, metal, stout = 1 }: Cloth) => {
  const s = stout;
  const piece = pieces(ink);
  return (
    piece(grown('-15,0 -10,-17 16,-19 50,-15 56,0 50,15 16,18 -10,16', s), cloth) +
    piece(grown('52,-15 60,-23 78,-24 92,-14 95,2 90,17 76,24 60,21 52,12', s), skin) +
    line([-11, 0, 10].map((y) => `M${78 + Math.abs(y) * 0.1} ${y * s}L${93 - Math.abs(y) * 0.25} ${y * s}`).join(''), ink, 3.6) +
    piece(
      grown('14,-22 14,-22 50,-19 50,-19 54,0 50,18 50,18 14,21 14,21 18,0', s),
      metal,
      line(`M24 ${-30 * s}Q30 0 24 ${30 * s}M42 ${-30 * s}Q48 0 42 ${30 * s}`, `${ink}70`, 4),
    )
  );
};

/** A leg in trousers and a boot. */
export const leg = ({ ink, cloth, metal, stout = 1 }: Cloth, boot: string) => {
  const wide = (points: string): Point[] => grown(points, 1).map(([x, y]) => [x * stout, y]);
  const piece = pieces(ink);
  return (
    piece(wide('-30,-14 0,-30 30,-14 36,18 28,52 22,66 -22,66 -34,34'), cloth) +
    piece(
      wide('-22,52 -22,52 24,50 24,50 24,78 46,84 64,98 66,114 66,114 -26,114 -26,114 -28,84'),
      boot,
      line('M-60 106L90 106', `${ink}90`, 9),
    ) +
    piece(wide('-28,46 -28,46 0,54 29,44 29,44 28,60 28,60 0,69 -27,61 -27,61'), metal)
  );
};

/** A cloud to ride on, centred on (0,0). It consists of puffs, each given as 'x,y,r', in three colours from the light to the shade. */
export const cloud = (ink: string, puffs: string, [light, middle, dark]: readonly [string, string, string]) => {
  const balls = puffs.split(' ').map((puff) => puff.split(',').map(Number) as [number, number, number]);
  const curl = (x: number, y: number, r: number, way: number) =>
    smooth(
      Array.from({ length: 10 }, (_, i): Point => {
        const turn = -1.9 + way * i * 0.6;
        return [x + Math.cos(turn) * r * (1 - i / 12), y + Math.sin(turn) * r * (1 - i / 12)];
      }),
      false,
    );
  return (
    balls.map(([x, y, r]) => oval(x, y, r + 5, r * 0.86 + 5, ink)).join('') +
    balls.map(([x, y, r]) => oval(x, y, r, r * 0.86, ball(light, `${middle} 55%`, dark))).join('') +
    line(balls.map(([x, y, r], i) => (r > 30 ? curl(x, y + 2, r * 0.56, i % 2 ? 1 : -1) : '')).join(''), dark, 5)
  );
};

/** A cape or a banner in the wind, with its lining. */
export const cape = (ink: string, outline: Points, colour: string, folds: string, hem = '#ffc53a') => {
  const d = smooth(outline);
  return pieces(ink)(outline, dyed(colour), line(folds, `${ink}60`, 7) + lines(d, [hem, 16], [ink, 3]));
};

/** A pole along the x axis, with metal caps. */
export const pole = (ink: string, from: number, to: number, half: number, colour: string, metal: string) => {
  const piece = pieces(ink);
  const rod = (a: number, b: number, r: number): Point[] => [
    [a, -r],
    [a, -r],
    [b, -r],
    [b, -r],
    [b, r],
    [b, r],
    [a, r],
    [a, r],
  ];
  return (
    piece(rod(from + 20, to - 20, half), colour) +
    piece(rod(from, from + 56, half + 3), metal, line(`M${from + 40} -30L${from + 40} 30`, `${ink}90`, 4)) +
    piece(rod(to - 56, to, half + 3), metal, line(`M${to - 40} -30L${to - 40} 30`, `${ink}90`, 4))
  );
};

/** A tail from its root, along points with half the width there: 'x,y,half'. */
export const tail = (ink: string, along: string, colour: string, marks = '') => pieces(ink)(tube(along), colour, marks);
