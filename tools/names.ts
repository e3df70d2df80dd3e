import { readdir } from 'node:fs/promises';
import { basename } from 'node:path';
import { fileURLToPath } from 'node:url';
import { writeWhole } from './writeWhole';

const root = fileURLToPath(new URL('../', import.meta.url));

/**
 * Writes `.cache/names.d.ts`, from which the compiler knows all windows, pages, text keys and tables. It must only be written again when
 * files are added, renamed or deleted: new rows and methods are known at once.
 */
export async function buildNames(): Promise<void> {
  const [files, schemas] = await Promise.all([
    readdir(`${root}resources`, { recursive: true }).then((all) => all.map((file) => file.replaceAll('\\', '/')).sort()),
    readdir(`${root}rules/schemas`).then((all) => all.sort()),
  ]);
  const texts = files.filter((file) => /^texts\/.*\.json$/.test(file));
  const windows = files.filter((file) => /^Win[1-4]\/\w+\.tsx$/.test(file));
  const pages = files.filter((file) => /^Win[1-4]\/.+\/\w+\.tsx$/.test(file));
  const plain = (file: string) => file.replace(/\.tsx?$/, '');
  await writeWhole(
    `${root}.cache/names.d.ts`,
    `${texts.map((file, i) => `import type t${i} from '../resources/${file}';`).join('\n')}

/** The keys of all texts. */
export type TextKey = ${texts.map((_, i) => `keyof typeof t${i}`).join(' | ')};

/** The prefabs of windows, by their names. */
export interface Windows {
${windows.map((file) => `  ${basename(plain(file))}: (typeof import('../resources/${plain(file)}'))['default'];`).join('\n')}
}

/** Pages of windows, by their paths. */
export type PagePath = ${pages.map((file) => `'${plain(file)}'`).join(' | ') || 'never'};

/** The types of the tables' columns. */
export type TableSchemas = ${schemas.map((file) => `(typeof import('../rules/schemas/${plain(file)}'))['default']`).join(' & ')};
`,
  );
}
