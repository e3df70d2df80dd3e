import { Resvg } from '@resvg/resvg-js';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import { renderPicture } from '../tools/content/renderPicture';
import { portrait } from './cannons/portrait';
import { ball, clipped, inset, oval, picture, place } from './draw';
import { ink } from './items';

const size = 96;
/** What is too large for the round window behind it ends at its lower edge. */
const porthole = 'M-48 -48L48 -48L48 0C48 26 26 46 0 46C-26 46 -48 26 -48 0Z';
const medal = 'M-70 0A70 70 0 1 1 70 0A70 70 0 1 1 -70 0Z';

/** What can be shown of a fish: the frames of its swimming or its skeleton. */
export type Look = Record<string, string> | SkeletonSource;

/** A part of the whole: so many times larger, about a point to the right and above, in halves of its size. */
export type View = readonly [zoom: number, right?: number, up?: number];

/** A fish as the news show it. */
export const fishIcon = (look: Look, view?: View) => picture(size, size, clipped(porthole, fitted(look, size / 2, 46, view)));

/** A boss on the medal of the band that announces it, over the skull that stands for those without a face. */
export const bossFace = (look: Look, view?: View) =>
  picture(148, 148, oval(0, 0, 73, 73, ball('#ff7a4a', '#c81a24 50%', '#5a0616')) + clipped(medal, fitted(look, 71, 62, view)));

/** The same without the band, about 90 wide. */
export const bossEmblem = (look: Look, view?: View) =>
  place(
    0,
    0,
    oval(0, 0, 74, 74, ink) + oval(0, 0, 69, 69, ball('#fff2b0', '#ffb62e 60%', '#b85a0c')) + clipped(medal, fitted(look, 71, 60, view)),
    {
      scale: 0.62,
    },
  );

/** Larger than any of them, in units of their drawings. */
const side = 2400;
/** For each unit of an icon. */
const pixels = 1.5;

/** A creature so that the whole would reach so far from the middle; what lies farther than `half` is cut off. As pixels: the renderer fails on clipped parts that lie outside of a picture, as a large creature's would. */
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
