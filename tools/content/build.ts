import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { ContentIndex } from '#engine/assets/Content';
import { buildAtlas } from './buildAtlas';
import { buildSounds, buildTables } from './buildData';
import { buildFont } from './buildFont';
import { buildSkeleton } from './buildSkeleton';
import { buildTexts } from './buildTexts';
import { ContentError, problemsOf } from './ContentError';
import { FileHashes, type KnownFile } from './FileHashes';
import { findUnits } from './findUnits';
import { firstScreens } from './first';
import { withLock } from './lock';
import { OutputFolder } from './OutputFolder';
import { Shelf } from './Shelf';
import type { Builder, Tools, Unit } from './Unit';
import { WorkerPool } from './WorkerPool';

interface BuildOptions {
  /** The project's folder, which contains `resources/`. */
  root: string;
  /** The folder for the result: `public/content/` is what the game loads, the rest is for the next run. */
  out?: string;
  /** Is called with a line for each atlas, skeleton and so on that is built. */
  log?: (line: string) => void;
  /** Is called with the part of the work that is done, from 0 to 1. */
  progress?: (share: number) => void;
}

/** What a unit was last built from, and the files and entries of the index that it gave. */
interface Built {
  fingerprint: string;
  entries: Record<string, string>;
  files: string[];
}

interface Memory {
  files: Record<string, KnownFile>;
  units: Record<string, Built>;
  /** Files of the output that are no longer used, with the time since when. */
  unused: Record<string, number>;
}

const builders: Record<Unit['kind'], Builder> = {
  atlases: buildAtlas,
  skeletons: buildSkeleton,
  fonts: buildFont,
  tables: buildTables,
  texts: buildTexts,
  sounds: buildSounds,
};

/** Enough units at the same time to keep all threads busy, but few enough to keep their pictures in memory. */
const unitsAtOnce = 16;

/**
 * Builds the content that the game loads from the sources in `resources/`. Only what has changed since the last run is built again.
 * Rejects with a `ContentError` that lists all faults. A unit with a fault keeps its last good version, and all others are built
 * nevertheless, so that a broken drawing doesn't stop the work on another.
 */
export async function buildContent({ root, out = join(root, '.cache/content'), ...told }: BuildOptions): Promise<ContentIndex> {
  mkdirSync(out, { recursive: true });
  return withLock(join(out, 'lock'), () => build(root, out, told));
}

async function build(root: string, out: string, { log, progress }: Pick<BuildOptions, 'log' | 'progress'>): Promise<ContentIndex> {
  const memoryFile = join(out, 'memory.json');
  const memory = recall(memoryFile);
  const hashes = new FileHashes(root, memory.files);
  const output = new OutputFolder(join(out, 'public/content'));
  const ownFolder = dirname(fileURLToPath(import.meta.url));
  const ownFingerprint = hashes.fingerprint([join(ownFolder, 'build.ts'), join(ownFolder, 'worker.ts')]);

  const units = findUnits(root);
  const built: Record<string, Built> = {};
  const changed = new Map<Unit, string>();
  for (const unit of units) {
    const last = memory.units[idOf(unit)];
    if (last?.files.every((file) => output.has(file))) built[idOf(unit)] = last;
    const sources = hashes.fingerprint(unit.files.map((file) => join(root, file)));
    const fingerprint = `${ownFingerprint} ${sources} ${JSON.stringify([unit.detail, unit.first])}`;
    if (built[idOf(unit)]?.fingerprint !== fingerprint) changed.set(unit, fingerprint);
  }
  const drawing = hashes.fingerprint([join(ownFolder, 'drawAtlas.ts'), join(ownFolder, 'renderPicture.ts')]);
  const shelf = new Shelf(join(mainTree(root), '.cache/drawings'), drawing);
  const done = (unit: Unit, result: Built) => {
    built[idOf(unit)] = result;
    log?.(idOf(unit));
  };
  const problems = await buildUnits(changed, { root, shelf }, output, done, progress);
  shelf.tidy();

  const index: ContentIndex = { atlases: {}, skeletons: {}, fonts: {}, tables: {}, texts: {}, sounds: '', packs: {} };
  for (const unit of units) {
    const entries = built[idOf(unit)]?.entries ?? {};
    if (unit.kind === 'sounds') index.sounds = entries.sounds ?? '';
    else Object.assign(index[unit.kind], entries);
  }
  index.packs = packLists(root, index, output);
  output.put('index.json', JSON.stringify(index));
  const used = new Set(['index.json', ...Object.keys(index.packs ?? {}), ...Object.values(built).flatMap(({ files }) => files)]);
  const unused = output.removeUnused(used, memory.unused);
  writeFileSync(memoryFile, JSON.stringify({ files: hashes.seen, units: built, unused } satisfies Memory));
  if (problems.length > 0) throw new ContentError(problems);
  return index;
}

