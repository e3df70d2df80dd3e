import { line, oval, picture, place, shape } from '#art/draw';
import { glint, ink, star, thing } from '#art/items';

const bubble = (colour: string) =>
  thing('-50,-6 -42,-30 0,-42 42,-30 50,-6 40,20 8,30 -6,30 -34,46 -30,24 -46,10', colour, 4.5) +
  oval(-18, -8, 6, 7, ink) +
  oval(18, -8, 6, 7, ink);

/** Two speech bubbles, for payments in a chat app. */
const chat = place(-16, -12, bubble('#3ec84a')) + place(30, 28, bubble('#f4fff0'), { scale: 0.7 }) + glint(-44, -44, 9);

/** A purse with a card inside. */
const purse =
  thing('-44,-46 34,-54 38,-10 -40,-4', '#ffbb2c', 4.5) +
  line('M-34 -34L26 -40', '#c8780c', 6) +
  thing('-58,-22 54,-22 60,-8 58,44 50,54 -52,54 -60,44 -62,-8', '#2a86ee', 4.5) +
  line('M-50 -10L48 -10', '#8cc8ff', 4) +
  thing('16,4 62,4 66,18 62,32 16,32 6,18', '#1b5cc0', 4.5) +
  oval(26, 18, 8, 8, ink) +
  oval(26, 18, 5, 5, '#ffd23e') +
  place(-24, 24, shape(star(15), '#ffd23e')) +
  glint(44, -48, 9);

export default { chat: picture(150, 140, chat), purse: picture(150, 140, purse) };
