import { Resvg } from '@resvg/resvg-js';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import { renderPicture } from '../tools/content/renderPicture';
import { portrait } from './cannons/portrait';
import { ball, clipped, inset, oval, picture, place } from './draw';
import { ink } from './items';

const size = 96;
/** The shape of an icon. Large fish are cut off at the lower edge of the round window behind the icon. */
const porthole = 'M-48 -48L48 -48L48 0C48 26 26 46 0 46C-26 46 -48 26 -48 0Z';
const medal = 'M-70 0A70 70 0 1 1 70 0A70 70 0 1 1 -70 0Z';

/** The pictures that show a fish: the frames of its swimming, or its skeleton. */
export type Look = Record<string, string> | SkeletonSource;

/** A part of the fish: how many times larger it is shown, and its middle, to the right and upwards in halves of the fish's size. */
export type View = readonly [zoom: number, right?: number, up?: number];

/** A fish as the news show it. */
export const fishIcon = (look: Look, view?: View) => picture(size, size, clipped(porthole, fitted(look, size / 2, 46, view)));

/** A boss on the medal of the band that announces it. The medal's picture covers a skull, which stands for bosses without a picture. */
export const bossFace = (look: Look, view?: View) =>
  picture(148, 148, oval(0, 0, 73, 73, ball('#ff7a4a', '#c81a24 50%', '#5a0616')) + clipped(medal, fitted(look, 71, 62, view)));

/** The same boss without the medal, about 90 wide. */
export const bossEmblem = (look: Look, view?: View) =>
  place(
    0,
    0,
    oval(0, 0, 74, 74, ink) + oval(0, 0, 69, 69, ball('#fff2b0', '#ffb62e 60%', '#b85a0c')) + clipped(medal, fitted(look, 71, 60, view)),
    {
      scale: 0.62,
    },
  );

/** Larger than any creature, in units of their drawings. */
const side = 2400;
/** Pixels for each unit of an icon. */
const pixels = 1.5;

/**
 * Draws a creature so large that the whole would reach `reach` from the middle, and cuts it off at the distance `half`. The creature
 * becomes a pixel image first, because the drawing library fails on clipped parts that lie outside of a picture.
 */
export function fitted(look: Look, half: number, reach: number, [zoom, right = 0, up = 0]: View = [1]): string {
  const whole = picture(side, side, 'bones' in look ? portrait(look as SkeletonSource) : inset(Object.values(look)[0] as string, 'f'));
  const { left, top, width, height, scale } = renderPicture(whole, 0.1);
  const extent = Math.max(width, height) / 2;
  const fine = (reach / extent) * zoom * scale * pixels;
  const x = Math.round(((left + width / 2 + right * extent) / scale) * fine);
  const y = Math.round(((top + height / 2 - up * extent) / scale) * fine);
  const edge = Math.ceil(half * pixels);
  const part = new Resvg(whole, {
    font: { loadSystemFonts: false },
    fitTo: { mode: 'zoom', value: fine },
    crop: { left: x - edge, top: y - edge, right: x + edge, bottom: y + edge },
  });
  const shown = edge / pixels;
  const data = part.render().asPng().toString('base64');
  return `<image x="${-shown}" y="${-shown}" width="${2 * shown}" height="${2 * shown}" href="data:image/png;base64,${data}"/>`;
}
