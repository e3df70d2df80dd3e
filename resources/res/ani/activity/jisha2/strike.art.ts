/*
 * Draws five frames in which one harpoon flies in, strikes with a flash and a blast, and then
 * turns and fades while the scales sink. The count of nine scales stays the same in the last three
 * frames, and only their distance, depth and visibility change.
 */
import { picture, place } from '#art/draw';
import { bang, flying, scales, smoulder, wave } from '#art/effects/dragonStrike';
import { flash, twinkle } from '#art/effects/light';
import { scattered } from '#art/scattered';

const scene = (drawing: string) => picture(400, 360, drawing);

/** One harpoon hits the dragon. */
export default {
  jisha2_1: scene(flying(222, 6, { scale: 1.9, trail: 44 })),
  jisha2_2: scene(flying(222, -44, { scale: 1.9 }) + place(0, 0, flash, { scale: 1.5 })),
  jisha2_3: scene(bang(150, 4) + wave(128, 9) + scattered(scales, 9, { far: 134 })),
  jisha2_4: scene(
    smoulder(130, 0.9) + bang(84, 9) + wave(164, 5) + scattered(scales, 9, { far: 158, sunk: 8 }) + flying(204, 10, { scale: 1.7 }),
  ),
  jisha2_5: scene(
    smoulder(140, 0.5) +
      scattered(scales, 9, { far: 162, sunk: 26, seen: 0.55 }) +
      flying(176, 22, { scale: 1.5, seen: 0.5 }) +
      place(-50, -40, twinkle(22)) +
      place(44, -64, twinkle(28)),
  ),
};
