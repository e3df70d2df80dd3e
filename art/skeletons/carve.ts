import { type Finish, solid } from '../draw';

/**
 * Returns a function that draws the parts of one creature: with an outline in its ink, shaded, lit from above left, and with a warm rim
 * below.
 */
export const carver =
  (ink: string, width: number, warm: string) =>
  (d: string, paint: string, finish: Finish = {}) =>
    solid(d, paint, ink, width, { rim: warm, rimWidth: 1.3, light: '#ffffff8c', lightWidth: 1.1, ...finish });
