import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import type { AtlasFile } from '#engine/assets/Content';
import { buildContent } from './build';

const read = (folder: string, ending: RegExp) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => ending.test(file))
    .map((file) => [file.replaceAll('\\', '/'), readFileSync(`${folder}/${file}`, 'utf8')] as const);

/** The files that may use texts, pictures and sounds: scripts, prefabs and tables, but no tests, and no drawings or sounds themselves. */
const askers = ['src', 'server', 'rules', 'resources'].flatMap((folder) =>
  read(folder, /^(?!texts|first|detail|.*(testing\/|\.(test|art|skeleton|font|sound)\.)).*\.(tsx?|json)$/).map(([, text]) => text),
);

const texts = read('resources/texts', /\.json$/).map(([file, rows]) => [file, Object.keys(JSON.parse(rows))] as const);

test('keys of texts are written in full, so that a search finds them and the compiler checks them', () => {
  const numbered = new Set(texts.flatMap(([, keys]) => keys.flatMap((key) => /^(\D+)\d+$/.exec(key)?.[1] ?? [])));
  // The server names lines of news by their numbers.
  numbered.delete('server_');
  const reckoned = new RegExp(`\`(${[...numbered].join('|')})\\$\\{.*`, 'g');
  expect(askers.flatMap((text) => text.match(reckoned) ?? [])).toEqual([]);
});

test('every text is used', () => {
  const art = read('art', /\.ts$/).flatMap(([, text]) => text.match(/(?<=\btexts\.)\w+/g) ?? []);
  const asked = new Set([...art, ...askers.flatMap((text) => text.split(/\\?['"`]/))]);
  const idle = texts.map(([file, keys]) => [file, keys.filter((key) => !asked.has(JSON.stringify(key).slice(1, -1)))] as const);
  expect(
    idle.filter(([file, keys]) => file !== 'elsewhere.json' && keys.length > 0),
    'Delete these texts. If only other servers or tables use them, move them to elsewhere.json',
  ).toEqual([]);
});

/** Whole drawings and fonts that nothing shows yet, kept for features that may still come. */
const waiting = [
  'i18n/sprite/*/hhyy/td/iconhhtd',
  'i18n/sprite/*/hhyy/td/iconzztd',
  'res/ani/gfx_boom',
  'res/ani/heroes/smith',
  'res/ani/leidian',
  'res/font/diaoluo_b',
  'res/font/jsxpt',
  'res/img/fishing/shengdeng_4',
  'res/ui/fish_ui/fe_dead_ani_10',
  'res/ui/fish_ui/fe_shiguangdanbg',
  'res/ui/fish_ui/hf_node6',
  'res/ui/menu/repair',
  'res/ui/room/next_room',
];

test('every sound and drawing is used', async () => {
  const { atlases, skeletons, fonts } = await buildContent({ root: process.cwd() });
  const pictures = Object.entries(atlases).flatMap(([path, file]) => {
    const { frames }: AtlasFile = JSON.parse(readFileSync(`.cache/content/public/content/${file}`, 'utf8'));
    return Object.keys(frames).map((name) => `${path}/${name}`);
  });
  const sounds = read('resources/res/sfx', /\.sound\.ts$/).map(([file]) => `res/sfx/${file.replace('.sound.ts', '')}`);

  const series = (name: string) => name.replace(/[_\d]+$/, '');
  const words = new Set(askers.flatMap((text) => text.match(/[\w-]+/g) ?? []));
  const names = new Set([...words].map(series));
  // Finds paths like `res/ui/page/burst_${look}`, but not `res/ui/page/${name}`, which would count as a use of everything in that folder.
  const reckoned = askers.flatMap((text) =>
    Array.from(text.matchAll(/`([\w/-]+\/[^`/]*\$\{[^`]*)`/g), ([, path = '']) => path.replace(/\$\{.*?\}/g, '*')).filter((path) =>
      /^[\w/*-]+(?<!\/\*)$/.test(path),
    ),
  );
  const ways = new RegExp(`(^|/)(${[...new Set(reckoned)].join('|').replaceAll('*', '[^/]+')})$`);
  const isAsked = (path: string) => {
    const [name = '', folder = '', above = ''] = path.split('/').reverse();
    const own = series(name);
    // An animation's pictures may be found by the name of their folder, or by that of the creature's folder above it.
    const isMove = [folder, above].some((one) => words.has(one) && (own.startsWith(one) || one.endsWith(own)));
    return names.has(own) || isMove || ways.test(path);
  };
  const idle = [...pictures, ...Object.keys(skeletons), ...Object.keys(fonts), ...sounds].filter((path) => !isAsked(path));
  expect(
    [...new Set(idle.map((path) => path.replace(/(?<=^i18n\/sprite\/)\w+/, '*')))].sort(),
    'Delete those that nothing uses, or add a whole drawing to the list above. Remove from the list what is used now',
  ).toEqual(waiting);
});
