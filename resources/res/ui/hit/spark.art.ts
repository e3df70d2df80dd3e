/*
 * Computes two short animations, a coloured spark and a white ring, frame by frame from a time
 * value. Both multiply it by 9 to count in frames, and share one curve that starts fast and slows
 * down.
 */
import { ball, down, faded, glow, line, oval, picture, place, shape, strip } from '#art/draw';
import { crack } from '#art/effects/light';

const shards = [8, 62, 108, 151, 205, 262, 310];
const easeOut = (part: number) => 1 - (1 - part) ** 2.6;

/** The spark at a hit: it contracts, bursts into a star, and its pieces fly away. */
const spark = strip('hit', 9, (time) => {
  const at = time * 9;
  // The limit of a half, like the rounding further down, tolerates a product that is not exactly
  // whole.
  if (at < 0.5) {
    const lines = shards.map((angle) => place(0, 0, line('M0 -34L0 -20', '#ffffffd0', 4), { angle })).join('');
    return picture(170, 170, lines + oval(0, 0, 20, 20, glow('#ffffff 40%', '#fff0a0c0 65%', '#ffb02e00')));
  }
  const open = easeOut(Math.min(1, at / 7));
  // Full up to frame 3, then falling to 0 at 8.5, so frame 8 still shows about 0.09.
  const fade = Math.max(0, 1 - Math.max(0, at - 3) / 5.5);
  const star = at < 4.5 ? ([0, 1, 0.92, 0.66, 0.36][Math.round(at)] ?? 0) : 0;
  const burst = place(0, 0, crack(66) + oval(0, 0, 17, 17, '#ffffff'), { scale: star, angle: at * 5 });
  const splinters = shards
    .map((angle, i) => {
      // The pieces end at three distances, 66, 75 and 84, so they do not form a plain circle.
      const far = 22 + open * (44 + (i % 3) * 9);
      const size = Math.max(0.1, 1.25 - at / 9.5) * (i % 2 ? 1.1 : 1.5);
      const drop =
        i % 3
          ? shape('M0 -13Q7 0 0 11Q-7 0 0 -13Z', down('#ffffff', '#ffd83e'))
          : oval(0, 0, 6.4, 6.4, ball('#ffffff', '#c8f4ff 50%', '#5ac0f8'));
      return place(0, 0, place(0, -far, drop, { scale: size }), { angle });
    })
    .join('');
  return picture(170, 170, faded(fade, splinters) + (star ? burst : ''));
});

/** A white ring that spreads. It is white so that the game can give it any colour. */
const ring = strip('ring', 9, (time) => {
  const at = time * 9;
  // At frame 8 the radius is 18 + 64 = 82, which leaves room for the soft edge within the 95 units
  // on each side.
  const r = 18 + easeOut(Math.min(1, (at + 0.6) / 8.6)) * 64;
  const fade = Math.min(1, 1.25 - at / 8);
  // The divisor is above 9 so that the base stays positive; a negative base with the power 1.4
  // would give NaN.
  const width = 15 * (1 - at / 9.5) ** 1.4 + 1.2;
  // This width is the parameter and hides the frame's width: the wide, faint stroke goes under the
  // narrow one.
  const circle = (width: number, colour: string) =>
    `<circle r="${r.toFixed(1)}" fill="none" stroke="${colour}" stroke-width="${width.toFixed(1)}"/>`;
  return picture(
    190,
    190,
    faded(fade, oval(0, 0, r, r, glow('#ffffff00 45%', '#ffffff50')) + circle(width * 1.9, '#ffffff40') + circle(width, '#ffffff')),
  );
});

export default { ...spark, ...ring };
