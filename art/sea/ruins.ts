/*
 * Draws columns, walls, stairs and towers out of stones. `cut` paints an outline with light and
 * shade and clips any extra drawing to it, so grooves, joints and windows may run past the edge.
 * `box` supplies the plain blocks. Larger buildings stack such pieces upwards from the ground, and
 * pieces joined later cover the seams of earlier ones.
 */
import { across, blend, clipped, dice, down, edge, line, oval, place, shape, short } from '../draw';
import type { Tones } from './ground';
import { shine } from './light';

// Ruins on the sea's floor. They stand on the point (0,0).

/** One stone of a building, lit from the left and with a light upper edge. */
export const cut = (d: string, { light, colour, dark }: Tones, drawing = '') =>
  shape(d, across(light, `${colour} 35%`, dark)) + (drawing && clipped(d, drawing)) + edge(d, 'above', 4, `${light}80`);

/**
 * `x` is the middle of the block and `y` its lower edge, so blocks can be stacked by their y. A
 * width of 100 and a height of 20 at (0,0) go from x -50 to 50 and up to y -20.
 */
export const box = (x: number, y: number, width: number, height: number) =>
  `M${short(x - width / 2)} ${short(y)}h${short(width)}v${short(-height)}h${short(-width)}Z`;

/** A column with grooves, `height` high. A broken one has no top. */
export function column(height: number, tones: Tones, broken = false) {
  // For a height of 200 the shaft is 30 wide at the foot and, if it is whole, 25.8 at the top. The
  // two slabs above it add another 18 to the height.
  const r = height * 0.075;
  // The broken end is a jagged line between 0.9 and 1 of the height.
  const top = broken
    ? `L${short(r * 0.8)} ${short(-height * 0.9)}L${short(r * 0.1)} ${short(-height)}L${short(-r * 0.5)} ${short(-height * 0.93)}L${short(-r * 0.9)} ${short(-height * 0.97)}`
    : `L${short(r * 0.86)} ${-height}H${short(-r * 0.86)}`;
  const flutes = [-0.5, 0, 0.45].map((x) => `M${short(r * x)} 0V${-height}`).join('');
  return (
    cut(`M${short(-r)} 0H${short(r)}${top}Z`, tones, line(flutes, `${tones.dark}70`, r * 0.2)) +
    cut(box(0, 0, r * 3, r * 0.9), tones) +
    (broken ? '' : cut(box(0, -height, r * 2.6, r * 0.6), tones) + cut(box(0, -height - r * 0.6, r * 3.2, r * 0.6), tones))
  );
}

/** Rows of stones on a wall. */
export function courses(seed: number, width: number, height: number, colour: string, size = 34) {
  const roll = dice(seed);
  let d = '';
  // A row is 0.6 of `size` high. `size` must be above zero, or `y` never grows and the loop does
  // not end.
  for (let y = 0, row = 0; y < height; y += size * 0.6, row++) {
    d += `M${short(-width / 2)} ${short(-y)}H${short(width / 2)}`;
    // Odd rows start half a stone further in, so joints do not line up near the left edge. The
    // joints of the last row can reach above `height`, so a caller that needs a sharp edge has to
    // clip them, as `gateway` does.
    for (let x = -width / 2 + (row % 2) * size * 0.5; x < width / 2; x += size * (0.9 + roll() * 0.3))
      d += `M${short(x)} ${short(-y)}v${short(-size * 0.6)}`;
  }
  return line(d, colour, size * 0.06);
}

/** A wall with a round arch, through which the things behind it are visible. */
export function gateway(width: number, height: number, tones: Tones, open = 0.56) {
  const r = (width * open) / 2;
  // The height at which the arch begins to curve. For a width of 200 and a height of 300, `r` is
  // 56 and the curve starts at 202. Its control points lie 1.33 times `r` higher, which lifts its
  // top by almost exactly `r`, to 258.
  const spring = height * 0.86 - r;
  // One outline leads around the wall and the opening, so nothing is painted inside the arch.
  const d = `M${-width / 2} 0V${-height}H${width / 2}V0H${short(r)}V${short(-spring)}C${short(r)} ${short(-spring - r * 1.33)} ${short(-r)} ${short(-spring - r * 1.33)} ${short(-r)} ${short(-spring)}V0Z`;
  // The same arch as in `d`, but left open at the ground. Change both together. The clip in `cut`
  // hides the half of this line that lies in the opening.
  const ring = `M${short(r)} 0V${short(-spring)}C${short(r)} ${short(-spring - r * 1.33)} ${short(-r)} ${short(-spring - r * 1.33)} ${short(-r)} ${short(-spring)}V0`;
  return (
    cut(d, tones, courses(3, width, height, `${tones.dark}60`, width * 0.14) + line(ring, `${tones.light}90`, width * 0.05)) +
    cut(box(0, -height, width * 1.1, height * 0.06), tones)
  );
}

