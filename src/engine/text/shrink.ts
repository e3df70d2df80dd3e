import type { TextLayout } from './layoutText';

/** Sizes tried on the way to the best one. */
const tries = 6;

/** Lays the text out at a size; with a second number only so many of its letters, and "…" for the others. */
type Lay = (size: number, letters?: number) => TextLayout;

/**
 * The largest layout of those at `size` and below that stays inside an area. Nothing gets smaller than half its size: for
 * that words are cut, and if it doesn't help, the text's end.
 */
export function shrinkToFit(lay: Lay, size: number, width: number, height: number, text: string): TextLayout {
  const full = lay(size);
  const fits = (layout: TextLayout) => layout.width <= width + 0.5 && layout.height <= height + 0.5;
  if (fits(full) && !full.broken) return full;
  const smallest = size / 2;
  for (const mayCut of [false, true]) {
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
  const { length } = [...text];
  let shown = 0;
  for (let step = 2 ** Math.floor(Math.log2(Math.max(1, length))); step >= 1; step /= 2) {
    if (shown + step < length && fits(lay(smallest, shown + step))) shown += step;
  }
  return lay(smallest, shown);
}