/** Builds the changed units and returns their faults, in the order of the units. */
async function buildUnits(
  changed: Map<Unit, string>,
  tools: Pick<Tools, 'root' | 'shelf'>,
  output: OutputFolder,
  done: (unit: Unit, result: Built) => void,
  progress?: (share: number) => void,
): Promise<string[]> {
  if (changed.size === 0) return [];
  const pool = new WorkerPool(tools.root);
  const problems = new Map(Array.from(changed.keys(), (unit) => [unit, [] as string[]]));
  const waiting = changed.entries();
  let ended = 0;
  const work = async () => {
    for (const [unit, fingerprint] of waiting) {
      const files: string[] = [];
      const write = (path: string, data: string | Uint8Array) => {
        const file = output.write(path, data);
        files.push(file);
        return file;
      };
      try {
        done(unit, { fingerprint, entries: await builders[unit.kind](unit, { ...tools, pool, write }), files });
      } catch (error) {
        problems.set(unit, problemsOf(error, unit.files.join(', ')));
      }
      progress?.(++ended / changed.size);
    }
  };
  await Promise.all(Array.from({ length: unitsAtOnce }, work)).finally(() => pool.close());
  return [...problems.values()].flat();
}

/** Files with more characters than this are loaded on their own. */
const large = 20_000;

/**
 * Puts the lists of the first screens' pictures into one file for each screen: on a slow connection, each further file costs as much time
 * as its content.
 */
function packLists(root: string, { atlases, skeletons, fonts }: ContentIndex, output: OutputFolder): ContentIndex['packs'] {
  const packed = new Set<string>();
  const packs = Object.entries(firstScreens(root)).map(([screen, paths]) => {
    const files = Object.keys(paths).flatMap((path) => [atlases[path], skeletons[path], fonts[path]].filter((file) => file !== undefined));
    const texts = new Map(files.map((file) => [file, JSON.stringify(output.read(file))]));
    const own = files.filter((file) => !packed.has(file) && (texts.get(file)?.length ?? 0) < large);
    for (const file of own) packed.add(file);
    return [output.write(`${screen}.json`, `{${own.map((file) => `${JSON.stringify(file)}:${texts.get(file)}`)}}`), own];
  });
  return Object.fromEntries(packs);
}

/** The folder of the main git work tree. All work trees keep their drawings there, so that each is drawn only once. */
function mainTree(root: string): string {
  try {
    return /^gitdir: (.+)[\\/]\.git[\\/]worktrees[\\/]/.exec(readFileSync(join(root, '.git'), 'utf8'))?.[1] ?? root;
  } catch {
    return root;
  }
}

const idOf = ({ kind, path }: Unit) => `${kind} ${path}`;

function recall(file: string): Memory {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return { files: {}, units: {}, unused: {} };
  }
}

async function runAsCommand(): Promise<void> {
  const start = performance.now();
  try {
    await buildContent({ root: process.cwd(), log: console.log });
    console.log(`content is up to date, ${Math.round(performance.now() - start)} ms`);
  } catch (error) {
    console.error(error instanceof ContentError ? error.message : error);
    process.exitCode = 1;
  }
}

if (process.argv[1] === fileURLToPath(import.meta.url)) await runAsCommand();
