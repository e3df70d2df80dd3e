import { ball, dots, glow, hoop, inset, lines, oval, palette, picture, place, slant } from '#art/draw';
import clownfish from '../../../Game/fishuv/fishgroup1/clownfish.art';

const ink = palette.brownInk;
const gold = slant(...palette.gold);

/** The trail behind a fish that swims clockwise, starting at the top. */
const trail = Array.from({ length: 10 }, (_, i) => {
  const r = 10 - i * 0.8;
  const bubble = oval(0, -66, r, r, glow('#ffffff28 50%', '#d8faff')) + dots([[-r * 0.35, -66 - r * 0.4]], '#ffffff', r * 0.55);
  return place(0, 0, bubble, { angle: -40 - i * 27 });
}).join('');

/** The steering wheel of a ship. */
const spoke = lines('M0 0L0 -42', [ink, 11], ['#c9783a', 6.5]) + oval(0, -43, 6.6, 7.6, ink) + oval(0, -43, 4.4, 5.4, gold);
const helm =
  [0, 45, 90, 135, 180, 225, 270, 315].map((angle) => place(0, 0, spoke, { angle })).join('') +
  hoop(26, ink, 13) +
  hoop(26, '#d98a3e', 8.5) +
  hoop(27.6, '#ffd9a0', 2) +
  oval(0, 0, 12, 12, ink) +
  oval(0, 0, 9.4, 9.4, ball('#fffbd0', '#ffd23e 45%', '#c0700a'));

/** Shown while the game waits for an answer or for a window. */
export default {
  trail: picture(190, 190, trail),
  swimmer: picture(190, 190, place(0, -66, inset(clownfish.clownfish_0 ?? '', 'f'), { scale: 0.5 })),
  helm: picture(110, 110, helm),
};
