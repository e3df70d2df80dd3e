/*
 * Runs the whole content build on tiny projects and checks the index, the written files and the
 * reported faults. A test writes sources below a temporary root, builds, and follows the file
 * names in the index to the output. The build's memory lies below the same root, so a second build
 * within a test continues from the first, while the next test starts from nothing.
 */
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { AtlasFile, FrameRow, SkeletonFile } from '#engine/assets/Content';
import { buildContent } from './build';
import type { ContentError } from './ContentError';

let root: string;

beforeEach(() => {
  root = mkdtempSync(join(tmpdir(), 'content-'));
  // Node goes by this file when it decides whether the sources that end in `.ts` are ES modules.
  write('package.json', '{ "type": "module" }');
  mkdirSync(join(root, 'resources'));
});
afterEach(() => rmSync(root, { recursive: true, force: true }));

function write(file: string, text: string) {
  mkdirSync(dirname(join(root, file)), { recursive: true });
  writeFileSync(join(root, file), text);
}

const content = () => join(root, '.cache/content/public/content');
/**
 * If the index has no such entry, reading `missing` fails, and so does the test.
 */
const read = <T>(file: string | undefined): T => JSON.parse(readFileSync(join(content(), file ?? 'missing'), 'utf8'));

/** A picture of 40 × 30 with a square of 20 × 20 in it, 10 from the left and 4 from the top. */
const square = (colour: string, more = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="40" height="30" ${more}><rect x="10" y="4" width="20" height="20" fill="${colour}"/></svg>`;

/**
 * `built` gets a line like `atlases b` for each unit that was built without a fault. Units that
 * were up to date add none.
 */
async function build() {
  const built: string[] = [];
  const index = await buildContent({ root, log: (line) => built.push(line) });
  return { index, built };
}

async function problems(): Promise<string[]> {
  return buildContent({ root }).then(
    () => [],
    (error: ContentError) => error.problems,
  );
}

test('pictures of a folder are trimmed and packed with their edges repeated', async () => {
  write('resources/ui/red.svg', square('#ff0000'));
  write(
    'resources/ui/more.art.ts',
    `export default { blue: ${JSON.stringify(square('#0000ff'))}, none: '<svg xmlns="http://www.w3.org/2000/svg" width="8" height="6"/>' };`,
  );
  // At 1.5 pixels per unit this would be 2001 pixels wide. The test expects it on a page of its
  // own at scale 1, starting at 0, 0, which leaves no room for a repeated edge on the left or top.
  write(
    'resources/ui/wide.svg',
    '<svg xmlns="http://www.w3.org/2000/svg" width="1334" height="50"><rect width="1334" height="50" fill="#00ff00"/></svg>',
  );
  const { index } = await build();
  const { pages, frames } = read<AtlasFile>(index.atlases.ui);

  expect(Object.keys(frames)).toEqual(['blue', 'none', 'red', 'wide']);
  expect(frames.wide).toEqual([1, 0, 0, 1334, 50, 0, 0, 1334, 50]);
  expect(pages.map(({ scale }) => scale)).toEqual([1.5, 1]);
  // From the width on: an empty picture still takes one pixel, and keeps its full size of 8 × 6
  // for the layout.
  expect((frames.none as FrameRow).slice(3)).toEqual([1, 1, 0, 0, 8, 6]);
  const { data, info } = await sharp(join(content(), pages[0]?.file ?? ''))
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  for (const [name, channel] of [
    ['red', 0],
    ['blue', 2],
  ] as const) {
    const [page, x, y, width, height, ...place] = frames[name] as FrameRow;
    // The square's 20 units become 30 pixels at scale 1.5. The last four numbers stay in design
    // units: 10 and 4 were trimmed from the left and top of a picture of 40 × 30.
    expect([page, width, height, ...place]).toEqual([0, 30, 30, 10, 4, 40, 30]);
    // The picture covers the columns and rows 0 to 29. So -1 and 30 lie just outside it, where the
    // repeated edge must have the same colour, and 15 is its middle.
    for (const [column, row] of [
      [-1, -1],
      [30, 30],
      [15, 15],
      [-1, 15],
    ] as const) {
      // Each pixel has four bytes, with alpha as the last.
      const at = ((y + row) * info.width + x + column) * 4;
      expect(data[at + channel]).toBeGreaterThan(200);
      expect(data[at + 3]).toBe(255);
    }
  }
});

test("a skeleton's file says where the joint is in each picture", async () => {
  // The joint is the point 0, 0 of the drawing. As the view begins at -15, -10, the joint is 15
  // from the left and 10 from the top.
  const svg = square('#ff0000', 'viewBox="-15 -10 40 30"');
  write(
    'resources/ani/crab.skeleton.ts',
    `export default { pictures: { claw: ${JSON.stringify(svg)} }, bones: [{ name: 'root' }], slots: [], animations: {} };`,
  );
  const { index } = await build();
  const file = read<SkeletonFile>(index.skeletons['ani/crab']);
  expect(file.origins).toEqual({ claw: [15, 10] });
  // The empty `animations` are left out, but the empty `slots` stay.
  expect(file.data).toEqual({ bones: [{ name: 'root' }], slots: [] });
});

test('only what has changed is built again', async () => {
  // The odd quoting puts a literal `${colour}` into the written file, so that the drawing itself
  // fills in the imported colour. Thus `a` depends on a file outside `resources/`, and `b`
  // doesn't.
  write('resources/a/one.art.ts', `import { colour } from '../../tools/colour';\nexport default { one: \`${square(`$${'{colour}'}`)}\` };`);
  write('resources/b/two.svg', square('#00ff00'));
  write('tools/colour.ts', `export const colour = '#ff0000';`);
  const first = await build();
  expect(first.built).toContain('atlases b');
  expect(await build()).toEqual({ index: first.index, built: [] });

  write('tools/colour.ts', `export const colour = '#0000ff88';`);
  const second = await build();
  expect(second.built).toEqual(['atlases a']);
  expect(second.index.atlases.b).toBe(first.index.atlases.b);

  const kept = () =>
    readdirSync(content())
      .filter((file) => file.startsWith('a.'))
      .sort();
  const page = read<AtlasFile>(second.index.atlases.a).pages[0]?.file;
  // The old list went out of use only just now, and is kept for ten minutes for pages that are
  // still open.
  expect(kept()).toContain(first.index.atlases.a);
  // An hour is more than those ten minutes. Only `Date` is replaced, because the build would hang
  // if real timers stood still. This build has nothing to draw, but still deletes old files.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 3_600_000 });
  await build();
  vi.useRealTimers();
  expect(kept()).toEqual([page, second.index.atlases.a].sort());
});

