import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** The screens on a newcomer's way, and all that they show: paths of atlases, skeletons and fonts with the names of their pictures. */
export type FirstScreens = Record<string, Record<string, string[]>>;

/** The screen that first shows a picture, by the picture's name or, with "_" at its end, its beginning; "" is for all. */
export type First = Record<string, string>;

/** Reads `resources/first.json`, which `tools/first.ts` writes. */
export function firstScreens(root: string): FirstScreens {
  try {
    return JSON.parse(readFileSync(join(root, 'resources/first.json'), 'utf8'));
  } catch {
    return {};
  }
}

/** What is first shown of each path. A "*" in a path stands for any language. */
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

/** The screen that first shows a picture, if a newcomer meets it soon. */
export function screenOf(first: First, name: string): string | undefined {
  return first[name] ?? first[''] ?? Object.entries(first).find(([stem]) => stem.endsWith('_') && name.startsWith(stem))?.[1];
}
