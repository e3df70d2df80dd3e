/*
 * Runs `GameUpdate` against a device whose files are a map in memory and a package that is a
 * second map, reached through a stubbed `fetch`. `beforeEach` renews the device, the stub and the
 * updater, but not `remote`, so a test has to fill that itself. Tests call `follow` before `check`
 * or `download`, because it stores the addresses that both of them load from.
 */
import { createHash } from 'node:crypto';
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import type { Files } from '#engine/host/files';
import { NoHost, useHost } from '#engine/host/Host';
import { storage } from '#engine/host/storage';
import { reportErrorsTo } from '#engine/report';
import { GameUpdate } from './GameUpdate';
import { isUpToDate } from './Manifest';

/** A device's files by their full paths. The game itself is in "/app/". */
class TestFiles implements Files {
  readonly writable = '/data/';
  searchPaths: readonly string[] = ['/app/'];
  readonly all = new Map<string, string>();

  async read(path: string): Promise<Uint8Array | null> {
    // A relative path is tried in the order of `searchPaths`, and the first match wins. This is
    // what lets an updated file hide the one in "/app/".
    const places = path.startsWith('/') ? [path] : this.searchPaths.map((folder) => folder + path);
    const found = places.map((place) => this.all.get(place)).find((text) => text !== undefined);
    return found === undefined ? null : new TextEncoder().encode(found);
  }
  async write(path: string, data: string | Uint8Array): Promise<void> {
    this.all.set(path, typeof data === 'string' ? data : new TextDecoder().decode(data));
  }
  async move(from: string, to: string): Promise<void> {
    this.all.set(to, this.all.get(from) as string);
    this.all.delete(from);
  }
  async remove(path: string): Promise<void> {
    // Matches by prefix, so a folder needs its final "/": "/data/remote.new/" leaves
    // "/data/remote/" alone.
    for (const key of this.all.keys()) if (key.startsWith(path)) this.all.delete(key);
  }
}

const host = Object.assign(new NoHost(), { restart: vi.fn() });
useHost(host);
afterAll(() => useHost());

/**
 * The size counts characters, which equals the downloaded bytes only while the texts are ASCII.
 */
const entry = (text: string) => ({ size: text.length, md5: createHash('md5').update(text).digest('hex') });
const store = 'https://files.example/2.2/';
let files: TestFiles;
let remote: Map<string, string>;
let update: GameUpdate;

/**
 * `contents` is what the server delivers, `assets` what the manifest promises. Passing different
 * ones makes a damaged or incomplete package.
 */
function publish(version: string, contents: Record<string, string>, assets = contents): void {
  const entries = Object.fromEntries(Object.entries(assets).map(([path, text]) => [path, entry(text)]));
  const manifest = JSON.stringify({ version, assets: entries });
  remote = new Map(Object.entries({ ...contents, 'project.manifest': manifest, 'version.manifest': JSON.stringify({ version }) }));
}

beforeEach(async () => {
  files = new TestFiles();
  files.all.set('/app/project.manifest', JSON.stringify({ version: '2.1', assets: { 'src/a.js': entry('old a'), 'b.png': entry('b') } }));
  vi.stubGlobal('fetch', async (address: string) => {
    // Files are keyed by their path below `store`. An address elsewhere keeps its full text, finds
    // nothing and gets a 404.
    const text = remote.get(address.replace(store, ''));
    return new Response(text ?? 'gone', { status: text === undefined ? 404 : 200 });
  });
  update = new GameUpdate(files, 'remote');
});

