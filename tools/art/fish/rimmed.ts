import { edge, line, shade, shape } from '../draw';

/** A solid part whose lower edge mirrors a colour of its own: the common warm rim would look grey on blue and green. */
export const rimmed = (d: string, fill: string, ink: string, width: number, rim: string) =>
  line(d, ink, width * 2) +
  shape(d, fill) +
  shape(d, shade(ink)) +
  edge(d, 'below', width, `${rim}c0`) +
  edge(d, 'above', width * 1.2, '#ffffff80');
