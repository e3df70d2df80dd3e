import { line, oval, picture, shape } from '#art/draw';
import { medallion } from '#art/windows/materials';

const ink = '#3a1a05';

/** Half a circle with an arrowhead at its end. */
const turn = (angle: number) =>
  `<g transform="rotate(${angle})">${line('M-13 4A13.5 13.5 0 0 1 8 -11', ink, 9)}${shape('M2 -22L20 -8L1 0Z', ink)}${line('M-13 4A13.5 13.5 0 0 1 8 -11', '#ffffff', 5)}${shape('M5 -18L16 -8.4L5 -3.6Z', '#ffffff')}</g>`;

/** A small gate. */
const gate = (x: number, width: number, height: number) =>
  shape(`M${x - width / 2} ${height / 2}V${-height / 4}Q${x} ${-height} ${x + width / 2} ${-height / 4}V${height / 2}Z`, ink) +
  shape(
    `M${x - width / 2 + 3} ${height / 2 - 3}V${-height / 4}Q${x} ${-height + 6} ${x + width / 2 - 3} ${-height / 4}V${height / 2 - 3}Z`,
    '#ffffff',
  );

const button = (colour: string) => picture(66, 68, oval(0, 3, 31, 31, '#06122c60') + medallion(30, '#ffbe3c', colour, ink));

export default {
  change: button('#2a9ae8'),
  /** The buttons that switch the temple's gate to its other mode: from jade, and from gold. */
  change_jade: button('#2fa866'),
  change_gold: button('#e88a1e'),
  change_mark: picture(52, 52, turn(0) + turn(180)),
  /** The buttons that show the rooms on a ring, and in a row. */
  view_ring: picture(52, 52, gate(-14, 12, 16) + gate(14, 12, 16) + gate(0, 19, 28)),
  view_row: picture(52, 52, gate(-15, 14, 22) + gate(0, 14, 22) + gate(15, 14, 22)),
  /** The cannon level that a room requires. */
  cannon: picture(
    34,
    30,
    `<g transform="rotate(-32)">${line('M-8 0L12 0', ink, 16)}${line('M-8 0L11 0', '#4ad0c0', 10)}${line('M9 -5L9 5', '#ffd23e', 5)}${line('M-6 -3L8 -3', '#ffffffa0', 2.4)}</g>` +
      oval(-6, 6, 8, 8, ink) +
      oval(-6, 6, 5.4, 5.4, '#ffb02e'),
  ),
};
