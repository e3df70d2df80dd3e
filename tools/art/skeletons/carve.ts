import { clipped, edge, line, shade, shape } from '../draw';

interface Finish {
  /** Scales, plates and folds, cut off at the edge. */
  marks?: string;
  light?: string;
  rim?: string;
}

/** Draws the parts of one creature: outlined in its ink, shaded, lit from above left, with a warm rim below. */
export const carver =
  (ink: string, width: number, warm: string) =>
  (d: string, paint: string, { marks = '', light = '#ffffff8c', rim = warm }: Finish = {}) =>
    line(d, ink, width * 2) +
    shape(d, paint) +
    (marks ? clipped(d, marks) : '') +
    shape(d, shade(ink)) +
    edge(d, 'below', width * 1.3, rim) +
    edge(d, 'above', width * 1.1, light);
