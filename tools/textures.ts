// Measures how much memory of the graphics card the pictures of the lobby and of the rooms need while fish come and go, and fails above the
// limits. What happens to come together for a few seconds an hour may need a few megabytes more.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { AtlasFile, SkeletonFile } from '#engine/assets/Content';
import { GreatFish } from '#rules/GreatFish';
import { isAmong } from '#rules/rooms';
import type { FishRow } from '#rules/Tables';
import { lookOf } from '#views/fishing/fish/looks';
import { visitorsOf } from '../server/room/balance/guests';
import { Tides } from '../server/room/balance/Tides';
import { formations, type Kind, type Room, roads, rooms, timetable } from '../server/room/balance/tables';
import { table } from '../server/tables';
import { buildContent } from './content/build';
import { seeded } from './seeded';

const root = join(import.meta.dirname, '..');
/** In millions of bytes. */
const limits = { ordinary: 80, fullest: 130 };
/** A page of pictures stays on the graphics card for so many seconds after it was last shown. */
const stays = 40;
const minutes = 120;
/** The part of the time in which a room must keep to the limit `fullest`. */
const mostly = 0.995;

/** Pictures that every room needs, whoever plays there. */
const always = ['res/ui/room', 'res/ui/fish_ui', 'res/ui/kit', 'res/ui/zidan', 'res/ui/hit'];
/** Further pictures of some kinds, by the beginnings of their paths. */
const besides: Record<number, string[]> = {
  [GreatFish.RockStar]: ['res/bg/stage'],
  [GreatFish.ThunderDragon]: ['res/bg/thunder'],
  [GreatFish.JadeKirin]: ['Game/fishuv/nianshou/ns_1_lv/'],
  [GreatFish.AzureKirin]: ['Game/fishuv/nianshou/ns_1_lan/'],
  [GreatFish.VioletKirin]: ['Game/fishuv/nianshou/ns_1_zi/'],
  [GreatFish.AshFireKirin]: ['Game/fishuv/nianshou/ns_2_hui/', 'Game/fishuv/nianshou/ns_2_hong/ns_2_hong_bz'],
  [GreatFish.VioletFireKirin]: ['Game/fishuv/nianshou/ns_2_zi/', 'Game/fishuv/nianshou/ns_2_hong/ns_2_hong_bz'],
  [GreatFish.RedFireKirin]: ['Game/fishuv/nianshou/ns_2_hong/'],
};
const seats = { cannons: 'res/ani/pao/', wings: 'res/ani/wing/' };

const index = await buildContent({ root });
const read = <T>(file = ''): T => JSON.parse(readFileSync(join(root, '.cache/content/public/content', file), 'utf8'));
const fish = new Map(table('CfgFish').map((row) => [row.kindId, row]));
const seas = table('CfgSea');
const places = table('CfgStart');
const lobby = ['res/bg', 'res/img/lobby', 'res/ui/kit', 'res/ui/menu', 'res/ui/page', 'res/ui/theme', 'res/img/item'].filter(
  (path) => path in index.atlases,
);

/**
 * The size of each page in millions of bytes, by its file. It includes the smaller copies that the card makes for drawing pictures smaller,
 * which add a third.
 */
type Pages = Map<string, number>;
const pagesOf = ({ pages, frames }: AtlasFile, stem = ''): Pages => {
  const used = new Set(Object.keys(frames).flatMap((name) => (name.startsWith(stem) ? (frames[name]?.[0] ?? []) : [])));
  return new Map(pages.filter((_, i) => used.has(i)).map(({ file, width, height }) => [file, (width * height * 4 * 4) / 3 / 1e6]));
};
const atlas = (path: string, stem?: string) => pagesOf(read<AtlasFile>(index.atlases[path]), stem);
const skeleton = (path: string) => pagesOf(read<SkeletonFile>(index.skeletons[path]).atlas);
const sizeOf = (pages: Pages) => [...pages.values()].reduce((sum, size) => sum + size, 0);
const joined = (...all: Pages[]): Pages => new Map(all.flatMap((pages) => [...pages]));

