/*
 * Joins two separately drawn parts, one turned down and one turned up, at a small body with a dark
 * and pink dot.
 */
import { bulge, gold, ink, piece } from '#art/cannons/parts';
import { wing } from '#art/cannons/wing';
import { across, dots, line, outlined, smooth } from '#art/draw';

/**
 * Drawn outwards from the root at 0,0, since the wing places and turns it from there. The pale
 * patch, veins and spots come after the fill, or it would hide them.
 */
const upper =
  piece(smooth('0,0 40,-34 96,-58 150,-52 168,-26 150,4 120,22 80,30 36,22'), across('#ffffff', '#8ff0ff 25%', '#4a9aff 60%', '#8a4af0')) +
  outlined(smooth('40,-16 86,-38 124,-36 128,-14 104,4 64,10'), across('#ffffffc0', '#ffb0f0'), '#ffffff90', 2.6) +
  line('M6 0Q70 -20 142 -44M6 2Q80 0 146 -12M6 6Q60 18 112 16', '#2a3ab080', 2.6) +
  dots('140,-40 152,-26 144,-10 130,6', '#fff6a0', 9);
/**
 * Shares the root at 0,0 with the upper part, so both can be fixed at nearly the same spot.
 */
const lower =
  piece(
    smooth('0,0 34,-14 78,-14 104,2 104,26 84,40 92,64 76,58 56,38 22,24'),
    across('#ffffff', '#ffa0e8 30%', '#c05af0 75%', '#6a3ad0'),
  ) +
  line('M6 2Q50 4 92 8M6 6Q40 18 78 34', '#5a1a9080', 2.6) +
  dots('88,6 88,22 72,32', '#fff6a0', 8);

/** A butterfly's wing. */
export default wing(
  [
    { drawing: lower, at: [22, 10], angle: -26, scale: 1.1 },
    { drawing: upper, at: [22, -4], angle: 24, scale: 1.04 },
  ],
  piece(smooth('10,-16 24,-20 34,-6 34,10 22,24 10,18'), bulge(gold)) + dots('23,2 23,2', ink, 10) + dots('23,2 23,2', '#ff6ad0', 6),
);
