/*
 * Strokes one path several times, each narrower than the outline: the body, dashes for the twist,
 * and a highlight shifted upwards.
 */
import { line, lines } from './draw';

const ink = '#3a1a08';

/** A twisted rope along a line. */
export const rope = (d: string, width: number) =>
  lines(d, [ink, width], ['#c98a3e', width * 0.68]) +
  line(d, '#8a4f1c', width * 0.66).replace('/>', ` stroke-dasharray="${width * 0.16} ${width * 0.6}" stroke-linecap="butt"/>`) +
  `<g transform="translate(0 ${-width * 0.17})">${line(d, '#ffe0a0b0', width * 0.16)}</g>`;
