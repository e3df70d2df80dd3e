/*
 * Draws plants, a hot spring and a cracked rock that grow upwards from the height 0, so their tops
 * have negative y. Sizes follow from the given height, and the seeded shapes come out the same for
 * the same seed.
 */
import { blend, dice, down, glow, lines, oval, pair, shape } from '../draw';
import { rippled, rough } from './brush';
import { crag, type Tones, tones } from './ground';
import { shine } from './light';

// Glowing things of the deep sea. They stand on the point (0,0).

/** Stalks that bend under glowing bells. */
export function lanterns(seed: number, height: number, count: number, colour: string, { dark }: Tones) {
  // All stalks share this one sequence, each taking a roll for its height and then one for its
  // bell. An extra roll would change every stalk after it.
  const roll = dice(seed);
  return Array.from({ length: count }, (_, i) => {
    // Runs evenly between -0.5 and 0.5. Four stalks get -0.375, -0.125, 0.125 and 0.375.
    const spread = (i + 0.5) / count - 0.5;
    // The tops spread wider than the feet. At a height of 200 the first of four stalks starts at x
    // -18 and ends at -56.25.
    const [tall, x] = [height * (0.5 + roll() * 0.5), spread * height * 0.75];
    const r = height * (0.035 + roll() * 0.025);
    const stalk = `M${pair([spread * height * 0.24, 0])}Q${pair([x * 0.5, -tall * 0.8])} ${pair([x, -tall])}`;
    // The last curve bends upwards between the two lower corners, which makes the bell look
    // hollow.
    const bell = `M${pair([x - r, -tall + r])}Q${pair([x - r * 1.1, -tall - r * 1.3])} ${pair([x, -tall - r * 1.3])}Q${pair([x + r * 1.1, -tall - r * 1.3])} ${pair([x + r, -tall + r])}Q${pair([x, -tall + r * 0.3])} ${pair([x - r, -tall + r])}Z`;
    return (
      lines(stalk, [blend(colour, dark, 0.72), height * 0.022], [blend(colour, dark, 0.4), height * 0.008]) +
      shine(x, -tall, r * 4.4, colour, 0.5) +
      shape(bell, down('#ffffff', colour, blend(colour, dark, 0.4)))
    );
  }).join('');
}

/** A chimney of a hot spring with a glowing opening, from which warm water rises. */
export const vent = (height: number, { light, colour, dark }: Tones, heat: string) =>
  oval(0, -height * 1.5, height * 0.3, height * 0.75, glow(`${heat}38`, `${heat}14 50%`, `${heat}00`)) +
  shape(
    `M${-height * 0.32} 0Q${-height * 0.16} ${-height * 0.4} ${-height * 0.13} ${-height}L${height * 0.1} ${-height * 0.96}Q${height * 0.16} ${-height * 0.4} ${height * 0.34} 0Z`,
    down(blend(light, heat, 0.4), `${colour} 30%`, dark),
  ) +
  shine(0, -height, height * 0.4, heat, 0.6);

/**
 * Colours a second, slightly smaller crag, of which only a net of lines is kept. It uses the
 * rock's own seed, so its outline follows the rock's.
 */
const ember = tones('#ff8a30', '#ff5a1c', 0.2, '#c02010');
/** A rock with glowing cracks. */
export const glowingRock = (seed: number, width: number, height: number, stone: Tones) =>
  rough(seed, 9, crag(seed, width, height, stone)) + rippled(seed, crag(seed, width * 0.96, height * 0.96, ember), '.012 .016', 1.5);
