import { line, oval, place, shape } from './draw';
import { ink, post, star, thing } from './items';

// Bombs for icons. They point upwards, are about 90 high, and are centred on (0,0).

const starred = shape(star(10), ink) + shape(star(8), '#fff6c0');

/** A bomb with fins and a mark on its belly. */
export const bomb = (metal: string, paint: string, mark = starred) =>
  thing('-14,12 -14,12 -30,28 -31,44 -31,44 -12,38', paint) +
  thing('14,12 14,12 30,28 31,44 31,44 12,38', paint) +
  post('0,-47 0,-47 13,-31 19,-8 18,32 18,32 11,41 11,41 -11,41 -11,41 -18,32 -18,32 -19,-8 -13,-31', metal) +
  post('-20,-6 -20,-6 0,-1 20,-6 20,-6 20,20 20,20 0,25 -20,20 -20,20', paint, 3) +
  place(0, 9.5, mark) +
  line('M-8 -27Q-12 -20 -13 -13', '#ffffffd0', 4);

const blade = 'M-5.6 -8.8L-12.6 -21Q0 -27.6 12.6 -21L5.6 -8.8Q0 -11.8 -5.6 -8.8Z';
/** The sign that warns of radiation, on nuclear bombs. */
export const radiation =
  [0, 120, 240].map((angle) => place(0, 0, shape(blade, '#2a1408'), { angle })).join('') + oval(0, 0, 5.8, 5.8, '#2a1408');
