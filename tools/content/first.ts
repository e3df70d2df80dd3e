import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/**
 * The first screens that a new player sees, each with the paths of the atlases, skeletons and fonts that it shows, and the names of their
 * pictures.
 */
export type FirstScreens = Record<string, Record<string, string[]>>;

/**
 * For each picture of a path, the screen that shows it first. A name with "_" at its end stands for all names that begin like that, and ""
 * for all pictures.
 */
export type First = Record<string, string>;

/** Reads `resources/first.json`, which `tools/first.ts` writes. */
export function firstScreens(root: string): FirstScreens {
  try {
    return JSON.parse(readFileSync(join(root, 'resources/first.json'), 'utf8'));
  } catch {
    return {};
  }
}

/** Returns a function that tells which pictures of a path the first screens show. A "*" in the file's paths stands for any language. */
export function firstOf(screens: FirstScreens): (path: string) => First {
  return (path) => {
    const found: First = {};
    const general = path.replace(/^(i18n\/sprite)\/\w+/, '$1/*');
    for (const [screen, paths] of Object.entries(screens)) {
      const names = paths[general];
      for (const name of names?.length === 0 ? [''] : (names ?? [])) found[name] ??= screen;
    }
    return found;
  };
}

/** The screen that shows a picture first, or undefined if a new player doesn't see the picture soon. */
export function screenOf(first: First, name: string): string | undefined {
  return first[name] ?? first[''] ?? Object.entries(first).find(([stem]) => stem.endsWith('_') && name.startsWith(stem))?.[1];
}
