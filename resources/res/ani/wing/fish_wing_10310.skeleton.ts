/*
 * Draws a single striped wing with an engine under it. The engine is painted first, so the wing
 * covers its upper edge; it is moved by 14 and 8 as a whole, which takes the tip of its jet from
 * 18,31 to 32,39.
 */
import { piece, round } from '#art/cannons/parts';
import { wing } from '#art/cannons/wing';
import { bentDrawing, clipped, dots, down, line, shape, smooth } from '#art/draw';

/**
 * Used both as the wing's surface and as the mask for the stripes. Those run from -40 to 40, past
 * both edges, and are cut to whatever shape stands here.
 */
const panel = smooth('0,-30 40,-34 130,-24 166,-8 166,-8 170,8 130,16 40,34 0,30');

/** A jet's wing with an engine below. */
export default wing(
  [
    {
      drawing:
        bentDrawing(
          piece(smooth('66,20 72,12 122,12 130,20 130,42 122,50 72,50'), down('#ffffff', '#ff6a6a 40%', '#c8203a')) +
            piece(smooth('64,18 74,14 74,48 64,44'), '#3a4a78', 2.4) +
            piece(smooth('64,22 44,18 18,31 44,44 64,40'), down('#6af0ff', '#ffffff 50%', '#4a8aff'), 2.4),
          ([x, y]) => [x + 14, y + 8],
        ) +
        piece(panel, down('#ffffff', '#dfe8f4 55%', '#8fa2c8')) +
        clipped(panel, shape('M112 -40L136 -40L122 40L98 40Z', '#f0404a') + shape('M142 -40L152 -40L138 40L128 40Z', '#3a6af0')) +
        line('M24 18L94 12M14 -14L92 -14', '#7a8cb0', 2.6),
      at: [20, -2],
      angle: 24,
      scale: 1,
    },
  ],
  piece(smooth('8,-30 30,-28 42,-6 38,20 22,32 8,28'), round('#f0404a')) + dots('20,-12 24,0 20,12', '#ffffff', 5),
);
