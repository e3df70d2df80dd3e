/*
 * Draws an empty tray by stacking ever smaller boards over two handles, then flour and six dashed
 * rings where the cookies go. The dashes are put in by replacing the first "/>" in the markup of
 * line(), so they depend on line() closing its element that way.
 */
import { dice, down, line, lines, oval, picture, place, shape, slant } from '#art/draw';
import { board } from '#art/hud';
import { ink } from '#art/items';

const [wide, high] = [470, 316];
const roll = dice(5);
/**
 * The flecks are spread over 380 by 216 around the middle, provided that roll() yields numbers
 * from 0 to 1. Their radius then lies between 1 and 3.4.
 */
const flour = Array.from({ length: 46 }, () => {
  const [x, y, r] = [(roll() - 0.5) * (wide - 90), (roll() - 0.5) * (high - 100), 1 + roll() * 2.4];
  return oval(x, y, r, r * 0.8, '#ffffff');
}).join('');
/**
 * The spacing must match the cookies that are laid on the tray. A ring is 98 across, which leaves
 * 34 between neighbours in a row and 30 between the rows.
 */
const places = [-132, 0, 132].flatMap((x) => [-64, 64].map((y) => [x, y] as const));

/**
 * With a side of -1 or 1 the handle stands at -213 or 213. The tray's body is painted later and
 * reaches to 209, so it hides the inner part of the handle.
 */
const handle = (side: number) =>
  place(
    side * (wide / 2 - 22),
    0,
    lines('M0 -40L0 40', [ink, 26], ['#c0cce4', 18]) + line('M-4 -38L-4 38', '#ffffff', 4) + line('M2 -28L2 28', ink, 6),
  );

/** A tray for six cookies, in two rows. The cookies are 132 apart, and the rows 128. */
export default {
  tray: picture(
    wide,
    high,
    handle(-1) +
      handle(1) +
      line(board(wide - 52, high - 14, 30), ink, 9) +
      shape(board(wide - 52, high - 14, 30), down('#ffffff', '#b8c6e0 40%', '#7a8cb4')) +
      line(board(wide - 74, high - 36, 20), `${ink}c0`, 4) +
      shape(board(wide - 76, high - 38, 19), down('#6a7aa0', '#9aaacc')) +
      shape(board(wide - 92, high - 52, 8), slant('#fffaf0', '#f4e2c0 60%', '#e0c494')) +
      flour +
      places
        .map(([x, y]) =>
          place(x, y, line('M-49 0A49 49 0 1 1 49 0A49 49 0 1 1 -49 0Z', '#c8a06a', 3.4).replace('/>', ' stroke-dasharray="3 10"/>')),
        )
        .join('') +
      line(`M${-wide / 2 + 50} ${-high / 2 + 24}Q${-wide / 2 + 40} ${-high / 2 + 26} ${-wide / 2 + 38} ${-high / 2 + 44}`, '#ffffff', 5),
  ),
};
