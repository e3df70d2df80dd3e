import { glow, oval, picture } from '#art/draw';
import { Canvas, gold } from '#art/ui';

/** A golden sign whose left end points down. */
function pointer(): string {
  const art = new Canvas(250, 104);
  const face = 'M40 6H210A32 32 0 0 1 210 72H92L70 98L48 72H40A32 32 0 0 1 40 6Z';
  return art
    .path(face, '#3a1a05', 'stroke="#3a1a05" stroke-width="10" stroke-linejoin="round"')
    .path(face, art.ramp(gold))
    .path(face, 'none', 'stroke="#fff8d8" stroke-opacity=".55" stroke-width="2.5" stroke-linejoin="round"')
    .rect(38, 11, 174, 19, 9.5, '#fff', 'opacity=".4"')
    .toString();
}

/** Light on the water around a seat. */
const spot = oval(0, 0, 190, 90, glow('#fffdf400 30%', '#fffaecb8 62%', '#ffffff00')) + oval(0, 0, 120, 56, glow('#fffdf490', '#ffffff00'));

export default { pointer: pointer(), spot: picture(400, 190, spot) };
