import { faded, glow, inset, lines, oval, picture, place } from '#art/draw';
import { glint } from '#art/items';
import goods from '../../img/item/goods.art';

const count = 12;

/** A ringing phone with waves of light around it. */
function ringing(time: number) {
  const wave = (at: number) => faded(1 - at, oval(0, 0, 20 + at * 24, 20 + at * 24, glow('#ffe45a00 62%', '#ffe45a', '#fff6b000')));
  // The phone shakes in the first half of the time, and rests in the second.
  const angle = time < 0.5 ? 12 * Math.sin(time * 8 * Math.PI) : 0;
  const call = 'M-29 -13Q-36 0 -29 13M29 -13Q36 0 29 13';
  return (
    wave(time) +
    wave((time + 0.5) % 1) +
    (time < 0.5 ? lines(call, ['#4f1a08', 8], ['#ffe45a', 4]) : '') +
    place(0, 0, inset(goods.item_10523, 'phone'), { scale: 0.66, angle }) +
    glint(13, -20, 4 + 6 * Math.sin(time * Math.PI))
  );
}

export default Object.fromEntries(Array.from({ length: count }, (_, i) => [`btn_${i + 1}`, picture(92, 92, ringing(i / count))]));
