import { glow, line, oval, shape } from '../draw';
import { cut } from './cut';

/** A flash of light, centred on (0,0). It is shown with `glow`, which adds it to the colours below. */
export const flash = (size: number, colour = '#fff2b0') =>
  cut(oval(0, 0, size, size, glow('#ffffff', `${colour}e0 30%`, `${colour}50 62%`, `${colour}00`)), [0, 0]);

/** A ring of light that spreads from a blow. The animation enlarges it while it fades. */
export const ring = (size: number, colour = '#fff2b0') =>
  cut(oval(0, 0, size, size, glow(`${colour}00 62%`, `${colour}70 78%`, '#ffffff 88%', `${colour}80 93%`, `${colour}00`)), [0, 0]);

/** The marks of claws that tear the water, from above right to below left. */
export const slash = (size: number, colour = '#ffffff') => {
  const mark = (x: number, y: number, long: number) => {
    const d = `M${x + long * 0.5} ${y - long}Q${x + long * 0.36} ${y + long * 0.2} ${x - long * 0.6} ${y + long}Q${x + long * 0.1} ${y + long * 0.1} ${x + long * 0.5} ${y - long}Z`;
    return line(d, '#1a184690', size * 0.05) + shape(d, colour);
  };
  return cut(mark(-size * 0.42, -size * 0.1, size * 0.8) + mark(0, 0, size) + mark(size * 0.42, size * 0.12, size * 0.8), [0, 0]);
};
