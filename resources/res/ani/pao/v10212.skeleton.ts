/*
 * Describes the lighthouse cannon: the tower is the barrel, the rock with its door is the housing,
 * and the waves are the side art. The tower is stacked from its white column upward, and the cap
 * and the lamp glow are added last so that they lie over the lantern room. The wave shapes are
 * written for positive x, with the foam crest and the thin highlights following the blue water
 * they sit on.
 */
import { cannon } from '#art/cannons/cannon';
import { knob } from '#art/cannons/inked';
import { band, bulge, column, ink, piece, rays, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { slide } from '#art/cannons/ways';
import { across, down, line, oval, polygon, smooth } from '#art/draw';

/**
 * Colours both stripes of the tower and, through round(), the cap above the lantern.
 */
const red = '#f0404a';
/**
 * A finished shape, not a paint, so it is added as a term of its own. It runs from y -120 to y -92
 * and widens downward from 32 to 40 units. The window bars and the grey band have to come after
 * it, or the glass would cover them.
 */
const glass = piece(polygon('-16,-120 16,-120 20,-92 -20,-92'), across('#ff9a1f', '#fff6a0 30%', '#ffffff 45%', '#ffc83c'));

/** A lighthouse on its rock, with waves around it. */
export default cannon({
  light: shots[10212].light,
  muzzle: 124,
  lift: 10,
  way: slide,
  flash: rays(0, 8, 11, 62, 30),
  side:
    piece(
      smooth('8,50 10,18 26,-6 50,-20 76,-18 92,0 90,18 78,22 72,12 78,4 68,-2 56,8 58,28 74,38 100,34 96,50 60,56'),
      down('#8ae4ff', '#2f92e8 55%', '#1a58b8'),
    ) +
    piece(
      smooth('30,-8 32,-20 44,-20 50,-30 64,-28 72,-30 82,-24 84,-16 94,-12 94,-2 86,-4 78,-12 60,-14 44,-8'),
      down('#ffffff', '#d8f4ff'),
      2.6,
    ) +
    line('M22 36Q28 8 48 -4M38 44Q38 24 46 12', '#ffffffb0', 3.6),
  barrel:
    column('20,-88 20,-88 25,-40 31,6 31,6 0,14', '#ffffff') +
    band(-66, 23, 12, red) +
    band(-34, 27, 13, red) +
    glass +
    line('M-6 -117L-7 -94M6 -117L7 -94', ink, 2.4) +
    band(-93, 29, 8, '#52607e') +
    knob(0, -122, 22.8, 7.8, round(red)) +
    oval(0, -121, 14, 4, '#fff6a0'),
  housing:
    piece(smooth('0,-28 22,-28 38,-12 48,12 36,36 12,48 -12,46 -36,38 -48,14 -40,-8 -22,-24'), bulge('#8a90ac')) +
    line('M-38 4L-26 0L-22 -12M36 20L26 14L28 0M-30 30L-22 24', '#3a3a5aa0', 3.4) +
    piece('M-13 34L-13 4Q0 -14 13 4L13 34Z', round('#a8562a')) +
    piece('M-6 16L-6 5Q0 -2 6 5L6 16Z', '#ffe26a', 2),
});
