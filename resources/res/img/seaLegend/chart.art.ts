/*
 * Draws the chart as one picture whose layers are painted in order: gradient, circles cut to the
 * board's edge, scattered dots, constellations and a slightly smaller border.
 */
import { clipped, dice, dots, down, faded, glow, line, oval, type Point, pair, picture, place, pointsOf, shape } from '#art/draw';
import { board } from '#art/hud';
import { star } from '#art/items';

const [width, height] = [560, 330];
const edge = board(width, height, 12);
const throws = dice(11);
/**
 * Each call takes 60 new points from the shared throws, x before y.
 */
const anywhere = () => Array.from({ length: 60 }, (): Point => [(throws() - 0.5) * (width - 20), (throws() - 0.5) * (height - 20)]);

/** Constellations at the top of the chart: a fish and a trident. */
const signs = [
  '-196,-118 -166,-140 -120,-147 -82,-128 -52,-145 -58,-106 -82,-128 -118,-110 -164,-106 -196,-118',
  '-22,-96 4,-116 36,-137 20,-147 36,-137 60,-151 36,-137 44,-118',
];
/**
 * A star is drawn for each listed point, so a point that the line returns to, such as 36,-137,
 * gets three glows on top of each other.
 */
const sign = (points: string) =>
  line(`M${pointsOf(points).map(pair).join('L')}`, '#8ad0ff70', 2.4) +
  pointsOf(points)
    .map(([x, y]) => oval(x, y, 10, 10, glow('#bfe8ff90', '#bfe8ff00')) + place(x, y, shape(star(5.4), '#f4fcff')))
    .join('');
/**
 * Two half arcs are needed, as an SVG arc that ends where it starts draws nothing.
 */
const compass = (r: number) => line(`M0 ${-r}A${r} ${r} 0 1 1 0 ${r}A${r} ${r} 0 1 1 0 ${-r}Z`, '#6ab4ff3a', 2);

/** The night sky behind the sea legend's tasks. */
export default {
  chart: picture(
    width,
    height,
    shape(edge, down('#0a1a4c', '#142f7c 55%', '#0d1f58')) +
      clipped(edge, [70, 132, 210, 300].map(compass).join('')) +
      faded(0.8, dots(anywhere(), '#cfe8ff', 1.8) + dots(anywhere().slice(0, 16), '#ffffff', 3)) +
      signs.map(sign).join('') +
      line(board(width - 4, height - 4, 11), '#6ab4ff80', 2),
  ),
};
