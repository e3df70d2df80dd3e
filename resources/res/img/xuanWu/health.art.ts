import { ball, lines, oval, palette, picture, slant } from '#art/draw';
import { Canvas, gold, materials, type Ramp } from '#art/ui';

/** The filled part of a guard's health bar. The bar turns from green to red. */
function filled(ramp: Ramp): string {
  const art = new Canvas(132, 20);
  return art.rect(0, 0, 132, 20, 10, art.ramp(ramp)).rect(8, 3, 116, 5, 2.5, '#fff', 'opacity=".55"').toString();
}

const amber: Ramp = [
  [0, '#ffd28a'],
  [0.45, '#ff8f26'],
  [1, '#c4480a'],
];

function back(): string {
  const art = new Canvas(148, 36);
  return art
    .rect(0, 0, 148, 36, 18, palette.blueInk)
    .rect(3, 3, 142, 30, 15, art.ramp(gold))
    .rect(6, 6, 136, 24, 12, palette.blueInk)
    .rect(12, 8, 124, 6, 3, '#3a58b0', 'opacity=".5"')
    .toString();
}

/** The seal on a beaten guard. */
const seal =
  oval(62, 60, 42, 42, palette.blueInk) +
  oval(62, 60, 37, 37, slant('#fff6b8', '#ffc53a 45%', '#b85a0c')) +
  oval(62, 60, 28, 28, palette.blueInk) +
  oval(62, 60, 25, 25, ball('#c8ffc0', '#2fc06a 50%', '#0c6a4a')) +
  lines('M49 61L59 71L77 49', [palette.blueInk, 15], ['#ffffff', 8]);

export default {
  img_8: filled(materials.green.face),
  img_3: filled(materials.yellow.face),
  img_14: filled(amber),
  img_4: filled(materials.red.face),
  img_10: picture(240, 232, seal),
  /** The background of the bar. */
  health_back: back(),
};
