import { blend, down, glow, oval, short } from '../draw';

/** Materials for frames, plates and cards. Each is made from one colour and its dark outline colour. */

export const white = '#ffffff';

/** A rectangle with round corners. */
export const rect = (x: number, y: number, width: number, height: number, radius: number, fill: string, more = '') =>
  `<rect x="${short(x)}" y="${short(y)}" width="${short(width)}" height="${short(height)}" rx="${short(radius)}" fill="${fill}"${more ? ` ${more}` : ''}/>`;

/** The outline of a rectangle with round corners, drawn inside its edge. */
export const hoop = (x: number, y: number, width: number, height: number, radius: number, colour: string, opacity: number, thick = 2) =>
  rect(
    x + thick / 2,
    y + thick / 2,
    width - thick,
    height - thick,
    radius - thick / 2,
    'none',
    `stroke="${colour}" stroke-opacity="${opacity}" stroke-width="${thick}"`,
  );

/** Shining metal for rims, plates and rings. */
export const metal = (colour: string, ink: string) =>
  down(blend(colour, white, 0.7), `${blend(colour, white, 0.25)} 26%`, `${colour} 56%`, blend(colour, ink, 0.52));

/** Enamel, on which letters stand. */
export const enamel = (colour: string, ink: string) => down(blend(colour, white, 0.5), `${colour} 50%`, blend(colour, ink, 0.5));

/**
 * Colours for a picture that the game stretches between its borders. They look even once the picture is `full` high. `inset` is the
 * distance of the shape from the picture's edges.
 */
export const stretched =
  (full: number, size: number, border: number) =>
  (inset: number, ...stops: readonly (readonly [part: number, colour: string])[]) =>
    down(
      ...stops.map(([part, colour]) => {
        const y = inset + part * (full - 2 * inset);
        const middle = border + ((y - border) * (size - 2 * border)) / (full - 2 * border);
        const at = y < border ? y : y > full - border ? size - (full - y) : middle;
        return `${colour} ${short((100 * (at - inset)) / (size - 2 * inset), 2)}%`;
      }),
    );

/** A golden ring with enamel in it, for a number. `r` is the distance from its middle to its outer edge. */
export const medallion = (r: number, rim: string, colour: string, ink: string) =>
  oval(0, 2, r, r, ink) +
  oval(0, 0, r, r, ink) +
  oval(0, 0, r - 3, r - 3, metal(rim, ink)) +
  oval(0, 0, r * 0.78, r * 0.78, ink) +
  oval(0, 0, r * 0.78 - 2, r * 0.78 - 2, enamel(colour, ink)) +
  oval(0, -r * 0.34, r * 0.5, r * 0.24, glow('#ffffff90', '#ffffff00'));
