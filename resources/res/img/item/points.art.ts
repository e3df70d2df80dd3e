import { ball, lines, oval, place, shape } from '#art/draw';
import { coin, glint, icon, ink, star, thing } from '#art/items';
import { ingot } from '#art/treasure';

const octopus =
  thing('0,-22 13,-17 16,-5 12,5 20,14 15,19 7,13 4,20 -4,20 -7,13 -15,19 -20,14 -12,5 -16,-5 -13,-17', '#ff6a5c', 2.6) +
  [-6, 6].map((x) => oval(x, -5, 4.6, 5.4, '#fff') + oval(x + 0.8, -4.4, 2.6, 3.2, ink)).join('');

const pearl =
  thing('0,22 -14,12 -22,-4 -22,-4 -8,2 0,4 8,2 22,-4 22,-4 14,12', '#ff8ac8', 2.6) +
  oval(0, -5, 13.5, 13.5, ink) +
  oval(0, -5, 11.2, 11.2, ball('#ffffff', '#fff0fa 40%', '#e0a8e0')) +
  oval(-4, -9.5, 3.4, 2.6, '#fff');

const crown =
  thing('-20,16 -20,16 -23,-12 -23,-12 -10,0 0,-20 0,-20 10,0 23,-12 23,-12 20,16 20,16', '#ffcf3c', 2.6) + oval(0, 7, 4.4, 4.4, '#f0303c');

export const egg = (colour: string, size = 1) =>
  place(
    0,
    0,
    thing('0,-24 12,-14 18,3 13,18 0,23 -13,18 -18,3 -12,-14', colour, 2.8) +
      shape('M-17 6L-9 -1L-3 7L4 -1L10 7L17 1L17 8Q10 14 4 7L-3 14L-9 7L-16 12Z', '#ffffff90'),
    { scale: size },
  );

const bolt = thing('5,-24 5,-24 -14,4 -14,4 -2,4 -2,4 -6,24 -6,24 15,-6 15,-6 3,-6 3,-6', '#ffe04a', 2.8);

const whirl = lines('M-14 6A15 15 0 1 1 6 15', [ink, 10], ['#eafcff', 5]) + shape('M-23 2L-14 16L-5 3Z', '#eafcff');

/**
 * The god of wealth's experience, which falls from fish. There is a coin for 1, 10 and so on up to 100,000, and each looks richer than the
 * one before.
 */
const wealth = ['#e0402e', '#e8782a', '#2fa85a', '#2f86e8', '#9a4af0', '#ffae1e'].map((colour, i) => {
  const heap =
    i > 2 ? place(0, 9, ingot, { scale: 0.7 }) + place(-9, -4, ingot, { scale: 0.62 }) + place(9, -4, ingot, { scale: 0.62 }) : ingot;
  const light = [glint(24, -22, 9), glint(-24, 20, 8), glint(-22, -24, 7)].slice(0, Math.ceil(i / 2)).join('');
  return [`item_${12_001 + i}`, icon(coin(colour, heap) + light)] as const;
});

/** Coins that stand for points, and coins that only one event uses. */
export default {
  /** The redeem token, and the token of the season's event. */
  item_4: icon(coin('#2fc4a8', whirl)),
  item_5: icon(coin('#a05af0', shape(star(19), ink) + shape(star(15.5), '#ffe98a')) + glint(24, -22, 8)),
  /** The tokens for the octopus's bounty, the dragon girl, the dragon king, hatching and the god of wealth. */
  item_10161: icon(coin('#3a8ae8', octopus)),
  item_10163: icon(coin('#b45ae0', pearl)),
  item_10186: icon(coin('#f0a01c', crown)),
  item_10191: icon(coin('#e8884a', egg('#b8f08a', 0.86))),
  ...Object.fromEntries(wealth),
  /** Activity points. */
  item_99999: icon(coin('#2f8af0', bolt)),
};
