import { clipped, line, type Points, pair, pointsOf, shape, smooth } from '../draw';
import { along, mix } from './fin';

export interface Frill {
  /** The line on the body where the frill grows, however long and bent, and the tips of its rays in the same order. */
  root: Points;
  tips: Points;
  paint: string;
  ink: string;
  width: number;
  /** How deep the skin falls back between the rays: with 0 the edge is straight from tip to tip, with 1 it goes down to the root. */
  notch?: number;
  border?: string;
  rays?: string;
}

/** A fin that runs along the body, such as a mane or the long fin of an eel. */
export function frill({ paint, ink, width, notch = 0.2, border, rays = `${ink}66`, ...kind }: Frill) {
  const [root, tips] = [pointsOf(kind.root), pointsOf(kind.tips)];
  const rootAt = (i: number) => along(root, i / (tips.length - 1));
  const edge = tips.map((tip, i) => {
    const before = tips[i - 1];
    if (!before) return `L${pair(tip)}`;
    return `Q${pair(mix(mix(before, tip, 0.5), rootAt(i - 0.5), notch))} ${pair(tip)}`;
  });
  const d = `${smooth([...root].reverse(), false)}${edge.join('')}Z`;
  const spokes = tips.map((tip, i) => `M${pair(mix(rootAt(i), tip, 0.1))}L${pair(mix(rootAt(i), tip, 0.85))}`).join('');
  return (
    line(d, ink, width * 2) +
    shape(d, paint) +
    (border ? clipped(d, line(edge.join('').replace('L', 'M'), border, width * 3)) : '') +
    line(spokes, rays, width * 0.55)
  );
}
