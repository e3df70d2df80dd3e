import { blend, down, picture } from '#art/draw';
import { ink } from '#art/items';
import { rect, white } from '#art/windows/materials';

const bar = (colour: string) =>
  picture(
    64,
    38,
    rect(0, 0, 64, 38, 19, ink) +
      rect(3, 3, 58, 32, 16, down(blend(colour, white, 0.45), `${colour} 45%`, blend(colour, ink, 0.35))) +
      rect(12, 7, 40, 9, 4.5, white, 'opacity=".4"'),
    [0, 0],
  );

/** The parts of the bar that compares the strength of the two camps. */
export default { red: bar('#f0402e'), blue: bar('#2f86f0') };
