import { palette } from '#art/draw';
import { Canvas, gold, materials, type Ramp } from '#art/ui';

/** The filled part of a bar. Its ends keep their shape when it gets shorter. */
function filled(ramp: Ramp): string {
  const art = new Canvas(80, 22);
  return art.rect(0, 0, 80, 22, 11, art.ramp(ramp)).rect(8, 3, 64, 6, 3, '#fff', 'opacity=".5"').toString();
}

function back(): string {
  const art = new Canvas(120, 42);
  return art
    .rect(0, 0, 120, 42, 21, palette.blueInk)
    .rect(3, 3, 114, 36, 18, art.ramp(gold))
    .rect(7, 7, 106, 28, 14, palette.blueInk)
    .rect(16, 9, 88, 6, 3, '#3a58b0', 'opacity=".5"')
    .toString();
}

/** The health bar of a world boss, in one colour for each third. */
export default {
  probg: back(),
  probar1: filled(materials.green.face),
  probar2: filled(materials.yellow.face),
  probar3: filled(materials.red.face),
};
