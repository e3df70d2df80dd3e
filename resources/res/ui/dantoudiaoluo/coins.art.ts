/*
 * Draws 23 frames in which twelve coins burst out, circle and fade. The values open and close
 * control the two ends of the movement, and all coins share one rotation.
 */
import { faded, glow, oval, picture, place, strip } from '#art/draw';
import { goldCoin } from '#art/effects/coin';
import { twinkle } from '#art/effects/light';

/**
 * Odd coins are smaller and fly further out, which makes two loose rings.
 */
const coins = Array.from({ length: 12 }, (_, i) => ({
  turn: i * 30 + (i % 2 ? 8 : -6),
  far: i % 2 ? 100 : 78,
  size: i % 2 ? 0.62 : 0.78,
  face: i * 0.31,
}));
const frames = 23;

/** Gold that bursts out behind a prize, circles it and disappears. Each frame is shown for 0.1 seconds. */
export default strip('rotarytable_fx_coins', frames, (time) => {
  const at = time * frames;
  // Starts at about 0.36, slows down as it grows, and stays at 1 from frame 5 on.
  const open = 1 - Math.max(0, 1 - (at + 0.7) / 5) ** 3;
  // Zero up to frame 16 and 1 in frame 22, where the coins have faded completely.
  const close = Math.max(0, (at - 16) / 6);
  const spun = at * 5 + 60 * open;
  const ring = coins
    .map(({ turn, far, size, face }) => {
      const angle = ((turn + spun) * Math.PI) / 180;
      const r = far * open * (1 + close * 0.2);
      const coin = place(Math.sin(angle) * r, -Math.cos(angle) * r, goldCoin((face + at * 0.17) % 1), {
        scale: Math.max(0.05, size * (0.5 + 0.5 * open) * (1 - close * 0.75)),
      });
      return close ? faded(Math.max(0, 1 - close), coin) : coin;
    })
    .join('');
  // Three of the twelve places twinkle in a frame, and the next frame takes other ones.
  const stars = coins
    .filter((_, i) => (i + Math.floor(at)) % 4 === 0)
    .map(({ turn, far }) => {
      const angle = ((turn + spun + 15) * Math.PI) / 180;
      return place(Math.sin(angle) * far * open * 1.06, -Math.cos(angle) * far * open * 1.06, twinkle(15), { angle: at * 20 });
    })
    .join('');
  const light = at < 4 ? oval(0, 0, 118, 118, glow('#ffffff', '#fffaf0c0 30%', '#fff0e000')) : '';
  return picture(210, 210, place(0, 0, faded(Math.max(0, 1 - at / 4), light) + ring + (close ? '' : stars), { scale: 0.84 }));
});
