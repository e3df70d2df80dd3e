import { across, ball, down, oval, picture, shape } from '../../../../tools/art/draw';
import { ink } from '../../../../tools/art/items';
import { text } from '../../../../tools/art/text';

const fading = (colour: string, strength: string) =>
  across(`${colour}00`, `${colour}${strength} 38%`, `${colour}${strength} 62%`, `${colour}00`);
const border = (y: number) =>
  shape(`M-300 ${y - 5}L300 ${y - 5}L300 ${y + 5}L-300 ${y + 5}Z`, fading('#4a1a05', 'e0')) +
  shape(`M-300 ${y - 2.6}L300 ${y - 2.6}L300 ${y + 2.2}L-300 ${y + 2.2}Z`, fading('#ffd25a', 'ff'));

export default {
  /** A dark band over the whole screen, on which rewards lie. Its middle and its height stretch. */
  band: picture(
    600,
    60,
    shape('M-300 -26L300 -26L300 26L-300 26Z', fading('#0a1c44', 'd0')) +
      shape('M-300 -26L300 -26L300 -12L-300 -12Z', fading('#4f9be0', '38')) +
      border(-25) +
      border(25),
  ),
  /** On what the VIP level has doubled. */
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
