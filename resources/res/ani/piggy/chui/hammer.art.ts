import { rays } from '#art/cannons/parts';
import { faded, picture, place, shape } from '#art/draw';
import { hammer } from '#art/heroes/piggy';

/** How far the hammer leans back in each frame, in degrees. */
const swing = [18, 34, 40, 10, -44, -74, -66];
const at = (lean: number) => place(70, 56, hammer, { angle: lean, scale: 0.95 });

/** The blow that opens the piggy bank. The hammer comes down to the left. */
export default Object.fromEntries(
  swing.map((lean, i) => [
    `cz_${i + 1}`,
    picture(
      380,
      380,
      (i === 3 || i === 4
        ? [0.45, 0.25].map((part, k) => faded(0.34 - k * 0.16, at(lean + ((swing[i - 1] ?? lean) - lean) * (1 - part)))).join('')
        : '') +
        at(lean) +
        (i > 4
          ? place(-60, 80, shape(rays(0, 9, 22, i === 5 ? 74 : 52), '#fff2a8') + shape(rays(0, 9, 12, i === 5 ? 44 : 30), '#ffffff'))
          : ''),
    ),
  ]),
);
