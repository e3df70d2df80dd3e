import { ball, down, glow, line, onBothSides, oval, picture, place, shape, slant, smooth } from '#art/draw';
import { gem, pieces } from '#art/skeletons/legend/look';
import { staff } from '#art/skeletons/legend/monkey';
import { rake } from '#art/skeletons/legend/pig';

// The board that counts a hero's blows. His weapons are behind it, and a row of lamps at its bottom has one for each blow. The score is
// shown in the middle.

const ink = '#4a1204';
const lamps = Array.from({ length: 10 }, (_, i) => (i - 4.5) * 34);
const outline = '-196,-44 -196,-44 0,-52 196,-44 196,-44 216,-4 216,-4 200,44 200,44 0,52 -200,44 -200,44 -216,-4 -216,-4';
const field = smooth('-178,-30 -178,-30 0,-37 178,-30 178,-30 184,-4 184,-4 176,16 176,16 0,20 -176,16 -176,16 -184,-4 -184,-4');
const board =
  pieces(ink, { width: 4.4 })(outline, slant('#fff3b8', '#ffc53a 42%', '#c8741a'), line(smooth(outline), '#fff3b8', 5)) +
  line(field, ink, 6) +
  shape(field, down('#5a0a1c', '#a8182a 40%', '#d02a34')) +
  line('M-166 -25Q0 -32 166 -25', '#ffffff30', 4) +
  onBothSides(gem(198, -4, 9, ink)) +
  lamps.map((x) => oval(x, 33, 10, 10, ink) + oval(x, 33, 7, 7, ball('#8a5a3a', '#4a2210'))).join('');

const crossed = (weapon: string, scale: number) => onBothSides(place(96, -30, weapon, { angle: -34, scale }));

export default {
  boss_img_4200: picture(560, 340, crossed(rake, 0.56) + board),
  boss_img_4300: picture(560, 340, crossed(staff, 0.72) + board),
  boss_lamp: picture(
    48,
    48,
    oval(0, 0, 23, 23, glow('#ffe07a', '#ffb02ea0 45%', '#ff8a1e00')) + oval(0, 0, 8, 8, ball('#ffffff', '#fff2a0 45%', '#ffb52e')),
  ),
};
