import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * Draws a skeleton at rest as one picture centred on (0,0), without the parts that glow or are hidden. `name` keeps its paints apart from
 * those of other portraits in the same picture.
 */
export function portrait({ bones, slots, pictures }: SkeletonSource, name = ''): string {
  const places = new Map<string, string>();
  for (const { name, parent = '', x = 0, y = 0, angle = 0, scaleX = 1, scaleY = 1 } of bones) {
    places.set(name, `${places.get(parent) ?? ''}translate(${x} ${-y})rotate(${-angle})scale(${scaleX} ${scaleY})`);
  }
  return slots
    .map(({ bone, picture = '', glow, alpha = 1 }, i) => {
      const svg = pictures[picture];
      if (!svg || glow || alpha === 0) return '';
      const [, x, y] = /viewBox="(\S+) (\S+)/.exec(svg) ?? [];
      const limb = svg.replace(/ xmlns="[^"]*"/, ` x="${x}" y="${y}"`).replace(/( id="|url\(#|href="#)/g, `$1${name}${i}`);
      return `<g transform="${places.get(bone)}">${limb}</g>`;
    })
    .join('');
}
