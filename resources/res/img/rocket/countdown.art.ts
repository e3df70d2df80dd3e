/*
 * Layers a glow, a framed panel, a flame and the icon of a bullet item into one background. The
 * icon comes from the item pictures, so a change there also shows here.
 */
import { blend, down, glow, inset, oval, picture, place, shape, smooth } from '#art/draw';
import { board, ink, metal } from '#art/hud';
import bullets from '../item/bullets.art';

/**
 * It is called twice at the same spot: first at 1.2 in plain ink, then at 1 in fiery colours, so
 * the larger copy forms the outline.
 */
const blaze = (size: number, ...paint: string[]) =>
  place(-148, 32, shape(smooth('-15,-18 15,-18 20,4 10,14 12,30 2,24 -2,46 -8,26 -16,30 -12,12 -20,2'), down(...paint)), {
    scale: size,
    angle: 36,
  });

/** The background of the seconds until the rocket starts. */
export default {
  rocket_font_2: picture(
    400,
    190,
    oval(0, 4, 198, 92, glow('#ffd86ab0', '#ff7a1a60 55%', '#f0301c00')) +
      place(
        14,
        8,
        shape(board(324, 128, 34), ink) +
          shape(board(317, 121, 31), metal) +
          shape(board(303, 107, 25), '#4a070c') +
          shape(board(298, 102, 23), down(blend('#ff6a3a', '#ffffff', 0.15), '#d8301e 50%', '#8a0f16')) +
          shape('M-140 -46H140V-26Q0 -6 -140 -26Z', '#ffffff2c'),
      ) +
      blaze(1.2, ink, ink) +
      blaze(1, '#ffe45a', '#ff8a1a 45%', '#f0301c') +
      place(-116, -14, inset(bullets.item_10018 ?? '', 'r'), { scale: 1.36 }),
  ),
};
