import { clipped, edge, line, type Points, palette, shade, shape, smooth } from '../draw';

interface Mould {
  ink: string;
  width?: number;
  /** What the shade below right turns to, where ink would look dirty. */
  dusk?: string;
  /** The light that comes back from below. */
  rim?: string;
  light?: string;
}

/** Makes round solid parts in one ink: from an outline, its paint and marks that are cut off at the edge. */
export const moulded =
  ({ ink, width = 3.4, dusk = ink, rim = `${palette.rim}90`, light = '#ffffff80' }: Mould) =>
  (outline: Points, paint: string, marks = '') => {
    const d = smooth(outline);
    return (
      line(d, ink, width * 2) +
      shape(d, paint) +
      clipped(d, marks) +
      shape(d, shade(dusk)) +
      edge(d, 'below', width * 1.2, rim) +
      edge(d, 'above', width * 1.1, light)
    );
  };
