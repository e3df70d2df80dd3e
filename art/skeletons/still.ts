import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import { picture, short } from '../draw';

/**
 * Converts points from a bone's space to the figure's, where y points down as in a drawing. The numbers are the matrix a, b, c, d, x, y.
 */
type Space = readonly [number, number, number, number, number, number];

/**
 * Draws the whole figure at rest as one picture. Only a single picture can fade without its parts showing through each other. `look` may
 * choose another picture for a slot.
 */
export function still({ pictures, bones, slots }: Omit<SkeletonSource, 'animations'>, look = (name: string) => name): string {
  const spaces = new Map<string, Space>();
  for (const { name, parent = '', x = 0, y = 0, angle = 0, scaleX = 1, scaleY = 1 } of bones) {
    const turn = (-angle * Math.PI) / 180;
    const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
    spaces.set(name, within(spaces.get(parent), [cos * scaleX, sin * scaleX, -sin * scaleY, cos * scaleY, x, -y]));
  }
  const [xs, ys]: [number[], number[]] = [[], []];
  const drawing = slots.map(({ bone, picture: own, alpha = 1 }, i) => {
    const svg = own && pictures[look(own)];
    const space = spaces.get(bone);
    if (!svg || !space || alpha === 0) return '';
    const [left = 0, top = 0, width = 0, height = 0] = /viewBox="([^"]*)"/.exec(svg)?.[1]?.split(' ').map(Number) ?? [];
    for (const corner of [left, left + width].flatMap((x) => [top, top + height].map((y) => [x, y] as const))) {
      const [, , , , x, y] = within(space, [1, 0, 0, 1, ...corner]);
      xs.push(x);
      ys.push(y);
    }
    const part = svg.replace(/ xmlns="[^"]*"/, ` x="${left}" y="${top}"`).replace(/(id="|url\(#|href="#)(\w+)(?=[")])/g, `$1s${i}$2`);
    return `<g transform="matrix(${space.map((value) => short(value, 4)).join(' ')})"${alpha < 1 ? ` opacity="${alpha}"` : ''}>${part}</g>`;
  });
  const [left, top] = [Math.floor(Math.min(...xs)), Math.floor(Math.min(...ys))];
  return picture(Math.ceil(Math.max(...xs)) - left, Math.ceil(Math.max(...ys)) - top, drawing.join(''), [-left, -top]);
}

function within([a, b, c, d, x, y]: Space = [1, 0, 0, 1, 0, 0], [e, f, g, h, u, v]: Space): Space {
  return [a * e + c * f, b * e + d * f, a * g + c * h, b * g + d * h, a * u + c * v + x, b * u + d * v + y];
}
