import { type DieLook, die, showing } from '#art/die';
import { glow, oval, picture } from '#art/draw';

const looks: Record<string, DieLook> = {
  free: { ink: '#4a1204', shade: '#c8701e', body: ['#fffdf2', '#ffdca0'], pips: '#6e0a10', star: '#e8281e' },
  luxury: { ink: '#4a1204', shade: '#b83c0c', body: ['#fff6a8', '#ff9d14'], pips: '#a80f2c', star: '#c8102c' },
};
const steps = 8;
/** The rotations that show a die from high above, with its chosen side on top. Without them, that side would face the viewer. */
const lying = [
  [-90, 0, 0],
  [0, -32, 0],
  [58, 0, 0],
] as const;

/** For each look of the die: the six sides on top (`_0` to `_5`), and the frames of a roll. */
export default {
  ...Object.fromEntries(
    Object.entries(looks).flatMap(([name, look]) => [
      ...showing.map((turn, i) => [`${name}_${i}`, picture(250, 250, die(70, [turn, ...lying], look))]),
      ...Array.from({ length: steps }, (_, i) => [
        `${name}_roll_${i}`,
        picture(
          250,
          250,
          die(
            70,
            [
              [(360 * i) / steps, 0, 0],
              [20, 40, 30 + (90 * i) / steps],
            ],
            look,
          ),
        ),
      ]),
    ]),
  ),
  /** The shadow under a die that lies or jumps. */
  shadow: picture(240, 70, oval(0, 0, 118, 33, glow('#2a0408b0', '#2a040870 50%', '#2a040800'))),
};
