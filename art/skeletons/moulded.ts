import { type Finish, type Points, palette, smooth, solid } from '../draw';

interface Mould extends Pick<Finish, 'dusk' | 'rim' | 'light'> {
  ink: string;
  width?: number;
}

/** Returns a function that draws round solid parts with this ink, from an outline, its paint, and marks that are cut off at the edge. */
export const moulded =
  ({ ink, width = 3.4, rim = `${palette.rim}90`, ...look }: Mould) =>
  (outline: Points, paint: string, marks = '') =>
    solid(smooth(outline), paint, ink, width, { ...look, rim, marks, rimWidth: 1.2, lightWidth: 1.1 });
