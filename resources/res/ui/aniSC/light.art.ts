import { faded, glow, line, oval, picture, place } from '#art/draw';
import { glint } from '#art/items';

const count = 14;
const sparks = 7;

/** A ring of jade light with sparks that move around it. After the last picture, the first one follows without a jump. */
function halo(time: number) {
  const beat = 0.8 + 0.2 * Math.cos(time * 2 * Math.PI);
  const turn = (time * 360) / sparks;
  const around = Array.from({ length: sparks }, (_, i) =>
    place(0, 0, line('M0 -74A74 74 0 0 1 40 -62', '#9fffd870', 5) + glint(0, -74, 13), { angle: turn + (i * 360) / sparks }),
  ).join('');
  return faded(beat, oval(0, 0, 92, 92, glow('#fff2b0b0', '#ffd86a70 40%', '#4fe0a850 72%', '#2ac89000'))) + around;
}

export default Object.fromEntries(Array.from({ length: count }, (_, i) => [`aniSC_${i + 1}`, picture(190, 190, halo(i / count))]));
