import { gold, piece } from '#art/cannons/parts';
import { boss, spread } from '#art/cannons/spread';
import { across, dots, line } from '#art/draw';

/** A folding fan of painted silk. */
export default spread(
  9,
  piece('M0 -3L56 -14L146 -24Q152 0 146 24L56 14L0 3Z', across('#8a3a1a 36%', '#fff4dc 37%', '#ffe0e8 70%', '#f05a8a 93%', gold)) +
    line('M4 0L146 0', '#8a3a1a', 3) +
    dots('84,-8 84,-8', '#f03a6a', 9) +
    dots('112,7 112,7', '#f03a6a', 7),
  boss('#f03a6a', '#a8562a'),
  { from: 78, to: -46, last: 0.82 },
);
