/*
 * Draws a skull-shaped rock, a flag, a lamp and a cannon as strings. The rock and the flag share
 * two skull paths, which they scale to their own size. Masts and carriages go through `cut`, which
 * gives them the same light as buildings. Nearly every measure is a share of the given height or
 * length, and parts that must hide others are joined last.
 */
import { across, blend, clipped, down, line, oval, place, shape, short } from '../draw';
import { crag, type Tones } from './ground';
import { shine } from './light';
import { cut } from './ruins';

// Things of pirates. They stand on the point (0,0).

const skull = 'M-50 20C-66 -6 -62 -74 0 -76C62 -74 66 -6 50 20L34 26L32 50H-32L-34 26Z';
/**
 * The eyes and the nose use the same coordinates as `skull`, so both paths need the same place and
 * scale. The flag paints them in the colour of its cloth, which makes them look cut out.
 */
const holes = 'M-36 -8C-38 -32 -8 -32 -10 -6C-12 12 -34 12 -36 -8ZM36 -8C38 -32 8 -32 10 -6C12 12 34 12 36 -8ZM0 8L9 26H-9Z';

/** A rock that looks like a skull, with fires inside. */
export const skullRock = (height: number, tones: Tones, fire: string) =>
  crag(4, height * 1.9, height * 0.5, tones) +
  place(
    0,
    -height * 0.4,
    shape(skull, across(tones.light, `${tones.colour} 55%`, tones.dark)) +
      line('M-44 -14C-40 -40 -12 -40 -4 -18M44 -14C40 -40 12 -40 4 -18M-44 6Q-34 20 -24 22M44 6Q34 20 24 22', `${tones.light}a0`, 4) +
      shape(holes, tones.dark) +
      [-23, 23].map((x) => shine(x, -2, 20, fire, 0.7)).join('') +
      line('M-16 34V50M0 34V50M16 34V50', tones.dark, 4),
    { scale: height / 130 },
  );

/** The black flag on a mast. */
export function standard(height: number, { light, colour, dark }: Tones, cloth: string) {
  // The cloth hangs to the left of the mast. For a height of 100 it is about 30 wide and starts at
  // y -94, so the mast stands out 6 above it.
  const [w, top] = [height * 0.3, -height * 0.94];
  // The path runs along the wavy upper edge, down the ragged outer end and back to the mast. The
  // offsets 14, 18 and 4 are fixed units, so a small flag waves more strongly for its size.
  const d = `M0 ${short(top)}C${short(-w * 0.3)} ${short(top - 14)} ${short(-w * 0.6)} ${short(top + 18)} ${short(-w)} ${short(top + 4)}L${short(-w * 0.9)} ${short(top + w * 0.26)}L${short(-w * 1.04)} ${short(top + w * 0.46)}L${short(-w * 0.88)} ${short(top + w * 0.72)}C${short(-w * 0.6)} ${short(top + w * 0.8)} ${short(-w * 0.3)} ${short(top + w * 0.56)} 0 ${short(top + w * 0.7)}Z`;
  // The folds run past the cloth and are clipped to it. The mast comes last and covers the edge
  // where the cloth is fixed.
  return (
    shape(d, across(blend(cloth, dark, 0.4), blend(cloth, light, 0.16), cloth)) +
    clipped(d, line(`M${short(-w * 0.34)} ${short(top - 20)}V0M${short(-w * 0.7)} ${short(top - 20)}V0`, `${dark}50`, w * 0.08)) +
    place(-w * 0.5, top + w * 0.4, shape(skull, blend(light, '#ffffff', 0.3)) + shape(holes, cloth), { scale: w / 260 }) +
    cut(`M${short(-height * 0.016)} 0V${-height}H${short(height * 0.016)}V0Z`, { light, colour, dark })
  );
}

/** A ship's lamp on a hook. */
export const deckLamp = (height: number, lamp: string, { light, colour, dark }: Tones) => {
  // The lamp hangs below the point (0,0), with the arm above it. For a height of 50 the glass goes
  // from y 10 to 33, at x 20.
  const h = height;
  // The glow comes before the glass, so it shines around the lamp and not over it.
  return (
    line(`M${-h * 0.3} ${-h * 0.2}H${h * 0.4}V0`, dark, h * 0.07) +
    shine(h * 0.4, h * 0.42, h * 1.5, lamp, 0.55) +
    place(
      h * 0.4,
      0,
      shape(
        `M${-h * 0.2} ${h * 0.2}L${-h * 0.24} ${h * 0.66}H${h * 0.24}L${h * 0.2} ${h * 0.2}Z`,
        down('#fff4c0', lamp, blend(lamp, '#a03010', 0.4)),
      ) +
        line(`M${-h * 0.08} ${h * 0.2}V${h * 0.66}M${h * 0.08} ${h * 0.2}V${h * 0.66}`, `${dark}a0`, 3) +
        shape(
          `M${-h * 0.26} ${h * 0.22}Q0 ${-h * 0.1} ${h * 0.26} ${h * 0.22}ZM${-h * 0.28} ${h * 0.64}H${h * 0.28}V${h * 0.76}H${-h * 0.28}Z`,
          across(light, colour, dark),
        ),
    )
  );
};

/** A ship's cannon on its carriage, which points to the right. */
export const gun = (length: number, { light, colour, dark }: Tones, wood: Tones) => {
  const l = length;
  // The barrel gets thinner towards the right and ends in a thicker ring. For a length of 100 it
  // is 30 high at the back, 16 before the ring and 24 at the ring.
  const barrel = `M${-l * 0.46} ${-l * 0.3}Q${-l * 0.5} ${-l * 0.44} ${-l * 0.4} ${-l * 0.5}L${l * 0.42} ${-l * 0.42}L${l * 0.44} ${-l * 0.46}H${l * 0.54}V${-l * 0.22}H${l * 0.44}L${l * 0.42} ${-l * 0.26}L${-l * 0.4} ${-l * 0.2}Z`;
  // The carriage overlaps the underside of the barrel, which leaves no gap. The bands are straight
  // lines, cut to shape by the clip, and the wheels come last because they are in front.
  return (
    cut(`M${-l * 0.42} 0V${-l * 0.24}H${l * 0.08}L${l * 0.2} ${-l * 0.1}V0Z`, wood) +
    shape(barrel, down(light, `${colour} 40%`, dark)) +
    clipped(barrel, line(`M${-l * 0.24} ${-l}V0M${l * 0.1} ${-l}V0`, dark, l * 0.04)) +
    [-0.28, 0.08]
      .map((x) => oval(l * x, -l * 0.02, l * 0.1, l * 0.1, wood.dark) + oval(l * x, -l * 0.02, l * 0.065, l * 0.065, wood.colour))
      .join('')
  );
};
