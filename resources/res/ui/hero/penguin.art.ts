/*
 * Draws a penguin that holds up a cup, built from back to front as one string. The left wing comes
 * before the body and the right wing after everything else, so one is behind him and the other in
 * front. The cup is added after the penguin, and then the whole group is mirrored. This puts the
 * cup on the left, which is why the picture has 164 of its 260 units on that side of the origin.
 */
import { ball, clipped, down, line, lines, onBothSides, oval, picture, place, shape, smooth } from '#art/draw';
import { cheeks, look, skin } from '#art/heads';
import { gold, ink, star, thing } from '#art/items';

/**
 * Describes the right handle only, and onBothSides adds the left one. Both ends lie at the edge of
 * the bowl, which is drawn afterwards and covers the joins.
 */
const handle = 'M22 -84Q48 -88 44 -64Q40 -46 18 -44';
/** A cup with a star. The bottom of its foot is at (0,0). */
const cup =
  onBothSides(lines(handle, [ink, 13], ['#ffc83a', 6.4])) +
  thing('-10,-40 -10,-40 10,-40 10,-40 8,-18 8,-18 -8,-18 -8,-18', gold, 3.4) +
  thing('-30,-96 -30,-96 30,-96 30,-96 28,-62 14,-42 0,-38 -14,-42 -28,-62', '#ffcf4a', 3.8) +
  oval(0, -96, 30, 6.4, ink) +
  oval(0, -96, 27, 4.4, '#c9760e') +
  place(0, -70, shape(star(15), '#a8560c') + shape(star(12), '#fff6c0')) +
  thing('-26,-18 -26,-18 26,-18 26,-18 30,0 30,0 -30,0 -30,0', '#c8502f', 3.6) +
  line('M-14 -9L14 -9', '#ffd25a', 5);

/**
 * The body and both wings share this colour, so they look like one piece.
 */
const blue = '#2f3f78';
/**
 * Used twice: as the hat itself and as the mask that trims the white stripe. The stripe runs from
 * x -60 to 60, wider than the hat at that height, so it needs the mask. The white brim is drawn
 * later and covers the lower edge.
 */
const hat = '0,-262 34,-252 54,-222 58,-194 0,-206 -58,-194 -54,-222 -34,-252';
/**
 * The white area of face and belly in one outline, the same on both sides of x 0. It narrows to 44
 * at y -112, just above the scarf, and the eyes and beak are drawn on its upper part.
 */
const belly =
  '0,-158 26,-180 50,-166 54,-136 44,-112 56,-76 48,-34 26,-14 0,-10 -26,-14 -48,-34 -56,-76 -44,-112 -54,-136 -50,-166 -26,-180';

/** A penguin in a woollen hat who has won the cup. His feet are at (0,0). */
const penguin =
  place(-58, -112, skin('0,-14 16,-8 12,34 -4,66 -14,40 -14,0', blue, 4), { angle: 18 }) +
  onBothSides(skin('6,-10 34,-14 52,-2 46,8 16,8 6,2', '#ff9a2e', 3.6)) +
  skin('0,-214 44,-200 66,-160 74,-100 66,-40 40,-10 0,-4 -40,-10 -66,-40 -74,-100 -66,-160 -44,-200', blue, 4.4) +
  shape(smooth(belly), down('#ffffff', '#f2f8ff 60%', '#bcd4f0')) +
  place(0, -148, look(22, 0, 14, '#3a5aa0')) +
  place(0, -124, skin('0,-8 18,-2 12,10 0,16 -12,10 -18,-2', '#ffa02e', 3.4) + line('M-13 2Q0 8 13 2', '#8a3a08', 2.4)) +
  place(0, -122, cheeks(38, 0, '#ff8a9ab0')) +
  skin('-62,-106 -30,-94 0,-90 30,-94 62,-106 66,-88 34,-74 0,-70 -34,-74 -66,-88', '#f0402e', 4) +
  skin('24,-82 44,-86 54,-44 50,-34 32,-34', '#f0402e', 3.6) +
  line('M34 -44L33 -36M42 -45L42 -36', '#8a1410', 2.6) +
  line('M-44 -94Q0 -78 44 -94', '#ffb0a0', 3) +
  skin(hat, '#e8382a', 4.2) +
  clipped(smooth(hat), line('M-60 -222Q0 -238 60 -222', '#ffffff', 9)) +
  skin('-62,-204 0,-220 62,-204 66,-186 0,-200 -66,-186', '#ffffff', 4) +
  oval(0, -268, 19, 18, ink) +
  oval(0, -268, 15, 14, ball('#ffffff', '#f0f8ff 50%', '#b0d0ee')) +
  place(70, -96, skin('-14,-6 8,-16 34,-34 46,-38 44,-22 20,6 -4,20 -14,16', blue, 4));

/** The penguin is shown beside rankings and cups. */
export default {
  penguin: picture(260, 310, place(0, 0, penguin + place(112, -112, cup, { scale: 0.78, angle: 8 }), { flip: true }), [164, 296]),
};