// The drawing's own text stays the same here, so the list of files in the folder has to count as
// one of its sources.
test('a drawing that reads a folder is built again when a file is added there', async () => {
  write('beasts/one.txt', '');
  write(
    'resources/a/count.art.ts',
    `import { readdirSync } from 'node:fs';
const beasts = readdirSync(new URL('../../beasts/', import.meta.url));
export default Object.fromEntries(beasts.map((file) => [file, \`${square('#ff0000')}\`]));`,
  );
  await build();
  write('beasts/two.txt', '');
  const { built, index } = await build();
  expect(built).toEqual(['atlases a']);
  expect(Object.keys(read<AtlasFile>(index.atlases.a).frames).sort()).toEqual(['one.txt', 'two.txt']);
});

test('two builds at the same time do the work only once', async () => {
  write('resources/a/one.svg', square('#ff0000'));
  const runs = await Promise.all([build(), build()]);
  // The lock makes one build wait, and it then finds everything done. Either may come first, hence
  // the sorting.
  expect(runs.map(({ built }) => built.length).sort()).toEqual([0, 3]);
  expect(runs[0]?.index).toEqual(runs[1]?.index);
});

test('all faults are reported with their file, and everything else is still built', async () => {
  write('resources/a/one.svg', square('#ff0000'));
  // This good build gives `a` a version to fall back on. `b` is faulty from its beginning and has
  // none.
  const { index } = await build();
  write('resources/a/one.svg', '<svg');
  write('resources/a/two.art.ts', `import { missing } from './nowhere';\nexport default { two: missing };`);
  write('resources/b/same.svg', square('#ff0000'));
  write('resources/b/twice.art.ts', `export default { same: ${JSON.stringify(square('#ff0000'))} };`);
  write('resources/c/good.svg', square('#ff0000'));
  write(
    'resources/c/crab.skeleton.ts',
    `export default { pictures: {}, bones: [{ name: 'root', parent: 'x' }], slots: [], animations: {} };`,
  );
  write('resources/c/splash.sound.ts', `export const splash = {};`);
  write('resources/config/CfgFish.json', '[\n  { "ID": 1 },\n]');

  const found = await problems();
  for (const start of [
    /^resources\/a\/one\.svg: picture "one": /,
    /^resources\/a\/two\.art\.ts: .*nowhere/,
    /^resources\/b\/twice\.art\.ts: picture "same" is also in resources\/b\/same\.svg$/,
    /^resources\/c\/crab\.skeleton\.ts: bone "root": no bone "x" before it$/,
    /^resources\/c\/splash\.sound\.ts: has no default export$/,
    /^resources\/config\/CfgFish\.json: line 3: /,
  ])
    expect(found).toContainEqual(expect.stringMatching(start));
  // One fault must neither hide another in the same folder nor bring up further ones.
  expect(found).toHaveLength(6);

  // The index is written before the build rejects, so it can be read here. `a` still names its old
  // file, `b` is absent, and `c` has its atlas although the skeleton and the sound beside it are
  // faulty.
  const now = read<typeof index>('index.json');
  expect(now.atlases).toEqual({ a: index.atlases.a, c: expect.any(String) });
  expect(read<AtlasFile>(now.atlases.a).frames).toHaveProperty('one');
});

