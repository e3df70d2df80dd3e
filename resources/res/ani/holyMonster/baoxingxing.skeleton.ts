/*
 * Eighteen stars are thrown out from one point over a flash and a ring, in a single animation of
 * 1.3 seconds. One loop fills `limbs`, `bones` and `slots` under the same star names, and the
 * export joins them with the tracks of the burst.
 */
import { dice, edge, lines, polygon, shade, shape, slant } from '#art/draw';
import { star } from '#art/items';
import { cut } from '#art/skeletons/cut';
import { figure, type Limb } from '#art/skeletons/figure';
import { flash, ring } from '#art/skeletons/flashes';
import { ease, sharp } from '#art/skeletons/motion';
import { burst } from '#art/skeletons/strikes';
import type { BoneTracks, SlotTracks } from '#engine/animation/SkeletonSource';

/**
 * The dark line reaches 6 beyond the outline and the painted one 2, so a dark rim 4 wide remains
 * around a bright one.
 */
const thick = (d: string, paint: string) =>
  cut(lines(d, ['#5a2408', 12], [paint, 4]) + shape(d, paint) + shape(d, shade('#8a3a0a')) + edge(d, 'above', 5, '#ffffffb0'), [0, 0]);
const large = thick(star(40), slant('#fffbd0', '#ffd23e 45%', '#f0861a'));
const small = thick(star(24), slant('#ffffff', '#fff0a0 50%', '#ffb02e'));
const spark = cut(shape(polygon('0,-26 5,-5 26,0 5,5 0,26 -5,5 -26,0 -5,-5'), '#ffffff'), [0, 0]);

const seconds = 1.3;
/**
 * The order of the calls decides the pattern: direction, reach, then spin for one star after
 * another. An extra call would change the stars that follow.
 */
const roll = dice(9);
const limbs: Record<string, Limb> = {};
const bones: Record<string, BoneTracks> = {};
const slots: Record<string, SlotTracks> = {};
for (let i = 0; i < 18; i++) {
  // Steps of 2.4 radians, about 137 degrees, keep neighbours in the list far apart, so the stars
  // spread without visible rows.
  const [name, turn, reach] = [`star${i}`, (i + roll() * 0.6) * 2.4, 170 + 190 * roll()];
  limbs[name] = {
    on: 'root',
    at: [0, 0],
    alpha: 0,
    depth: 2,
    ...(i < 3 ? { picture: [large, small, spark][i] } : { like: `star${i % 3}` }),
  };
  // The stars fly out fast, get slower, and sink at the end.
  const [x, y] = [Math.cos(turn) * reach, Math.sin(turn) * reach * 0.85];
  bones[name] = {
    x: sharp(0, 0, 0.12, x * 0.5, 0.3, x * 0.8, 0.6, x * 0.94, seconds, x),
    y: sharp(0, 0, 0.12, y * 0.5 + 10, 0.3, y * 0.8 + 20, 0.6, y * 0.94 + 8, 0.9, y - 40, seconds, y - 130),
    angle: sharp(0, 0, seconds, 500 * (roll() - 0.5)),
    scaleX: ease(0, 0.2, 0.2, 1.15, 0.35, 1, 0.8, 1, seconds, 0.5),
    scaleY: ease(0, 0.2, 0.2, 1.15, 0.35, 1, 0.8, 1, seconds, 0.5),
  };
  // The fade starts at 0.8, together with the shrinking to half size, so the stars vanish while
  // they sink.
  slots[name] = { alpha: ease(0, 1, 0.8, 1, seconds, 0) };
}
const light = burst(0, 1.3);

/** Stars that fly out of the white tiger when it pays a prize. */
export default {
  ...figure({
    root: { at: [0, 0] },
    flash: { on: 'root', at: [0, 0], picture: flash(70), scale: 4, alpha: 0, depth: 0, glow: true },
    ring: { on: 'root', at: [0, 0], picture: ring(110), scale: 2, alpha: 0, depth: 1, glow: true },
    ...limbs,
  }),
  animations: { animation: { duration: seconds, bones: { ...light.bones, ...bones }, slots: { ...light.slots, ...slots } } },
};
