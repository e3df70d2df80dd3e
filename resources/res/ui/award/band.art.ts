import { across, ball, down, oval, picture, shape } from '#art/draw';
import { ink } from '#art/items';
import { text } from '#art/text';

/** A colour that fades out softly towards both sides. With a linear gradient, the ends would be visible. */
function fading(colour: string, strength: number): string {
  const steps = [0, 0.15, 0.3, 0.45, 0.6, 0.75, 0.9, 1];
  const stop = (part: number, place: number) => {
    const alpha = Math.round(part * part * (3 - 2 * part) * strength * 255);
    return `${colour}${alpha.toString(16).padStart(2, '0')} ${(place * 100).toFixed(1)}%`;
  };
  return across(...steps.map((part) => stop(part, part * 0.37)), ...steps.map((part) => stop(1 - part, 0.63 + part * 0.37)));
}
const strip = (top: number, high: number, paint: string) => shape(`M-300 ${top}H300V${top + high}H-300Z`, paint);
const border = (y: number) =>
  strip(y - 5, 10, fading('#4a1a05', 0.9)) + strip(y - 2.6, 4.8, fading('#ffd25a', 1)) + strip(y - 2.4, 1.6, fading('#fffbd0', 0.9));
/** The light of the upper border on the band. When the band is stretched, only this part keeps its height. */
const shine = [7, 5.4, 3.8, 2.2].map((high) => strip(-21, high, fading('#6fc0ff', 0.14))).join('');

export default {
  /** A dark band over the whole screen, behind the rewards. The game stretches its middle and its height. */
  band: picture(600, 60, strip(-25, 50, fading('#0b1c4c', 1)) + shine + border(-25) + border(25)),
  /** The sign on a reward that the player's VIP level has doubled. */
  double: picture(
    62,
    62,
    oval(0, 0, 29.5, 29.5, ink) +
      oval(0, 0, 27, 27, down('#fff0a0', '#ffb82e', '#a85a0c')) +
      oval(0, 0, 23, 23, ball('#ff9a7a', '#f0402e 50%', '#a8141c')) +
      text('VIP', { size: 15, y: -9 }, { fill: '#fff6c0', ink: '#6b0d10', outline: 0.14 }) +
      text('×2', { size: 23, y: 8 }, { fill: down('#ffffff', '#ffe04a'), ink: '#6b0d10', outline: 0.14 }),
  ),
};
