import { picture } from '../draw';
import { hitPanel } from './hitPanel';

/** Nine panels for the strikes of a boss, each richer than the one before. The number is shown 10 below their middle. */
export const bossPanels = (name: string, colours: readonly [string, string, string], emblem: string) =>
  Object.fromEntries(
    Array.from({ length: 9 }, (_, i) => {
      const [half, high] = [125 + 8 * i, 25 + 1.5 * i];
      const colour = colours[Math.floor(i / 3)] ?? colours[0];
      return [`${name}${i + 1}`, picture(2 * half + 190, 2 * high + 290, hitPanel({ half, high, y: 10, colour, emblem, hit: i + 1 }))];
    }),
  );
