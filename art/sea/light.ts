import { across, dice, down, fadingDown, glow, oval, picture, shape, short } from '../draw';
import { blurred, cloudy, rippled } from './brush';
import { foot, side } from './layers';

const screen = `M${-side} ${-foot}H${side}V${foot}H${-side}Z`;

/** Water from the surface down to the dark, with light that falls in at `x`. */
export const depths = (colours: readonly string[], light: string, x = 0, strength = 1) =>
  shape(screen, down(...colours)) +
  oval(x, -foot, 760, 470, glow(`${light}${hex(0.62 * strength)}`, `${light}${hex(0.26 * strength)} 45%`, `${light}00`)) +
  cloudy(4, shape(screen, `${light}${hex(0.16 * strength)}`)) +
  fadingDown(
    -foot,
    -foot + 150,
    rippled(9, shape(`M${-side} ${-foot}H${side}V${-foot + 150}H${-side}Z`, `${light}${hex(0.5 * strength)}`), '.005 .028', 4),
  );

/** Dark corners at the bottom, so that cannons and numbers stand out. */
export const corners = (colour: string, strength = 0.85) =>
  [-1, 1]
    .map((turn) =>
      oval(turn * side, foot + 40, 800, 330, glow(`${colour}${hex(strength)}`, `${colour}${hex(strength * 0.7)} 45%`, `${colour}00`)),
    )
    .join('') + shape(`M${-side} 230H${side}V${foot}H${-side}Z`, down(`${colour}00`, `${colour}${hex(strength * 0.4)}`));

/** Rays of light that spread from one place above the water. */
export function beams(seed: number, count: number, colour: string, x = 0, strength = 0.4) {
  const roll = dice(seed);
  const drawing = Array.from({ length: count }, (_, i) => {
    const lean = ((i + 0.5) / count - 0.5) * 1.9 + (roll() - 0.5) * 0.12;
    const [thin, wide] = [24 + roll() * 34, 60 + roll() * 110];
    const [from, to] = [x + lean * 430, x + lean * 940];
    const paint = across(`${colour}00`, `${colour}${hex(strength * (0.35 + roll() * 0.65))}`, `${colour}00`);
    return shape(`M${short(from - thin)} ${-foot - 30}H${short(from + thin)}L${short(to + wide)} ${foot}H${short(to - wide)}Z`, paint);
  }).join('');
  return blurred(9, fadingDown(-foot + 20, foot - 130, drawing));
}

/** The light of a lamp or of a glowing thing. */
export const shine = (x: number, y: number, r: number, colour: string, strength = 0.5) =>
  oval(x, y, r, r, glow(`${colour}${hex(strength)}`, `${colour}${hex(strength * 0.3)} 45%`, `${colour}00`));

/** A floating speck of light. */
export const mote = (colour: string, size = 24) =>
  picture(size, size, shine(0, 0, size / 2, colour, 0.9) + oval(0, 0, size / 9, size / 9, '#ffffff'));

const hex = (part: number) =>
  Math.round(Math.min(1, part) * 255)
    .toString(16)
    .padStart(2, '0');

/** Darkens the plants in the lower left corner, or with -1 those in the lower right corner. */
export const nook = (colour: string, turn = 1) => oval(turn * 10, 50, 305, 270, glow(`${colour}e0`, `${colour}a0 45%`, `${colour}00`));
