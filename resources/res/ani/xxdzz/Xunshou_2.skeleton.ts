import { shape, smooth } from '#art/draw';
import { egg } from '#art/heroes/egg';

/** The egg of the fire phoenix. */
export default egg({
  ink: '#5a1410',
  colour: '#ff9a4a',
  iris: '#e0582a',
  marks:
    shape(smooth('-130,0 -112,-90 -92,-60 -70,-122 -46,-60 -22,-104 0,-50 26,-112 48,-62 74,-124 92,-60 114,-88 130,0'), '#ff4a2e') +
    shape(smooth('-130,10 -100,-46 -76,-20 -58,-64 -30,-20 -10,-54 16,-16 36,-62 60,-22 84,-60 104,-18 130,10'), '#ffd84a'),
});
