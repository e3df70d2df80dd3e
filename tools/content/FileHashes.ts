import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, extname, join, relative } from 'node:path';

export interface KnownFile {
  modified: number;
  size: number;
  hash: string;
  /** For a module: the paths that it imports or finds with `new URL`, as they are written there. A folder's ends with "/". */
  imports?: string[];
}

export const hashOf = (data: string | Uint8Array) => createHash('sha1').update(data).digest('hex').slice(0, 16);

/** Tells whether sources have changed. A file is only read when its time or size has changed since the last run. */
export class FileHashes {
  /** All files that were asked for. The next run gets them as `known`. */
  readonly seen: Record<string, KnownFile> = {};

  constructor(
    private readonly root: string,
    private readonly known: Record<string, KnownFile> = {},
  ) {}

  /** Returns one hash for these files and for everything that they import, or that they find with `new URL('…', import.meta.url)`. */
  fingerprint(files: Iterable<string>): string {
    const parts = new Map<string, string>();
    const visit = (path: string) => {
      const name = relative(this.root, path);
      if (parts.has(name)) return;
      const file = this.look(path);
      if (!file) return;
      parts.set(name, file.hash);
      for (const imported of file.imports ?? []) {
        const found = this.candidates(path, imported).find((candidate) => this.look(candidate));
        if (found) visit(found);
        else if (imported.endsWith('/')) filesIn(join(dirname(path), imported)).forEach(visit);
      }
    };
    for (const file of files) visit(file);
    return hashOf([...parts].sort(([a], [b]) => (a < b ? -1 : 1)).join('\n'));
  }

  private look(path: string): KnownFile | undefined {
    const name = relative(this.root, path);
    const seen = this.seen[name];
    if (seen) return seen;
    const stat = statSync(path, { throwIfNoEntry: false });
    if (!stat?.isFile()) return undefined;
    const known = this.known[name];
    if (known?.modified === stat.mtimeMs && known.size === stat.size) {
      this.seen[name] = known;
      return known;
    }
    const data = readFileSync(path);
    const file: KnownFile = { modified: stat.mtimeMs, size: stat.size, hash: hashOf(data) };
    if (/\.(ts|tsx|js|mjs)$/.test(path)) file.imports = importsOf(data.toString());
    this.seen[name] = file;
    return file;
  }

  /** The files that an import may mean. A package counts as changed when its package.json does, which holds its version. */
  private candidates(from: string, imported: string): string[] {
    if (imported.startsWith('#')) return ['src', '.'].map((folder) => join(this.root, folder, `${imported.slice(1)}.ts`));
    if (!imported.startsWith('.')) {
      const name = imported.split('/', imported.startsWith('@') ? 2 : 1).join('/');
      return [join(this.root, 'node_modules', name, 'package.json')];
    }
    const path = join(dirname(from), imported);
    return [...(extname(path) ? [path] : []), `${path}.ts`, `${path}.tsx`, join(path, 'index.ts')];
  }
}

const filesIn = (folder: string) =>
  existsSync(folder) ? readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => join(folder, file)) : [];

function importsOf(text: string): string[] {
  const values = text.replace(/\bimport\s+type\b[^'"]*["'][^'"]*["']/g, '');
  const found = values.matchAll(/\b(?:from|import|resolve|URL)\s*\(?\s*['"]([^'"\n]+)['"]/g);
  return [...new Set(Array.from(found, (match) => match[1] as string))].filter((name) => !name.startsWith('node:'));
}
