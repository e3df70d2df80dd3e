import { deep } from '../cannons/parts';
import { ball, blend, down, glow, line, onBothSides, oval, type Point, place, polygon, shape, smooth, solid } from '../draw';
import { glint, gold, ink, thing } from '../items';
import { heap } from '../treasure';
import { spikes } from './light';

interface Panel {
  /** Half the width and half the height of the line on which the lights are. */
  half: number;
  high: number;
  /** How far the number's background is below the middle of the picture. */
  y?: number;
  colour: string;
  /** The boss that is fought, about 90 wide. */
  emblem: string;
  /** The number of the strike, from 1 to 9. Each makes the panel richer. */
  hit: number;
}

/** A rectangle with round ends, centred on (0, y). */
const field = (half: number, high: number, y: number) => {
  const round = Array.from({ length: 9 }, (_, i): Point => {
    const turn = (i / 8) * Math.PI;
    return [half - high * 0.8 + Math.sin(turn) * high * 0.8, y - Math.cos(turn) * high];
  });
  return polygon([...round, ...round.map(([x, at]): Point => [-x, at]).reverse()]);
};

const feather = smooth('0,0 26,-15 72,-17 98,-4 98,-4 74,7 34,12');
/** Wings on both sides, which grow with each strike. */
const wings = (half: number, y: number, size: number) =>
  onBothSides(
    [
      [-46, 0.72, '#ff9a1e'],
      [-26, 0.9, '#ffb82e'],
      [-4, 1, '#ffd84a'],
    ]
      .map(([angle, scale, colour]) =>
        place(
          half - 24,
          y,
          solid(feather, down('#fffbd0', `${colour} 55%`, '#e8780c'), ink, 3.6) + line('M16 -3Q50 -10 80 -4', '#b8560ca0', 2.6),
          { angle: Number(angle), scale: Number(scale) * size },
        ),
      )
      .join(''),
  );

/** A panel on which the win of a fight counts up, strike by strike. */
export function hitPanel({ half, high, y = 0, colour, emblem, hit }: Panel): string {
  const gems = ['#3fd0ff', '#ff5a6a', '#5ae07a', '#c88aff'];
  const top = y - high - 15;
  return (
    (hit > 6 ? place(0, top - 12, shape(spikes(18, 104 + hit * 2, 46, 4), glow('#ffffff', '#ffe07a 45%', '#ffb02e90'))) : '') +
    (hit > 1 ? wings(half, y, 0.42 + hit * 0.065) : '') +
    (hit > 4 ? place(0, top + 14, heap(half * 0.62, 20 + hit * 3, hit)) : '') +
    line(field(half + 9, high + 9, y), ink, 9) +
    shape(field(half + 9, high + 9, y), down('#fffbd0', '#ffd23e 35%', '#c8780f 80%', '#ffc84a')) +
    shape(field(half - 1, high - 1, y), ink) +
    shape(field(half - 4, high - 4, y), down(deep(deep(colour)), blend(deep(colour), colour, 0.5))) +
    line(`M${-half + high * 0.7} ${y - high + 9}Q0 ${y - high + 4} ${half - high * 0.7} ${y - high + 9}`, '#ffffff58', 4) +
    onBothSides(
      oval(half + 4, y, 11 + hit * 0.5, 11 + hit * 0.5, ink) +
        oval(
          half + 4,
          y,
          7.4 + hit * 0.5,
          7.4 + hit * 0.5,
          ball('#ffffff', `${gems[hit % gems.length]} 45%`, deep(gems[hit % gems.length] ?? gold)),
        ),
    ) +
    (hit > 2 ? onBothSides(place(half * 0.5, y + high + 8, thing('-14,0 0,-9 14,0 0,9', '#ffdc5a', 3))) : '') +
    place(
      0,
      top - 6,
      oval(0, 2, 35 + hit, 35 + hit, ink) +
        oval(0, 0, 31 + hit, 31 + hit, ball('#fffbd0', `${gold} 50%`, '#c0700f')) +
        oval(0, 0, 25 + hit, 25 + hit, ball(blend(colour, '#ffffff', 0.5), colour, deep(colour))),
      { scale: 0.9 },
    ) +
    place(0, top - 10, emblem, { scale: 0.62 + hit * 0.028 }) +
    (hit > 5 ? glint(half - 6, y - high - 2, 14) + glint(-half * 0.6, y + high + 2, 10) : '')
  );
}
