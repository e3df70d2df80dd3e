import { readdir } from 'node:fs/promises';
import { basename } from 'node:path';
import { fileURLToPath } from 'node:url';
import { writeWhole } from './writeWhole';

const resources = fileURLToPath(new URL('../resources/', import.meta.url));
const cache = fileURLToPath(new URL('../.cache/', import.meta.url));

/**
 * Makes `.cache/names.d.ts`, by which the compiler knows the windows and the text keys. It depends on the names of the files
 * alone: a new row or script is known at once.
 */
export async function buildNames(): Promise<void> {
  const files = await readdir(resources, { recursive: true });
  const paths = files.map((file) => file.replaceAll('\\', '/')).sort();
  const texts = paths.filter((path) => /^texts\/.*\.json$/.test(path));
  const windows = paths.filter((path) => /^Win[1-4]\/.*\.tsx$/.test(path));
  const imports = texts.map((path, i) => `import type t${i} from '../resources/${path}';`);
  const keys = texts.map((_, i) => `keyof typeof t${i}`);
  const prefabs = windows.map((path) => {
    const module = path.replace('.tsx', '');
    return `  ${basename(module)}: (typeof import('../resources/${module}'))['default'];`;
  });
  const lines = [...imports, '', '/** Every text key. */', `export type TextKey = ${keys.join(' | ')};`, ''];
  lines.push(
    '/** The prefabs of windows and what lies in their folders, by their names. */',
    'export interface Windows {',
    ...prefabs,
    '}',
    '',
  );
  await writeWhole(`${cache}names.d.ts`, lines.join('\n'));
}
