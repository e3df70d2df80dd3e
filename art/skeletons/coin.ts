import { oval, shape, slant } from '../draw';
import { ink, star } from '../items';
import { cut } from './cut';

/** A coin, as beaten bosses throw it. */
export const coin = cut(
  oval(0, 0, 32, 32, ink) +
    oval(0, 0, 27, 27, slant('#fffbd0', '#ffd23e 45%', '#e08a14')) +
    oval(0, 0, 19, 19, '#d8881a') +
    shape(star(15), '#fff0a0') +
    oval(-12, -15, 7, 4, '#ffffffd0'),
  [0, 0],
);
