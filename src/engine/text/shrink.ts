import type { TextLayout } from './layoutText';

/** The font size changes in steps of this much, so that widths and paintings of earlier texts can be reused. */
const step = 0.5;

/** Lays out the text at a font size. With `letters`, only this many letters are used, and "…" stands for the rest. */
type Lay = (size: number, letters?: number) => TextLayout;

/** The font size that was found. If `letters` is given, the text must be cut after so many letters. */
export interface Fit {
  size: number;
  letters?: number;
}

/**
 * Finds the largest font size, up to `size`, at which a text fits into an area. The font never shrinks below half its size: instead, long
 * words are cut, and if that isn't enough, the end of the text.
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