test('texts get a file for each language, tables one for each folder', async () => {
  // The columns are zh_CN, zh_TW, en and id. A row that is empty in all of them is allowed, unlike
  // one that lacks a single language.
  write('resources/texts/game.json', '{\n"game_1": ["鱼", "魚", "Fish", "Ikan"],\n"game_2": ["", "", "", ""]\n}');
  write('resources/config/CfgFish.json', '[{ "ID": 1 }]');
  write('resources/config2/CfgShop.json', '[]');
  const { index } = await build();
  expect(Object.entries(index.texts).map(([language, file]) => [language, read(file)])).toEqual([
    ['zh_CN', { game_1: '鱼', game_2: '' }],
    ['zh_TW', { game_1: '魚', game_2: '' }],
    ['en', { game_1: 'Fish', game_2: '' }],
    ['id', { game_1: 'Ikan', game_2: '' }],
  ]);
  expect([read(index.tables.config), read(index.tables.config2)]).toEqual([{ CfgFish: [{ ID: 1 }] }, { CfgShop: [] }]);
});

// The rows differ in one fault each. `good` shows that placeholders may change their order and
// that a plain percent sign is no fault, and `tag` that `</c>` counts as `</color>`. `JSON.parse`
// alone would silently keep the last `twice`, so finding it takes a look at the text itself.
test('the report of a faulty text names its key', async () => {
  write(
    'resources/texts/a.json',
    `{
"short": ["一", "一", "one"],
"empty": ["一", "一", "", "satu"],
"number": ["{a}条", "{a}條", "{a} fish", "ikan"],
"tag": ["<color=#fff>一</c>", "<color=#fff>一</color>", "<color=#fff>one</c>", "<color=#ffe>satu</c>"],
"good": ["100%送{b}{a}", "{a}{b}", "{a} for {b}", "{a} {b}"],
"twice": ["一", "一", "one", "satu"],
"twice": ["二", "二", "two", "dua"]
}`,
  );
  write('resources/texts/b.json', '{ "good": ["一", "一", "one", "satu"] }');
  // The order counts too: the repeated key comes before the faults of single rows, and `a.json`
  // before `b.json`.
  expect(await problems()).toEqual([
    'resources/texts/a.json: "twice" is also in another row',
    'resources/texts/a.json: "short": no text in the language id',
    'resources/texts/a.json: "empty": no text in the language en',
    'resources/texts/a.json: "number": zh_CN has {a}, id has none',
    'resources/texts/a.json: "tag": zh_CN has </color> <color=#fff>, id has </color> <color=#ffe>',
    'resources/texts/b.json: "good" is also in resources/texts/a.json',
  ]);
});
