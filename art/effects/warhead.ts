import { deep } from '../cannons/parts';
import { line, onBothSides, oval, place, shape } from '../draw';
import { ink, post, star, thing } from '../items';

const body = '0,-76 16,-62 27,-36 30,-6 27,40 27,40 18,56 18,56 -18,56 -18,56 -27,40 -27,40 -30,-6 -27,-36 -16,-62';
const nose = '0,-76 16,-62 27,-36 28.4,-26 28.4,-26 0,-18 -28.4,-26 -28.4,-26 -27,-36 -16,-62';

/** A bomb head that flies upwards, about 150 long. While it hunts, it shows its face. */
export const warhead = (metal: string, paint: string, hunting = false) =>
  onBothSides(thing('20,14 20,14 48,44 52,70 52,70 34,62 20,54', paint, 4)) +
  post(body, metal, 4.4) +
  post(nose, paint, 3.6) +
  post('-29,30 -29,30 0,38 29,30 29,30 26,45 26,45 0,53 -26,45 -26,45', deep(paint), 3) +
  (hunting
    ? onBothSides(
        oval(13, -6, 10, 11.5, ink) +
          oval(13, -6, 7.6, 9, '#ffffff') +
          oval(11, -5, 4, 5, '#1d1020') +
          oval(9.6, -7, 1.5, 1.8, '#ffffff') +
          line('M3 -11L24 -20', ink, 6),
      ) +
      shape('M-23 9Q0 18 23 9L19 27Q0 35 -19 27Z', ink) +
      shape('M-20 12L-14 22L-8 14.4L0 24L8 14.4L14 22L20 12Q0 20 -20 12Z', '#ffffff')
    : place(0, 6, shape(star(19), ink) + shape(star(15), '#fff2a0'))) +
  line('M-10 -62Q-18 -48 -20 -32', '#ffffffd0', 5);

/** The metal and the paint of the bronze, silver and gold head. */
export const heads = { bronze: ['#c8783a', '#8a3a1e'], silver: ['#c8d8ec', '#3a6ad0'], gold: ['#ffc62e', '#e8301e'] } as const;
