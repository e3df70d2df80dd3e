/*
 * Walks `resources/` and assigns each file to a unit by its ending and, for JSON, its folder.
 * Details and first screens are looked up once for each unit, when its first file or an explicit
 * call creates it.
 */
import { readdirSync } from 'node:fs';
import { detailsOf } from './detail';
import { firstOf, firstScreens } from './first';
import type { Unit } from './Unit';

/** Finds out which units the sources in `resources/` make. The order is always the same. */
export function findUnits(root: string): Unit[] {
  const units = new Map<string, Unit>();
  const detailOf = detailsOf(root);
  const firstIn = firstOf(firstScreens(root));
  const add = (kind: Unit['kind'], path: string, file?: string) => {
    // The kind is part of the key, so an atlas and a skeleton with the same path stay separate
    // units.
    const unit = units.get(`${kind} ${path}`) ?? { kind, path, files: [], detail: detailOf(path), first: firstIn(path) };
    units.set(`${kind} ${path}`, unit);
    if (file) unit.files.push(file);
  };
  // These two units exist even without files, and they come first because a Map keeps its
  // insertion order.
  add('texts', 'texts');
  add('sounds', 'sounds');

  const walk = (folder: string) => {
    const entries = readdirSync(`${root}/resources/${folder}`, { withFileTypes: true });
    // Comparing with `<` makes the order independent of the file system and the locale.
    for (const entry of entries.sort((a, b) => (a.name < b.name ? -1 : 1))) {
      const path = folder ? `${folder}/${entry.name}` : entry.name;
      if (entry.isDirectory()) walk(path);
      else sort(folder, path);
    }
  };
  const sort = (folder: string, path: string) => {
    const file = `resources/${path}`;
    // For "fish/carp.skeleton.ts", `name` is "fish/carp". Without a match it is undefined, and the
    // file is skipped.
    const [, name, ending] = /^(.*?)(\.(?:svg|art\.ts|skeleton\.ts|font\.ts|sound\.ts|json))$/.exec(path) ?? [];
    if (!name) return;
    if (ending === '.svg' || ending === '.art.ts') add('atlases', folder, file);
    else if (ending === '.skeleton.ts') add('skeletons', name, file);
    else if (ending === '.font.ts') add('fonts', name, file);
    else if (ending === '.sound.ts') add('sounds', 'sounds', file);
    else if (folder === 'texts') add('texts', 'texts', file);
    else if (/^config\d*$/.test(folder)) add('tables', folder, file);
  };
  walk('');
  return [...units.values()];
}
