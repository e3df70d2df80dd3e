import { ball, blend, down, line, lines, oval, picture, place, shape } from '#art/draw';
import { text } from '#art/text';
import { medallion, metal, rect, white } from '#art/windows/materials';

/** The round help button in a window's upper left corner. It looks like the button that closes the window. */
const help =
  oval(0, 1, 32, 32, '#3a1a05') +
  oval(0, -1, 32, 32, '#5a2c05') +
  oval(0, -1, 29, 29, metal('#f5ae34', '#5a2c05')) +
  oval(0, -1, 23, 23, '#08275a') +
  oval(0, -1, 21, 21, down('#9be6ff', '#35a4ee 50%', '#1560c4')) +
  shape('M-18 -5A19 19 0 0 1 18 -5C9 -12 -9 -12 -18 -5Z', '#ffffff66') +
  text('?', { size: 36, y: -1 }, { fill: white, ink: '#0b3c86', outline: 0.09 });

const clock =
  oval(0, 0, 17.6, 17.6, '#4f1a08') +
  oval(0, 0, 15, 15, metal('#ffc83a', '#4f1a08')) +
  oval(0, 0, 10.5, 10.5, white) +
  line('M0 -7L0 0L5 3', '#4f1a08', 3);

/** The sign on a thing that can be replaced by another one. */
const swap =
  oval(0, 0, 17.6, 17.6, '#0b3c12') +
  oval(0, 0, 15, 15, down('#b8ff8a', '#5ad83a 50%', '#2f9a24')) +
  [1, -1]
    .map(
      (side) =>
        line(`M${-7 * side} ${-4 * side}L${4 * side} ${-4 * side}`, white, 3) +
        shape(`M${3 * side} ${-8.5 * side}L${9.5 * side} ${-4 * side}L${3 * side} ${0.5 * side}Z`, white),
    )
    .join('');

const shackle = 'M-8 -4L-8 -11Q-8 -19 0 -19Q8 -19 8 -11L8 -4';
const lock =
  lines(shackle, ['#3a1a05', 10], ['#dfe8f4', 5]) +
  rect(-16, -7, 32, 26, 7, '#3a1a05') +
  rect(-13, -4, 26, 20, 5, down('#fff0a0', '#ffc02e 50%', '#c9760e')) +
  oval(0, 4, 3.6, 3.6, '#3a1a05') +
  line('M0 5L0 11', '#3a1a05', 3.4);

/** A gold, silver or bronze medal on a ribbon. */
function medal(place: number, colour: string, dark: string) {
  const band = (side: 1 | -1) => `M${side * -20} -32L${side * -4} -6L${side * 10} -6L${side * -4} -32Z`;
  return picture(
    60,
    76,
    line(band(1) + band(-1), '#3c0508', 6) +
      shape(band(1), '#3a8af0') +
      shape(band(-1), '#f0503a') +
      oval(0, 9, 26, 26, '#3a1a05') +
      oval(0, 8, 23, 23, metal(colour, dark)) +
      oval(0, 8, 17, 17, dark) +
      oval(0, 9, 15.6, 15.6, down(blend(colour, dark, 0.3), blend(colour, white, 0.3))) +
      text(String(place), { size: 25, y: 8.5 }, { fill: white, ink: dark }),
  );
}

/** The background of a row for one of the first three places. */
function rank(colour: string, dark: string) {
  return picture(
    60,
    60,
    rect(0, 2, 60, 58, 17, blend(dark, '#000000', 0.5), 'opacity=".6"') +
      rect(0, 0, 60, 58, 16, blend(colour, white, 0.6)) +
      rect(2.5, 2.5, 55, 53, 14, down(blend(colour, white, 0.16), blend(colour, dark, 0.62))) +
      rect(10, 6, 40, 13, 6.5, white, 'opacity=".2"'),
    [0, 0],
  );
}

const first = ['#f5a824', '#a05408'] as const;
const second = ['#92b2e0', '#3f64a4'] as const;
const third = ['#d0804a', '#74361a'] as const;

export default {
  help: picture(66, 68, help),
  clock: picture(38, 38, clock),
  swap: picture(38, 38, swap),
  lock: picture(42, 46, place(0, 0, lock)),
  medal_1: medal(1, '#ffbe2c', '#8a4a05'),
  medal_2: medal(2, '#b8cce4', '#3a5478'),
  medal_3: medal(3, '#e08a4a', '#6a2c0c'),
  rank_1: rank(...first),
  rank_2: rank(...second),
  rank_3: rank(...third),
  /** The mark of a level that has been reached, and that of the present level. */
  bead_on: picture(52, 54, oval(0, 1.5, 25, 25, '#4a2205') + oval(0, 0, 22, 22, ball('#fffbd0', '#ffc63a 55%', '#d0700c'))),
  bead_now: picture(66, 70, medallion(32, '#ffbe3c', '#ffb52e', '#5a2603')),
};
