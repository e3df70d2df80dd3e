import { clipped, dice, down, glow, line, oval, place, shape, short } from '../draw';
import type { Tones } from './ground';
import { shine } from './light';
import { box, cut } from './ruins';

// Things for a concert on the sea's floor. They stand on the point (0,0).

/** A loudspeaker made of a crate and two glowing scallops. */
export function speaker(height: number, tones: Tones, colour: string) {
  const width = height * 0.62;
  const cone = (y: number, r: number) =>
    oval(0, y, r * 1.16, r * 1.16, tones.dark) +
    oval(0, y, r, r, glow(`${tones.dark} 20%`, `${colour} 74%`, `${tones.light} 96%`, tones.dark)) +
    oval(0, y, r * 0.34, r * 0.34, glow('#ffffff', colour)) +
    shine(0, y, r * 2, colour, 0.34);
  return (
    cut(
      box(0, 0, width, height),
      tones,
      line(`M${short(-width / 2 + 7)} -7V${short(-height + 7)}H${short(width / 2 - 7)}V-7Z`, `${tones.dark}a0`, 4),
    ) +
    cone(-height * 0.32, width * 0.38) +
    cone(-height * 0.78, width * 0.2)
  );
}

/** A lamp's cone of light, which falls from (0,0). `lean` is how far it falls to the side. */
export const spotlight = (length: number, lean: number, width: number, colour: string, strength = 'a0') =>
  shape(`M-8 0H8L${short(lean + width)} ${length}H${short(lean - width)}Z`, down(`${colour}${strength}`, `${colour}50 45%`, `${colour}00`));

/** Coloured bulbs on a rope between two points of the same height. */
export function bulbs(width: number, sag: number, count: number, colours: readonly string[], rope: string) {
  const lamps = Array.from({ length: count }, (_, i) => {
    const part = (i + 0.5) / count;
    const colour = colours[i % colours.length] ?? rope;
    return place(
      (part - 0.5) * width,
      4 * sag * part * (1 - part),
      shine(0, 8, 30, colour, 0.6) + oval(0, 8, 6, 8, glow('#ffffff 20%', colour)),
    );
  });
  return line(`M${-width / 2} 0Q0 ${sag * 2} ${width / 2} 0`, rope, 4) + lamps.join('');
}

/** The audience, seen from behind: heads and raised fins, with the feet at the height 0. */
export function crowd(seed: number, width: number, height: number, colour: string) {
  const roll = dice(seed);
  const people = Array.from({ length: Math.round(width / 44) }, (_, i) => {
    const [x, r, tall] = [i * 44 - width / 2 + roll() * 20, 17 + roll() * 9, height * (0.55 + roll() * 0.3)];
    const [reach, lean] = [height * (0.35 + roll() * 0.3), (roll() - 0.5) * 26];
    const fin =
      roll() < 0.55
        ? `M${short(x + r)} ${short(-tall)}l${short(lean + 8)} ${short(-reach)}q12 -4 12 8L${short(x + r + 14)} ${short(-tall + 26)}Z`
        : '';
    return `${fin}M${short(x - r * 1.5)} 40V${short(-tall + r)}Q${short(x - r * 1.2)} ${short(-tall - r)} ${short(x)} ${short(-tall - r)}T${short(x + r * 1.5)} ${short(-tall + r)}V40Z`;
  });
  return clipped(box(0, 40, width + 90, height * 2.4), shape(people.join(''), colour));
}
