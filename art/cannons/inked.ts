import { lines, oval } from '../draw';
import { ink } from './parts';

/** A rod, cord or twig with a dark outline. */
export const rod = (d: string, colour: string, width: number) => lines(d, [ink, width + 6], [colour, width]);
/** A round shape with a dark outline. */
export const knob = (x: number, y: number, rx: number, ry: number, paint: string) =>
  oval(x, y, rx + 3, ry + 3, ink) + oval(x, y, rx, ry, paint);
