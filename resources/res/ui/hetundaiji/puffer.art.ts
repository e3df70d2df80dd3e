import { picture, place } from '#art/draw';
import { puffer } from '#art/effects/puffer';

/** The puffer breathes in and out above its score. */
export default Object.fromEntries(
  Array.from({ length: 10 }, (_, i) => {
    const turn = (i / 10) * 2 * Math.PI;
    return [
      `hetun_Daiji_Ani_${i}`,
      picture(210, 180, place(0, Math.sin(turn) * 4, puffer({ full: 1.14 + 0.07 * Math.sin(turn - 0.8), fins: Math.sin(2 * turn) }))),
    ];
  }),
);
