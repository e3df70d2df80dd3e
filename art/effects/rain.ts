import type { BoneTracks, SlotTracks } from '#engine/animation/SkeletonSource';
import { dice } from '../draw';
import { thousandth } from '../rounding';
import type { Limb } from '../skeletons/figure';
import { ease, sharp } from '../skeletons/motion';
import { seen } from './moves';

interface Rain {
  /** The finished pictures that fall, chosen at random. */
  things: readonly string[];
  count: number;
  /** When the first and the last one begin to fall. Each falls for 1 to 1.25 seconds. */
  start: number;
  end: number;
  /** The width of the rain, the height at which it starts, and how far it falls. */
  wide: number;
  top: number;
  fall: number;
  /** The depths of the things that fall behind and in front of the others. */
  depths: readonly [back: number, front: number];
  seed?: number;
}

/** Petals, coins or hearts that rain on a whole page once. Returns their limbs and movements. */
export function rain(name: string, { things, count, start, end, wide, top, fall, depths, seed = 1 }: Rain) {
  const roll = dice(seed);
  const limbs: Record<string, Limb> = {};
  const bones: Record<string, BoneTracks> = {};
  const slots: Record<string, SlotTracks> = {};
  for (let i = 0; i < count; i++) {
    const thing = `${name}${i}`;
    const begin = thousandth(start + (end - start) * roll());
    const over = thousandth(begin + 1 + 0.25 * roll());
    limbs[thing] = {
      on: 'root',
      at: [((i * 0.7549) % 1) * wide - wide / 2, top],
      ...(i < things.length ? { picture: things[i] } : { like: `${name}${Math.floor(roll() * things.length)}` }),
      scale: thousandth(0.62 + 0.4 * roll()),
      alpha: 0,
      depth: depths[i % 3 ? 0 : 1],
    };
    bones[thing] = {
      x: ease(begin, 0, (begin + over) / 2, (roll() - 0.5) * 90, over, 0),
      y: sharp(begin, 0, over, -fall),
      angle: sharp(begin, 0, over, (roll() - 0.5) * 600),
    };
    slots[thing] = seen(begin, over, { soft: 0.2 });
  }
  return { limbs, bones, slots };
}
