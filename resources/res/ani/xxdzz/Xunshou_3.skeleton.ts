import { line } from '#art/draw';
import { egg } from '#art/heroes/egg';

/** The egg of the white tiger. */
export default egg({
  ink: '#1e2450',
  colour: '#f8fbff',
  iris: '#2f9af0',
  marks: line(
    'M-120 -116Q-80 -112 -64 -96M-118 -84Q-80 -84 -58 -66M-104 -50Q-70 -54 -44 -36M120 -116Q80 -112 64 -96M118 -84Q80 -84 58 -66M104 -50Q70 -54 44 -36M0 -302L0 -250M-34 -296Q-26 -272 -22 -254M34 -296Q26 -272 22 -254',
    '#4a5488',
    11,
  ),
});
