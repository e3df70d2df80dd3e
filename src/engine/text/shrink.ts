import type { TextLayout } from './layoutText';

/** Sizes tried on the way to the best one. */
const tries = 6;

/**
 * The largest layout of those at `size` and below that stays inside an area. Words are cut only where the whole text
 * would have to shrink to less than half for them.
 */
export function shrinkToFit(lay: (size: number) => TextLayout, size: number, width: number, height: number): TextLayout {
  const full = lay(size);
  const fits = (layout: TextLayout) => layout.width <= width + 0.5 && layout.height <= height + 0.5;
  if (fits(full) && !full.broken) return full;
  for (const [smallest, mayCut] of [
    [size / 2, false],
    [1, true],
  ] as const) {
    let best = lay(smallest);
    if (!fits(best) || (best.broken && !mayCut)) continue;
    let low = smallest;
    let high = size;
    for (let i = 0; i < tries; i++) {
      const middle = (low + high) / 2;
      const layout = lay(middle);
      if (fits(layout) && (!layout.broken || mayCut)) {
        best = layout;
        low = middle;
      } else high = middle;
    }
    return best;
  }
  return lay(1);
}