const shownBy = new Map<Kind, Pages>();
function kindPages(kind: Kind): Pages {
  let pages = shownBy.get(kind);
  if (!pages) {
    const pictures = lookOf(fish.get(kind.kind) as FishRow);
    if ('atlas' in pictures) pages = atlas(pictures.atlas, pictures.stem);
    else pages = skeleton(pictures.skeletons.find((path) => path in index.skeletons) ?? '');
    for (const start of besides[kind.kind] ?? []) {
      const atlases = Object.keys(index.atlases).filter((path) => path.startsWith(start));
      const skeletons = Object.keys(index.skeletons).filter((path) => path.startsWith(start));
      pages = joined(pages, ...atlases.map((path) => atlas(path)), ...skeletons.map(skeleton));
    }
    shownBy.set(kind, pages);
  }
  return pages;
}

/** The cannons, wings and nets of four players, either those of middling size or the largest. */
function gearOfFour(which: 'middle' | 'largest'): Pages {
  const four = (found: Pages[]) => {
    const sorted = found.sort((a, b) => sizeOf(b) - sizeOf(a));
    const from = which === 'largest' ? 0 : Math.floor(sorted.length / 2);
    return sorted.slice(from, from + 4);
  };
  const below = (folder: string) => Object.keys(index.skeletons).filter((path) => path.startsWith(folder));
  const nets = Object.keys(index.atlases)
    .filter((path) => path.startsWith('res/ui/wang'))
    .flatMap((path) => {
      const stems = new Set(Object.keys(read<AtlasFile>(index.atlases[path]).frames).map((name) => name.replace(/\d+$/, '')));
      return [...stems].map((stem) => atlas(path, stem));
    });
  return joined(...four(below(seats.cannons).map(skeleton)), ...four(below(seats.wings).map(skeleton)), ...four(nets));
}

/** Simulates two hours in a room, and returns how much memory it needs. */
function measure(room: Room, sea: string) {
  const tides = new Tides(room, { timetable, roads, formations }, seeded(1));
  const place = places.find((one) => isAmong(room.rooms, one));
  if (place) tides.visitors = visitorsOf(place);
  const still = joined(atlas(`res/bg/${sea}`), ...always.map((path) => atlas(path)));
  const [usual, fullest] = [sizeOf(joined(still, gearOfFour('middle'))), sizeOf(joined(still, gearOfFour('largest')))];
  const last = new Map<string, { size: number; seen: number }>();
  const moments: { size: number; boss: string }[] = [];
  for (let now = 0; now < minutes * 60; now++) {
    tides.advance(now);
    const boss = [...tides.fish].find(({ role }) => role === 'boss')?.kind.name ?? '';
    for (const { kind, from } of tides.fish) {
      if (from <= now) for (const [file, size] of kindPages(kind)) last.set(file, { size, seen: now });
    }
    let size = 0;
    for (const page of last.values()) if (page.seen > now - stays) size += page.size;
    moments.push({ size, boss });
  }
  moments.sort((a, b) => a.size - b.size);
  const most = moments[Math.floor(moments.length * mostly)];
  return { ordinary: usual + (moments[moments.length >> 1]?.size ?? 0), fullest: fullest + (most?.size ?? 0), boss: most?.boss };
}

console.log(`Lobby ${Math.round(sizeOf(joined(...lobby.map((path) => atlas(path)))))} MB`);
console.log(`Four seats ${Math.round(sizeOf(gearOfFour('middle')))} MB, at most ${Math.round(sizeOf(gearOfFour('largest')))} MB`);
let tooMuch = false;
for (const room of rooms) {
  const sea = seas.find((one) => places.some((place) => isAmong(room.rooms, place) && isAmong(one.rooms, place)))?.name ?? 'reef';
  const { ordinary, fullest, boss } = measure(room, sea);
  const isTooMuch = ordinary > limits.ordinary || fullest > limits.fullest;
  tooMuch ||= isTooMuch;
  const name = room.rooms.map((key) => key.join(' ')).join(', ');
  console.log(
    `${name}: ${Math.round(ordinary)} MB, hardly ever above ${Math.round(fullest)} MB${boss && ` with ${boss}`}${isTooMuch ? ': too much' : ''}`,
  );
}
process.exitCode = tooMuch ? 1 : 0;
