/*
 * Makes a round medal for each language offered here, keyed by its language code. One base colour
 * per medal is blended into the light and dark tones of its face and the outline of its letters.
 */
import { ball, blend, clipped, down, oval, palette, picture, shape } from '#art/draw';
import { text } from '#art/text';

/**
 * Used for the dark rims, while the letters take a darker tone of the medal's own colour.
 */
const ink = '#3a1a05';

/** A medal with the first letter of a language's name. */
const medal = (letters: string, colour: string) =>
  picture(
    72,
    72,
    oval(0, 1, 34, 34, ink) +
      oval(0, 0, 31, 31, down(...palette.gold)) +
      oval(0, 0, 25, 25, ink) +
      oval(0, 0, 23, 23, ball(blend(colour, '#ffffff', 0.55), `${colour} 55%`, blend(colour, '#000000', 0.4))) +
      clipped('M-18 -8Q0 -22 18 -8Q14 -22 0 -23Q-14 -22 -18 -8Z', shape('M-30 -30H30V0H-30Z', '#ffffff70')) +
      text(letters, { size: 25, y: 1, room: 40 }, { fill: '#fff', ink: blend(colour, '#000000', 0.6) }),
  );

export default { en: medal('En', '#2f7fe0'), id: medal('Id', '#e0503a'), zh_CN: medal('简', '#e08a1c'), zh_TW: medal('繁', '#2f9a4a') };
