import { faded, picture, place } from '../draw';
import { text } from '../text';
import type { Metal } from './numbers';

/**
 * The frames `name0`, `name1`, … of a rolling digit in a window 64 wide and 74 high. It turns for ever, and is blurred because it is so
 * fast.
 */
export function rollingDigits(name: string, count: number, { fill, ink }: Metal, first = 0): Record<string, string> {
  return Object.fromEntries(
    Array.from({ length: count }, (_, i) => {
      const turned = (i / count) * 10;
      const digits = [-1, 0, 1, 2].map((row) => {
        const digit = String((Math.floor(turned) + row + 10) % 10);
        const y = (row - (turned % 1)) * 66;
        // Only the digit's light is blurred upwards and downwards, not its outline.
        const smear = [-18, -12, 12, 18]
          .map((far) => y + far)
          .filter((at) => Math.abs(at) < 50)
          .map((at) => faded(0.16, place(0, at, text(digit, { size: 54, room: 56 }, { fill, ink: '#ffffff', outline: 0 }))))
          .join('');
        return smear + place(0, y, text(digit, { size: 54, room: 56 }, { fill, ink, outline: 0.08 }));
      });
      return [`${name}${i + first}`, picture(64, 74, digits.join(''))];
    }),
  );
}
