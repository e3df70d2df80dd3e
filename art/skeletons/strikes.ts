import type { AnimationSource, BoneTracks, Key, SlotTracks } from '#engine/animation/SkeletonSource';
import { ease, sharp, together } from './motion';

/** Several movements at the same time. If two move the same thing in the same way, the later one in the list is used. */
export const layered = (first: AnimationSource, ...more: Partial<AnimationSource>[]): AnimationSource =>
  more.reduce<AnimationSource>(together, first);

/** The same transparency for many slots. */
export const fading = (slots: readonly string[], keys: Key[]): Record<string, SlotTracks> =>
  Object.fromEntries(slots.map((name) => [name, { alpha: keys }]));

/** Trembles between two times, getting weaker. */
export function shake(from: number, to: number, size: number): Key[] {
  const count = Math.round((to - from) / 0.055);
  const at = (i: number) => [from + ((to - from) * i) / count, i === 0 || i === count ? 0 : (i % 2 ? size : -size) * (1 - i / count / 2)];
  return sharp(0, 0, ...Array.from({ length: count + 1 }, (_, i) => at(i)).flat());
}

/** The light and the wave of a blow, for the slots `flash` and `ring`. */
export function burst(time: number, size = 1.6): { bones: Record<string, BoneTracks>; slots: Record<string, SlotTracks> } {
  const light = ease(time, 0.4, time + 0.12, size, time + 0.6, size * 0.8);
  const wave = ease(time, 0.3, time + 0.6, size * 1.7);
  const before = (seconds: number) => (time > seconds ? [0, 0, time - seconds, 0] : []);
  return {
    bones: { flash: { scaleX: light, scaleY: light }, ring: { scaleX: wave, scaleY: wave } },
    slots: {
      flash: { alpha: ease(...before(0.05), time, 1, time + 0.12, 0.9, time + 0.6, 0) },
      ring: { alpha: ease(...before(0.01), time, 1, time + 0.25, 0.8, time + 0.65, 0) },
    },
  };
}
