import { down, line, type Point, type Points, pair, pointsOf, shape } from '../draw';

interface Fire {
  /** The points where the flames meet, one after the other around the fire. The bottom joins the last point to the first. */
  feet: Points;
  /** The tip of each flame between two of these points. */
  tips: Points;
  /** The point where the fire is brightest. */
  heart: Point;
  /** How far the flames curl, and to which side. */
  curl?: number;
}

/** Fire in the common look: curled flames in four colours with a dark outline. */
export function flames({ feet, tips, heart, curl = 0.2 }: Fire, width = 5) {
  const [low, high] = [pointsOf(feet), pointsOf(tips)];
  const outline = (size: number) => {
    const near = ([x, y]: Point): Point => [heart[0] + (x - heart[0]) * size, heart[1] + (y - heart[1]) * size];
    let d = `M${pair(near(low[0] as Point))}`;
    high.forEach((tip, i) => {
      const [from, to] = [low[i] as Point, low[i + 1] as Point];
      // Both sides of a flame bend in the same direction.
      const bow = ([x, y]: Point, along: number, by: number): Point => [
        x + (tip[0] - x) * along - (tip[1] - y) * by,
        y + (tip[1] - y) * along + (tip[0] - x) * by,
      ];
      d += `Q${pair(near(bow(from, 0.6, curl)))} ${pair(near(tip))}Q${pair(near(bow(to, 0.55, curl * 0.7)))} ${pair(near(to))}`;
    });
    return `${d}Z`;
  };
  return (
    line(outline(1), '#7a1410', width * 2) +
    shape(outline(1), down('#ff7a1a', '#e8321a')) +
    shape(outline(0.84), down('#ffa82a', '#ff7a1a')) +
    shape(outline(0.66), '#ffd04a') +
    shape(outline(0.44), '#fff3b8')
  );
}
