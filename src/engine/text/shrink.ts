import type { TextLayout } from './layoutText';

/** Sizes differ by so much at least: letters of a size that was shown before are there already. */
const step = 0.5;

/** Lays the text out at a size; with a second number only so many of its letters, and "…" for the others. */
type Lay = (size: number, letters?: number) => TextLayout;

/** What a text is to be laid out with. */
export interface Fit {
  size: number;
  letters?: number;
}

/**
 * The largest size, from `size` down, at which a text stays inside an area. Nothing gets smaller than half its size: for
 * that words are cut, and if it doesn't help, the text's end.
 */
export function shrinkToFit(lay: Lay, size: number, width: number, height: number, text: string): Fit {
  const full = lay(size);
  const fits = (layout: TextLayout) => layout.width <= width + 0.5 && layout.height <= height + 0.5;
  if (!text || (fits(full) && !full.broken)) return { size };
  const smallest = size / 2;
  for (const mayCut of [false, true]) {
    const isGood = (layout: TextLayout) => fits(layout) && (!layout.broken || mayCut);
    if (!isGood(lay(smallest))) continue;
    let low = 0;
    let high = Math.ceil((size - smallest) / step);
    while (high - low > 1) {
      const middle = (low + high) >> 1;
      if (isGood(lay(smallest + middle * step))) low = middle;
      else high = middle;
    }
    return { size: smallest + low * step };
  }
  const { length } = [...text];
  let shown = 0;
  for (let more = 2 ** Math.floor(Math.log2(Math.max(1, length))); more >= 1; more /= 2) {
    if (shown + more < length && fits(lay(smallest, shown + more))) shown += more;
  }
  return { size: smallest, letters: shown };
}
