/*
 * Fans three cards out from a single stack and then turns each one over, left to right. The card
 * list sets both the resting places and the moves, so the moves are offsets that end at 0.
 */
import { deep } from '#art/cannons/parts';
import { down, line, picture, place, shape } from '#art/draw';
import { seatMark } from '#art/effects/seatMark';
import { glint, ink, star, thing } from '#art/items';
import { ease } from '#art/skeletons/motion';

/**
 * Painted from back to front: pale edge, coloured field, faint rays, star, shine. The dark star of
 * radius 13 shows as a rim around the bright one of 10.
 */
const card = (colour: string) =>
  picture(
    64,
    86,
    thing('-22,-34 -22,-34 22,-34 22,-34 22,34 22,34 -22,34 -22,34', '#fff6e0', 3.4) +
      shape('M-16 -28L16 -28L16 28L-16 28Z', down(colour, deep(colour))) +
      line('M-16 -28L16 28M16 -28L-16 28M0 -28L0 28', '#ffffff30', 3) +
      place(0, 0, shape(star(13), ink) + shape(star(10), '#ffe45a')) +
      glint(14, -26, 7),
  );
/**
 * Place, angle and colour of each card. The outer two mirror each other, and the middle one lies
 * in front.
 */
const cards = [
  [-26, 24, '#e0302c'],
  [0, 0, '#2a7ae8'],
  [26, -24, '#8a3ae0'],
] as const;

/** Shows that another player is turning cards over. */
export default seatMark({
  colour: '#178a6a',
  duration: 1.2,
  limbs: Object.fromEntries(
    cards.map(([x, angle, colour], i) => [
      `card${i}`,
      { on: 'mark', at: [x, Math.abs(x) * 0.2 - 4] as const, angle, picture: card(colour), depth: i === 1 ? 3 : 2 },
    ]),
  ),
  moves: {
    bones: Object.fromEntries(
      cards.map(([x, angle], i) => {
        // Each card starts 0.1 seconds after the one before. The last starts at 0.4 and settles at
        // 1.04, inside the 1.2 seconds.
        const at = 0.2 + i * 0.1;
        // Starting at -x cancels the card's own place: the left card at -26 begins 26 to the
        // right, in the middle. Narrowing to 0.1 of its width and widening again reads as a turn,
        // though the picture stays the same.
        return [
          `card${i}`,
          {
            x: ease(at, -x, at + 0.2, x * 0.12, at + 0.3, 0),
            angle: ease(at, -angle, at + 0.2, angle * 0.2, at + 0.3, 0),
            scaleX: ease(at + 0.3, 1, at + 0.42, 0.1, at + 0.54, 1.08, at + 0.64, 1),
            y: ease(at + 0.3, 0, at + 0.42, 7, at + 0.6, 0),
          },
        ];
      }),
    ),
  },
});
