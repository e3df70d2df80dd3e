import { bossFace } from '#art/fishIcon';
import { fishLooks } from '#art/fishLooks';

const announced = [
  46, 56, 57, 58, 59, 91, 116, 200, 210, 310, 311, 312, 313, 319, 320, 340, 600, 610, 620, 1100, 1200, 1300, 1810, 4000, 4200, 4300, 4500,
  6000, 6001, 6010, 6100, 6200,
];

/** The face of each boss, by its kind. */
export default Object.fromEntries(
  announced.map((kind) => {
    const [look, view] = fishLooks[kind] ?? [{}];
    return [kind, bossFace(look, view)];
  }),
);
