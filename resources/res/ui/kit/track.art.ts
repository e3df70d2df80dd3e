import { Canvas, materials, type Ramp } from '#art/ui';

const sunk: Ramp = [
  [0, '#0a1c3c'],
  [0.5, '#1d3a6e'],
  [1, '#2a5190'],
];

/** The track in which a switch's knob moves. There is room for a word beside the knob. */
function track(fill: Ramp, gloss: number): string {
  const art = new Canvas(216, 56);
  return art
    .rect(1, 3, 214, 53, 26.5, '#7fc4ff', 'opacity=".35"')
    .rect(0, 0, 216, 54, 27, '#061536')
    .rect(4, 4, 208, 46, 23, art.ramp(fill))
    .rect(18, 7, 180, 13, 6.5, '#fff', `opacity="${gloss}"`)
    .toString();
}

export default { track_on: track(materials.green.face, 0.35), track_off: track(sunk, 0.06) };
