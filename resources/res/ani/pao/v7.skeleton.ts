import { cannon } from '#art/cannons/cannon';
import { band, column, gem, housing, ink, pair, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { down, glow, line, oval, polygon } from '#art/draw';

/** A coil that throws lightning. */
export default cannon({
  light: shots[7].light,
  muzzle: 112,
  side: piece(polygon('10,-2 44,-44 40,-20 70,-34 52,-4 76,0 30,34 38,12 12,22'), down('#fffbc0', '#ffd62a 45%', '#ff9a1a')),
  barrel:
    column('12,-96 12,-96 14,-40 18,4 18,4 0,14', '#ffbb2c') +
    [-80, -62, -43, -23].map((y, i) => band(y, 21 + i * 3, 10, '#9a5af0')).join('') +
    oval(0, -110, 21, 21, ink) +
    oval(0, -110, 18, 18, glow('#ffffff', '#f0d8ff 35%', '#b46aff 75%', '#6a2ad0')) +
    line('M-10 -114L-3 -108L-6 -102L4 -106M8 -120L4 -113L11 -110', '#ffffff', 2.4) +
    pair(piece('M8 -84Q30 -88 28 -112Q27 -124 18 -130Q24 -116 19 -104Q14 -94 5 -94Z', round('#ffbb2c'))),
  housing: housing(40, '#a86af8', '#4a1fa8'),
  core: gem(15, '#ffe23c'),
});
