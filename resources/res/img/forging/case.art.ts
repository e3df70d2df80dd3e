import { picture, place } from '#art/draw';
import { digitCase } from '#art/effects/digitCase';
import { crown, feathers } from '#art/effects/emblems/things';

/** The temple's case for four digits. They are a little lower and farther right than the middle. The room shows the case twice as large. */
const temple = (step: number, first: number, colour: string, emblem: string) =>
  picture(
    280,
    180,
    place(first + 1.5 * step, -38, emblem, { scale: 0.6 }) +
      place(0, 17, digitCase({ windows: [0, 1, 2, 3].map((i) => first + i * step), half: step * 0.44, high: 25, colour })),
  );
export default { forging_jsbl_bg: temple(40, -55, '#1f5ad0', crown), forging_jsbl_bg_1: temple(50, -65, '#12805a', feathers) };
