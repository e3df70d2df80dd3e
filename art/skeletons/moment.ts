/*
 * Freezes a moving skeleton into an SVG string: the tracks are read at one time, and the fixed
 * pose goes to `still`. Bone tracks are added to the resting pose or, for scales, multiplied with
 * it, while slot tracks replace the resting picture and alpha. An unknown animation name gives the
 * resting pose.
 */
import { Curve } from '#engine/animation/Curve';
import type { Key, SkeletonSource } from '#engine/animation/SkeletonSource';
import { short } from '../draw';
import { still } from './still';

/** Draws a skeleton at one moment of an animation. The middle of the picture is at the skeleton's root. */
export function moment({ animations, ...skeleton }: SkeletonSource, animation: string, time: number, scale = 1): string {
  const { bones = {}, slots = {} } = animations[animation] ?? {};
  const at = (keys: readonly Key[] | undefined, rest: number) => (keys ? new Curve(keys).at(time) : rest);
  const svg = still({
    pictures: skeleton.pictures,
    bones: skeleton.bones.map(({ name, parent, x = 0, y = 0, angle = 0, scaleX = 1, scaleY = 1 }) => {
      const moves = bones[name];
      // Only bones without a parent take the scale, since their children inherit it.
      const size = parent === undefined ? scale : 1;
      return {
        name,
        ...(parent === undefined ? {} : { parent }),
        x: x + at(moves?.x, 0),
        y: y + at(moves?.y, 0),
        angle: angle + at(moves?.angle, 0),
        scaleX: scaleX * at(moves?.scaleX, 1) * size,
        scaleY: scaleY * at(moves?.scaleY, 1) * size,
      };
    }),
    slots: skeleton.slots.map(({ alpha = 1, ...slot }) => {
      // The last key at or before `time` counts, so keys must be in order of time. Before the
      // first key the slot keeps its own picture, and a null key hides it.
      const shown = slots[slot.name]?.picture?.filter(([from]) => from <= time).at(-1);
      const { picture: _, ...hidden } = slot;
      const brightness = Math.round(at(slots[slot.name]?.alpha, alpha) * 100) / 100;
      return { ...(shown ? (shown[1] === null ? hidden : { ...slot, picture: shown[1] }) : slot), alpha: brightness };
    }),
  });
  return centred(svg);
}

/** The same picture, made wider until the point (0,0) is in its middle. */
function centred(svg: string): string {
  const [left = 0, top = 0, width = 0, height = 0] = /viewBox="([^"]*)"/.exec(svg)?.[1]?.split(' ').map(Number) ?? [];
  // A viewBox of "-30 -80 100 120" reaches 70 to the right and 80 up at most, so it becomes "-70
  // -80 140 160".
  const [x, y] = [Math.max(-left, left + width), Math.max(-top, top + height)];
  return svg.replace(
    /width="[^"]*" height="[^"]*" viewBox="[^"]*"/,
    `width="${short(2 * x)}" height="${short(2 * y)}" viewBox="${short(-x)} ${short(-y)} ${short(2 * x)} ${short(2 * y)}"`,
  );
}
