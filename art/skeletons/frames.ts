import { Picture } from '#engine/animation/Picture';
import { Pose } from '#engine/animation/Pose';
import { SkeletonAnimation } from '#engine/animation/SkeletonAnimation';
import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import { type Point, short } from '../draw';

type Figure = Omit<SkeletonSource, 'animations'>;

interface Shot {
  /** The size of the whole picture, in design units. Its middle is the figure's root. */
  size: Point;
  /** How far the root is moved from the middle, to the right and upwards. */
  from?: Point;
  scale?: number;
  /** Pixels for each design unit. */
  detail?: number;
}

/** Draws a figure with joints at these times of a movement, for creatures that the game shows frame by frame. */
export function photographed(figure: Figure, movement: AnimationSource, times: readonly number[], shot: Shot): string[] {
  const numbers = (list: readonly { name: string }[]) => {
    const places = new Map(list.map(({ name }, i) => [name, i]));
    return (name: string) => places.get(name) ?? -1;
  };
  const nowhere = { left: 0, top: 0, width: 0, height: 0 } as SpriteFrame;
  const pictures = new Map(Object.keys(figure.pictures).map((name) => [name, new Picture(name, nowhere, [0, 0])]));
  const names = { bone: numbers(figure.bones), slot: numbers(figure.slots), picture: (name: string) => pictures.get(name) as Picture };
  const bones = figure.bones.map(({ name, parent, x = 0, y = 0, angle = 0, scaleX = 1, scaleY = 1 }) => {
    return { name, parent: parent === undefined ? -1 : names.bone(parent), x, y, angle, scaleX, scaleY };
  });
  const slots = figure.slots.map(({ name, bone, picture, color = 0xffffff, alpha = 1, glow = false }) => {
    return { name, bone: names.bone(bone), picture: picture === undefined ? null : names.picture(picture), color, alpha, glow };
  });
  const animation = new SkeletonAnimation('', 0, JSON.stringify(movement), names);
  const pose = new Pose(bones, slots);
  const [width, height] = shot.size;
  const [right, up] = shot.from ?? [0, 0];

  return times.map((time) => {
    pose.reset([]);
    animation.apply(pose, time);
    pose.solve();
    const drawing = slots.map(({ bone }, i) => {
      const [name, alpha] = [pose.pictures[i]?.name, pose.alpha[i] ?? 0];
      if (name === undefined || alpha < 0.01) return '';
      const [a = 0, b = 0, c = 0, d = 0, x = 0, y = 0] = pose.spaces.subarray(bone * 6, bone * 6 + 6);
      const turn = [a, -b, -c, d].map((value) => short(value, 3)).join(' ');
      const seen = alpha < 0.99 ? ` opacity="${short(alpha, 2)}"` : '';
      return `<g${seen} transform="matrix(${turn} ${short(x)} ${short(-y)})">${laid(figure.pictures[name] as string, `${i}-`)}</g>`;
    });
    const place = `translate(${short(width / 2 + right)} ${short(height / 2 - up)}) scale(${shot.scale ?? 1})`;
    return `<svg xmlns="http://www.w3.org/2000/svg" data-scale="${shot.detail ?? 1}" width="${width}" height="${height}" stroke-linecap="round" stroke-linejoin="round"><g transform="${place}">${drawing.join('')}</g></svg>`;
  });
}

/** Puts a finished picture into another one, so that the points (0,0) of both are the same. */
function laid(svg: string, name: string) {
  const [left = 0, top = 0, width = 1] = (/viewBox="([^"]*)"/.exec(svg)?.[1] ?? '').split(' ').map(Number);
  const scale = Number(/width="([\d.]+)"/.exec(svg)?.[1]) / width;
  return svg
    .replace(/ xmlns="[^"]*"/, ` overflow="visible" x="${short(left * scale)}" y="${short(top * scale)}"`)
    .replace(/(id="|url\(#|href="#)([dp]\d+)(?=[")])/g, `$1${name}$2`);
}

/** The frames `name_0`, `name_1`, … of an animation. */
export const numbered = (name: string, pictures: readonly string[]): Record<string, string> =>
  Object.fromEntries(pictures.map((picture, i) => [`${name}_${i}`, picture]));

/** `count` times, evenly spread over a movement that repeats after `duration` seconds. */
export const evenly = (duration: number, count: number) => Array.from({ length: count }, (_, i) => (duration * i) / count);
