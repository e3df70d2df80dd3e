/*
 * Draws each barnacle from its outline inwards: shell, ribs and then the dark opening, all in
 * proportion to its size. Entries in `places` need exactly one space between them, since an empty
 * entry would give NaN coordinates.
 */
import { ball, line, oval, type Point } from '../draw';

/** Barnacles, which grow on old and slow creatures. Each is given as 'x,y,size'. */
export const barnacles = (places: string, ink: string) =>
  places
    .split(' ')
    .map((one) => one.split(',').map(Number) as [number, number, number])
    .map(([x, y, r]) => {
      const ribs = [0.4, 1.5, 2.6, 3.7, 4.8, 5.9].map((turn) => {
        // The 0.9 flattens the ring of ribs like the shell. With size 10 at (0,0), the turn 0.4
        // gives a rib from (5.1,1.9) to (8.8,3.3).
        const [dx, dy]: Point = [Math.cos(turn), Math.sin(turn) * 0.9];
        return `M${(x + dx * r * 0.55).toFixed(1)} ${(y + dy * r * 0.55).toFixed(1)}L${(x + dx * r * 0.95).toFixed(1)} ${(y + dy * r * 0.95).toFixed(1)}`;
      });
      return (
        oval(x, y, r * 1.3, r * 1.2, ink) +
        oval(x, y, r, r * 0.9, ball('#fffdf0', '#ffe0a8 50%', '#d98a5a')) +
        line(ribs.join(''), '#b5653f', r * 0.16) +
        oval(x, y - r * 0.06, r * 0.42, r * 0.36, '#5a2338')
      );
    })
    .join('');
