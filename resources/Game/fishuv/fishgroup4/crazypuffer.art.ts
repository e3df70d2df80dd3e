/*
 * Draws a crowned puffer over a soft glow. A single turn of time drives the swelling, the bobbing
 * and the straining together, so they return to their start when time has grown by 1.
 */
import { glow, oval, picture, place, strip } from '#art/draw';
import { crown } from '#art/effects/emblems/things';
import { puffer } from '#art/effects/puffer';
import { twinkle } from '#art/fish/shine';

/** The crazy puffer, which blows itself up and is full of swallowed coins. */
export default strip('crazypuffer', 12, (time) => {
  const turn = 2 * Math.PI * time;
  // This runs from 1.2 to 1.4. The crown's height subtracts 58 times this value, so the crown
  // rises from 69.6 to 81.2 above the puffer's middle and stays on the growing body.
  const full = 1.3 + 0.1 * Math.sin(turn);
  return picture(
    240,
    240,
    oval(0, 10, 112, 112, glow('#ffe07a90', '#ffb02e50 50%', '#ff8a1a00')) +
      place(0, 14 + Math.sin(turn) * 4, puffer({ full, fins: Math.sin(2 * turn), strain: 0.18 + 0.12 * Math.sin(turn) }), {
        angle: 4 * Math.sin(turn + 1),
      }) +
      place(4, 14 + Math.sin(turn) * 4 - 58 * full, crown, { scale: 0.5, angle: 10 + 5 * Math.sin(turn + 1) }) +
      twinkle(-50, -24, 18, time, 0.3),
  );
});
