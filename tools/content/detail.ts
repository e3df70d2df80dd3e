import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { FishRow } from '#rules/Tables';
import { lookOf } from '#views/fishing/fish/looks';

/** The largest number of pixels for each design unit, by how a picture's name begins. The key "" is for all pictures. */
export type Detail = Record<string, number>;

/** Pixels for each unit of the screen: a little fewer than a phone with a height of 1080 pixels has. */
const screen = 1.3;
/** Small fish aren't drawn more coarsely than this, because that would save hardly any memory. */
const least = 0.7;

/**
 * Tells how finely the pictures of each path are drawn, which is no finer than the screen shows them. The size of fish is in their table.
 * For other pictures, `resources/detail.json` has a number for the beginning of a path, or for a single picture.
 */
export function detailsOf(root: string): (path: string) => Detail {
  const read = <T>(file: string, none: T): T => {
    try {
      return JSON.parse(readFileSync(join(root, 'resources', file), 'utf8'));
    } catch {
      // If a table has a fault, the step that builds the table reports it.
      return none;
    }
  };
  const fish = new Map<string, Detail>();
  for (const row of read<FishRow[]>('config/CfgFish.json', [])) {
    const pictures = lookOf(row);
    const stem = 'stem' in pictures ? pictures.stem : '';
    for (const path of 'atlas' in pictures ? [pictures.atlas] : pictures.skeletons) {
      const detail = fish.get(path) ?? {};
      detail[stem] = Math.max(detail[stem] ?? least, Math.ceil(row.scale * screen * 20) / 20);
      fish.set(path, detail);
    }
  }
  const others = Object.entries(read<Detail>('detail.json', {}));
  return (path) => {
    const own = others.filter(([start]) => path.startsWith(start)).sort(([a], [b]) => b.length - a.length)[0];
    const single = others.filter(([start]) => start.startsWith(`${path}/`)).map(([start, most]) => [start.slice(path.length + 1), most]);
    return fish.get(path) ?? { ...Object.fromEntries(single.filter(([name]) => name)), ...(own ? { '': own[1] } : {}) };
  };
}

/** The largest number of pixels for each design unit of one picture. */
export function mostPixels(detail: Detail, name: string): number | undefined {
  return Object.entries(detail).find(([stem]) => name.startsWith(stem))?.[1];
}
