import { bright, deep } from '../cannons/parts';
import {
  across,
  ball,
  bentDrawing,
  blend,
  clipped,
  edge,
  line,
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

/** What heroes are built of, in this ink: cloth and fur in one colour, lit from above left, with marks that end at its edge. */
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

/** White things take the tint of their ink in the shade, or they would look grey. */
const isPale = (colour: string) => [1, 3, 5].every((i) => Number.parseInt(colour.slice(i, i + 2), 16) > 0xc0);

/** Skin: its shadows are warm. */
export const flesh = (ink: string) => pieces(ink, (colour) => blend(colour, '#d8502c', 0.42));

/** A round knob, gem or button. */
export const bead = (x: number, y: number, r: number, colour: string, ink: string) =>
  oval(x, y, r + 2.6, r + 2.6, ink) +
  oval(x, y, r, r, ball('#ffffff', `${bright(colour)} 30%`, `${colour} 62%`, deep(colour))) +
  oval(x - r * 0.34, y - r * 0.4, r * 0.3, r * 0.22, '#ffffffe0');

/** A metal or embroidered line with a dark edge. */
export const trim = (d: string, colour: string, width: number, ink: string) =>
  line(d, ink, width + 4.4) + line(d, colour, width) + line(d, '#ffffff60', width * 0.3);

/** A round pattern woven into cloth, for the marks of a piece. */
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
  // A drawing is cut out by its points: these keep room for the width.
  const room = pointsOf(along).map(([x, y]) => oval(x, y, width / 2 + 2, width / 2 + 2, 'none'));
  return room.join('') + line(d, ink, width + 9) + line(d, colour, width) + line(d, blend(colour, '#ffffff', 0.5), width * 0.26);
};

/** A belt or a hem round something: a band for the marks of a piece, bowed as that piece is round. */
export const band = (half: number, y: number, high: number, colour: string, ink: string, bow = 44) => {
  const d = `M${-half} ${y}Q0 ${y + bow} ${half} ${y}L${half} ${y + high}Q0 ${y + high + bow} ${-half} ${y + high}Z`;
  return line(d, ink, 7) + shape(d, across(deep(colour), `${bright(colour)} 30%`, `${colour} 60%`, deep(colour)));
};

/** A drawing turned about a point of its own, clockwise, and moved on. Unlike `place`, it can be cut out afterwards. */
export const turned = (drawing: string, degrees: number, joint: Point = [0, 0], [dx, dy]: Point = [0, 0]) =>
  bentDrawing(drawing, (point) => {
    const [x, y] = turn(joint, degrees)(point);
    return [x + dx, y + dy];
  });
