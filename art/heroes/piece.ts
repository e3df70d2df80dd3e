import { bright, deep } from '../cannons/parts';
import {
  across,
  ball,
  bentDrawing,
  blend,
  clipped,
  edge,
  line,
  lines,
  oval,
  type Point,
  type Points,
  palette,
  pointsOf,
  shade,
  shape,
  smooth,
} from '../draw';
import { turn } from '../fish/turn';

/**
 * Returns a function that draws the parts of heroes with this ink: cloth or fur in one colour, lit from above left, with marks that are cut
 * off at the part's edge.
 */
export const pieces =
  (ink: string, dark = (colour: string) => (isPale(colour) ? blend(colour, bright(ink), 0.36) : deep(colour))) =>
  (outline: Points, colour: string, marks = '', thick = 4.4) => {
    const [d, dusk] = [smooth(outline), dark(colour)];
    return (
      line(d, ink, thick * 2) +
      shape(d, ball(blend(bright(colour), '#ffffff', 0.25), `${colour} 48%`, blend(colour, dusk, 0.6))) +
      (marks ? clipped(d, marks) : '') +
      shape(d, shade(dark(dusk))) +
      edge(d, 'below', 3.4, `${palette.rim}60`) +
      edge(d, 'above', 3.6, '#ffffff60')
    );
  };

/** Whether a colour is almost white. Such parts take on the ink's colour in the shade, because they would look grey otherwise. */
const isPale = (colour: string) => [1, 3, 5].every((i) => Number.parseInt(colour.slice(i, i + 2), 16) > 0xc0);

/** Draws skin, which has warm shadows. */
export const flesh = (ink: string) => pieces(ink, (colour) => blend(colour, '#d8502c', 0.42));

/** A round knob, gem or button. */
export const bead = (x: number, y: number, r: number, colour: string, ink: string) =>
  oval(x, y, r + 2.6, r + 2.6, ink) +
  oval(x, y, r, r, ball('#ffffff', `${bright(colour)} 30%`, `${colour} 62%`, deep(colour))) +
  oval(x - r * 0.34, y - r * 0.4, r * 0.3, r * 0.22, '#ffffffe0');

/** A line of metal or embroidery with a dark edge. */
export const trim = (d: string, colour: string, width: number, ink: string) =>
  lines(d, [ink, width + 4.4], [colour, width], ['#ffffff60', width * 0.3]);

/** A round pattern woven into cloth, to be used as a mark on a part. */
export const medallion = (x: number, y: number, r: number, colour: string) =>
  [1, 0.62].map((part) => `<circle cx="${x}" cy="${y}" r="${r * part}" fill="none" stroke="${colour}" stroke-width="3"/>`).join('') +
  line(
    `M${x - r * 0.26} ${y - r * 0.26}L${x + r * 0.26} ${y - r * 0.26}L${x + r * 0.26} ${y + r * 0.26}L${x - r * 0.26} ${y + r * 0.26}Z`,
    colour,
    3,
  );

/** A scarf, a ribbon or a loop of hair along these points. */
export const ribbon = (along: Points, colour: string, width: number, ink: string, closed = false) => {
  const d = smooth(along, closed);
  // A drawing's size is measured by its points, so these invisible ovals make room for the ribbon's width.
  const room = pointsOf(along).map(([x, y]) => oval(x, y, width / 2 + 2, width / 2 + 2, 'none'));
  return room.join('') + lines(d, [ink, width + 9], [colour, width], [blend(colour, '#ffffff', 0.5), width * 0.26]);
};

/** A belt or a hem, to be used as a mark on a part. It is curved, because the part is round. */
export const band = (half: number, y: number, high: number, colour: string, ink: string, bow = 44) => {
  const d = `M${-half} ${y}Q0 ${y + bow} ${half} ${y}L${half} ${y + high}Q0 ${y + high + bow} ${-half} ${y + high}Z`;
  return line(d, ink, 7) + shape(d, across(deep(colour), `${bright(colour)} 30%`, `${colour} 60%`, deep(colour)));
};

/** Turns a drawing clockwise about a point, and then moves it. Unlike with `place`, the result can still be measured and cut out. */
export const turned = (drawing: string, degrees: number, joint: Point = [0, 0], [dx, dy]: Point = [0, 0]) =>
  bentDrawing(drawing, (point) => {
    const [x, y] = turn(joint, degrees)(point);
    return [x + dx, y + dy];
  });