/** Broad stairs. The lowest step is `width` wide. */
export const stairs = (width: number, count: number, high: number, tones: Tones, narrower = 0.1) =>
  Array.from({ length: count }, (_, i) => cut(box(0, -i * high, width * (1 - i * narrower), high + 1), tones)).join('');

/** A roof with raised corners, as on East Asian palaces. */
export function eaves(width: number, height: number, { light, colour, dark }: Tones) {
  const [w, h] = [width / 2, height];
  // The slope sinks below the corners and rises again towards them. For a width of 200 and a
  // height of 50, the ridge goes from -46 to 46 at y -50, and the corners are at 116 to each side
  // at y -21.
  const d = `M${short(-w * 1.16)} ${short(-h * 0.42)}C${short(-w * 0.8)} ${short(-h * 0.12)} ${short(-w * 0.56)} ${short(-h * 0.5)} ${short(-w * 0.46)} ${-h}H${short(w * 0.46)}C${short(w * 0.56)} ${short(-h * 0.5)} ${short(w * 0.8)} ${short(-h * 0.12)} ${short(w * 1.16)} ${short(-h * 0.42)}C${short(w)} ${short(h * 0.06)} ${short(w * 0.7)} ${short(h * 0.04)} 0 ${short(h * 0.04)}C${short(-w * 0.7)} ${short(h * 0.04)} ${short(-w)} ${short(h * 0.06)} ${short(-w * 1.16)} ${short(-h * 0.42)}Z`;
  // The lines begin below the roof's edge and draw together to 0.52 of their distance at the
  // ridge. The outermost ends at 0.416 of the half width, still within the ridge's 0.46.
  const tiles = [-0.8, -0.58, -0.36, -0.12, 0.12, 0.36, 0.58, 0.8]
    .map((x) => `M${short(w * x)} ${short(h * 0.1)}Q${short(w * x * 0.62)} ${short(-h * 0.3)} ${short(w * x * 0.52)} ${-h}`)
    .join('');
  return (
    shape(d, down(light, `${colour} 45%`, dark)) +
    clipped(d, line(tiles, `${dark}80`, width * 0.012)) +
    edge(d, 'above', height * 0.08, `${light}a0`)
  );
}

/** A tower with several floors, raised roofs and lit windows. */
export function pagoda(width: number, storeys: number, wall: Tones, roof: Tones, lamp: string) {
  // `y` is the ground of the next floor and `wide` its width. Both carry over from floor to floor.
  let [y, wide, drawing] = [0, width, ''];
  for (let i = 0; i < storeys; i++) {
    const high = wide * 0.34;
    const panes = [-0.3, 0, 0.3].map((x) => shape(box(wide * 0.78 * x, y - high * 0.16, wide * 0.13, high * 0.62), `${lamp}80`)).join('');
    drawing += cut(box(0, y, wide * 0.78, high), wall, panes) + place(0, y - high, eaves(wide, wide * 0.25, roof));
    // The step up is 0.05 of the width less than wall and roof together, so the next floor sinks
    // into the ridge below it. For a width of 100 the ridge is at -59 and the next floor starts at
    // -54. This must come before `wide` shrinks.
    y -= high + wide * 0.2;
    wide *= 0.76;
  }
  // After the loop, `y` and `wide` describe the floor that would come next, and the spire takes
  // its place and size from them.
  const tip = blend(roof.light, lamp, 0.5);
  return (
    shine(0, -width * 0.3, width * 0.9, lamp, 0.22) +
    drawing +
    line(`M0 ${short(y)}v${short(-wide * 0.34)}`, tip, wide * 0.05) +
    oval(0, y - wide * 0.12, wide * 0.07, wide * 0.07, tip)
  );
}
