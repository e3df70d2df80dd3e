/*
 * Draws one golden cup from back to front: handles, foot, bowl, rim and star, with glints on top.
 * The order hides the joints, as the bowl covers the ends of the handles and the top of the foot.
 */
import { bulge, deep } from '#art/cannons/parts';
import { ball, clipped, down, line, lines, onBothSides, oval, picture, place, shape, smooth, solid } from '#art/draw';
import { glint, ink, star } from '#art/items';

const gold = '#ffb92a';
/**
 * The right handle, mirrored for the left. Its ends lie inside the bowl, so no gap shows. Gold of
 * 11 over ink of 21 leaves an outline of 5.
 */
const handle = 'M44 -62C94 -76 96 -8 34 -2';
const bowl = smooth('-56,-74 -56,-74 56,-74 56,-74 50,-26 26,6 0,16 -26,6 -50,-26');
const foot = smooth('-9,12 -9,12 9,12 9,12 12,40 44,58 44,58 44,74 44,74 -44,74 -44,74 -44,58 -44,58 -12,40');

const cup =
  onBothSides(lines(handle, [ink, 21], [gold, 11]) + line('M50 -62C84 -68 84 -24 52 -12', '#fff0a0', 3.6)) +
  solid(foot, bulge(gold), ink, 5, { marks: shape('M-60 60H60V90H-60Z', `${deep(gold)}80`) }) +
  solid(bowl, bulge(gold), ink, 5, { marks: shape('M-60 -80H-22L-34 20H-70Z', '#ffffff50') }) +
  oval(0, -74, 62, 13, ink) +
  oval(0, -74, 57, 8.6, down('#fff2b0', gold)) +
  oval(0, -73, 48, 5.4, deep(gold)) +
  place(0, -30, shape(star(31), ink) + shape(star(26), ball('#ffffff', '#bfe8ff 45%', '#3f9af0')) + shape(star(11), '#ffffffb0')) +
  clipped(bowl, line('M-30 4Q0 18 30 4', '#fff6c0', 3)) +
  oval(0, 12, 17, 7, ink) +
  oval(0, 11, 13, 4.4, '#ffe27a');

/** A cup for players who have got a place in a contest. */
export default { cup: picture(210, 180, place(0, 2, cup) + glint(38, -56, 15) + glint(-50, 34, 10)) };
