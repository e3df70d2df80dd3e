import { line, shape, slant } from '#art/draw';
import { ink, star } from '#art/items';
import { cut } from '#art/skeletons/cut';
import { figure, type Limb } from '#art/skeletons/figure';
import type { Key } from '#engine/animation/SkeletonSource';

// Stars that circle above the head of a dizzy creature.

const seconds = 1;
const names = ['starA', 'starB', 'starC', 'starD'];
const drawing = line(star(30), ink, 11) + shape(star(30), slant('#fffbd0', '#ffd23e 45%', '#f08a14')) + shape(star(13), '#fff6b8');

const limbs: Record<string, Limb> = { root: { at: [0, 0] } };
names.forEach((name, i) => {
  limbs[name] = { on: 'root', at: [0, 0], like: 'star', depth: i };
});
const marks = figure(limbs);

/** The way of a star. Each star is a quarter of the circle behind the one before. It looks larger in front. */
const round = (i: number) => {
  const keys = (value: (turn: number) => number) =>
    Array.from(
      { length: 13 },
      (_, k): Key => [(seconds * k) / 12, Math.round(100 * value(2 * Math.PI * (k / 12 + i / names.length))) / 100],
    );
  const size = keys((turn) => 0.86 - 0.26 * Math.sin(turn));
  return {
    x: keys((turn) => 76 * Math.cos(turn)),
    y: keys((turn) => 20 * Math.sin(turn)),
    angle: keys((turn) => 24 * Math.sin(turn)),
    scaleX: size,
    scaleY: size,
  };
};

export default {
  ...marks,
  pictures: { star: cut(drawing, [0, 0]) },
  animations: { '1': { duration: seconds, bones: Object.fromEntries(names.map((name, i) => [name, round(i)])) } },
};
