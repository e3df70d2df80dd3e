import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { FishRow } from '#rules/Tables';
import { lookOf } from '#views/fishing/fish/looks';

/** The most pixels for one design unit, by what the pictures' names begin with; "" is for all. */
export type Detail = Record<string, number>;

/** For each unit of the screen: a little less than a phone 1080 pixels high has. */
const screen = 1.3;
/** Small fish have hardly any pixels to save. */
const least = 0.7;

/**
 * How finely the pictures of each path are drawn: no finer than the screen shows them. For fish their table says how
 * large that is, for others `resources/detail.json`, by the beginning of the path; soft ones stand there one by one.
 */
export function detailsOf(root: string): (path: string) => Detail {
  const read = <T>(file: string, none: T): T => {
    try {
      return JSON.parse(readFileSync(join(root, 'resources', file), 'utf8'));
    } catch {
      // A fault in a table is told where the table is built.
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

/** What the detail says of one picture. */
export function mostPixels(detail: Detail, name: string): number | undefined {
  return Object.entries(detail).find(([stem]) => name.startsWith(stem))?.[1];
}
