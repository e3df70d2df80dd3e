import { blend, dice, down, line, pair, picture, place, shape } from '../draw';
import { foot, side } from './layers';

// Moods are drawn over any sea while a boss is there.

/** A transparent layer over the sea. The last two digits of each colour are its opacity, from 00 to ff. */
export const veil = (...colours: readonly string[]) => shape(`M${-side} ${-foot}H${side}V${foot}H${-side}Z`, down(...colours));

/** Flames that rise from the ground. */
export function flames(seed: number, width: number, height: number, colours: readonly string[]) {
  const roll = dice(seed);
  return colours
    .map((colour, layer) => {
      const count = 7 - layer;
      const tongues = Array.from({ length: count }, (_, i) => {
        const [x, r] = [((i + 0.5) / count - 0.5) * width, (width / count) * (0.75 + roll() * 0.3)];
        const tall = height * (1 - layer * 0.26) * (0.5 + roll() * 0.5) * (1 - Math.abs((i + 0.5) / count - 0.5));
        const tip = x + (roll() - 0.3) * r;
        return `M${pair([x - r, 20])}C${pair([x - r * 1.1, -tall * 0.4])} ${pair([tip - r * 0.5, -tall * 0.5])} ${pair([tip, -tall])}C${pair([tip + r * 0.1, -tall * 0.6])} ${pair([x + r * 1.2, -tall * 0.4])} ${pair([x + r, 20])}Z`;
      }).join('');
      return shape(tongues, down(`${colour}50`, `${colour} 60%`, `${colour}00`));
    })
    .join('');
}

export const flake = (colour: string) =>
  picture(
    26,
    26,
    [0, 60, 120, 180, 240, 300]
      .map((angle) => place(0, 0, line('M0 0V-11M0 -6L-3.4 -9.4M0 -6L3.4 -9.4', blend(colour, '#ffffff', 0.4), 1.8), { angle }))
      .join(''),
  );
