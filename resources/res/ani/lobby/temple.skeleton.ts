import { place } from '#art/draw';
import { entrance } from '#art/lobby/entrance';
import { tones } from '#art/sea/ground';
import { column, stairs } from '#art/sea/ruins';
import monkey from '../../temple/fishani/wukong.skeleton';
import sage from '../heroes/turtle.skeleton';

/** Columns on both sides of the stairs. */
function court(colour: string, water: string): string {
  const stone = tones(colour, water, 0.25);
  return (
    place(0, 44, stairs(400, 4, 22, stone), { scale: 0.46 }) +
    [-68, -40, 40, 68].map((x, i) => place(x, 42, column(i % 3 ? 250 : 320, stone), { scale: 0.46 })).join('')
  );
}

/** The gates of the temple: 01 for its golden mode, 02 for the jade mode. */
export default entrance({
  animation01: {
    water: ['#fff0a0', '#f0a83a', '#a8501c'],
    view: court('#ffe0a0', '#c8701c'),
    colour: '#f09a1e',
    hero: monkey,
    plays: 'idle',
    size: 0.32,
    feet: [4, 22],
  },
  animation02: {
    water: ['#d8ffc0', '#4fbe90', '#15706e'],
    view: court('#d0f0d0', '#1c8a70'),
    colour: '#2fae5a',
    hero: sage,
    plays: 'idle',
    size: 0.42,
  },
});