test('new files are downloaded, and then found before the old ones', async () => {
  publish('2.2', { 'src/a.js': 'new a', 'b.png': 'b', 'c.png': 'see' });
  // The digest of "b.png" is the same in both manifests, so it must not be requested. If it were,
  // the download would end as "broken".
  remote.delete('b.png');
  await update.follow(store);
  expect(await update.check()).toBe('newVersion');
  const steps: string[] = [];
  update.progress = (done, total) => steps.push(`${done}/${total}`);
  expect(await update.download()).toBe('done');
  // "new a" has 5 bytes and "see" has 3; the unchanged "b.png" isn't counted.
  expect(steps.at(-1)).toBe('8/8');
  update.restart('paths');

  expect(storage.get('paths')).toBe('["/data/remote/","/app/"]');
  expect([storage.get('curVersion'), host.restart.mock.calls.length]).toEqual(['2.2', 1]);
  expect(new TextDecoder().decode((await files.read('src/a.js')) ?? undefined)).toBe('new a');
  expect([...files.all.keys()].filter((path) => path.includes('.new/'))).toEqual([]);

  // Stands for the next start: it reads the manifest that the download has stored. The second
  // `restart` must not add the folder to the search paths again.
  const next = new GameUpdate(files, 'remote');
  await next.follow(store);
  expect(await next.check()).toBe('upToDate');
  next.restart('paths');
  expect(storage.get('paths')).toBe('["/data/remote/","/app/"]');
});

test('a package whose manifest names no sizes is installed, too', async () => {
  publish('2.2', { 'src/a.js': 'new a' });
  // Without sizes the total is 0, while the bytes done still come from the data, hence "5/0".
  remote.set('project.manifest', JSON.stringify({ version: '2.2', assets: { 'src/a.js': { md5: entry('new a').md5 } } }));
  await update.follow(store);
  const steps: string[] = [];
  update.progress = (done, total) => steps.push(`${done}/${total}`);
  expect([await update.download(), steps]).toEqual(['done', ['5/0']]);
});

// "forged" and "new aa" both have 6 characters, so only the digest can tell them apart. The last
// four cases fail while the manifest is read, before any file is requested.
test.each([
  ['a file with another digest', 'damaged', () => publish('2.2', { 'src/a.js': 'forged' }, { 'src/a.js': 'new aa' })],
  ['a file with another size', 'damaged', () => publish('2.2', { 'src/a.js': 'new' }, { 'src/a.js': 'new a' })],
  ['a missing file', 'broken', () => publish('2.2', {}, { 'src/a.js': 'new a' })],
  ['a file outside the package', 'unreachable', () => publish('2.2', { '../app/src/a.js': 'evil' })],
  ['a missing manifest', 'unreachable', () => remote.clear()],
  ['the answer of another page', 'unreachable', () => remote.set('project.manifest', '{"error":"log in first"}')],
  ['an invalid version', 'unreachable', () => remote.set('project.manifest', '{"version":2}')],
])('with %s the update is %s, and the old files stay in use', async (_what, outcome, arrange) => {
  const reporter = reportErrorsTo(() => {});
  // Some cases only clear or extend the map, so it has to exist and hold nothing from an earlier
  // test.
  remote = new Map();
  arrange();
  await update.follow(store);
  expect(await update.download()).toBe(outcome);
  // This one file comes from `follow`, which stores the old manifest with the new addresses.
  expect([...files.all.keys()].filter((path) => path.startsWith('/data/remote/'))).toEqual(['/data/remote/project.manifest']);
  expect(update.version).toBe('2.1');
  reportErrorsTo(reporter);
});

test('a damaged manifest is ignored, and a game without a manifest has the first version', async () => {
  publish('2.2', {});
  files.all.set('/data/remote/project.manifest', '{"assets":');
  await update.follow(store);
  expect(update.version).toBe('2.1');
  // The first `follow` has replaced the damaged manifest with a valid copy of 2.1, so everything
  // must go before the default version applies.
  files.all.clear();
  await update.follow(store);
  expect([update.version, await update.check()]).toEqual(['1.0.0', 'newVersion']);
});

test.each([
  ['2.1.0.12', '2.1.0.12', true],
  ['2.1.0.12', '2.1.0', true],
  ['2.1.0', '2.1.0.12', false],
  ['2.1.0.12', '2.1.0.11', false],
  ['2.1', '3.1', false],
])('the version %s needs no update if the package has %s: %s', (local, wanted, stays) => {
  expect(isUpToDate(local, wanted)).toBe(stays);
});
