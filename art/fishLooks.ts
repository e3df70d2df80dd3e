/*
 * Finds the drawing of each fish in CfgFish.json while the module loads, so that `fishLook` can
 * answer at once from a map. The file list has to be built before the map, because `drawingOf`
 * searches it. A single fish without a drawing makes the import of this module fail.
 */
import { readdirSync } from 'node:fs';
import { lookOf } from '#views/fishing/fish/looks';
import fish from '../resources/config/CfgFish.json';
import type { Look, View } from './fishIcon';

/**
 * In `fishIcon`, with a reach of 46, half of a long fish becomes 46 * 1.6 = 73.6 units, and the
 * view moves 0.4 of that, about 29, to the right. The nose then lies about 44 from the middle,
 * just inside the edge at 48.
 */
const head: View = [1.6, 0.4];
const bust: View = [1.9, 0, 0.5];

/** For some kinds of fish, the part that shows them best in a small picture. All others are shown whole. */
const views: Readonly<Record<number, View>> = {
  11: [1.4, 0.3],
  22: [1.5, 0.35],
  25: [1.7, 0.45],
  30: [1.7, 0.45],
  32: [1.7, 0.45],
  34: head,
  35: [1.4, 0.2],
  36: [1.8, 0.5],
  45: [1.5, 0.2],
  46: head,
  52: head,
  54: [1.5, 0, 0.25],
  55: head,
  56: [1.7, 0.36, 0.24],
  57: [1.25, 0, 0],
  58: [1.7, 0, 0.35],
  59: [1.5, 0.3, 0.3],
  70: [1.45, 0, 0.3],
  80: [1.6, 0.4, 0.25],
  116: [1.7, 0, 0.28],
  310: bust,
  320: [1.7, 0, 0.35],
  340: [1.7, 0, 0.35],
  350: head,
  351: head,
  412: [1.9, 0, 0.35],
  415: [1.5, 0.2],
  600: bust,
  610: bust,
  620: bust,
  651: [1.4, 0, 0.1],
  652: [1.4, 0, 0.1],
  653: [1.4, 0, 0.1],
  654: [1.4, 0, 0.1],
  659: [1.7, 0, 0.38],
  660: [1.7, 0, 0.38],
  661: [1.7, 0, 0.38],
  662: [1.7, 0, 0.38],
  663: [1.7, 0, 0.38],
  664: [1.7, 0, 0.38],
  1100: bust,
  1121: bust,
  1200: [1.6, 0.4, 0.25],
  1400: [1.6, 0.4, 0.25],
  1410: [1.6, 0.4, 0.25],
  1420: [1.6, 0.4, 0.25],
  1430: [1.6, 0.4, 0.25],
  1440: [1.6, 0.4, 0.25],
  1450: [1.6, 0.4, 0.25],
  1550: [1.6, 0, 0.3],
  1810: [1.5, 0.2, 0.4],
  4000: [1.6, 0, 0.3],
  4200: [1.6, 0, 0.32],
  4300: [1.5, 0, 0.2],
  4500: bust,
  6000: [1.7, 0, 0.35],
  6001: [1.8, 0.45, 0.35],
  6010: [1.8, 0.4, 0.2],
  6100: [1.6, 0.4, 0.25],
  6200: [1.6, 0.55, 0],
};

/** The folders in which fish are drawn. */
const folders = [
  new URL('../resources/Game/fishuv/', import.meta.url),
  new URL('../resources/SpineFish/', import.meta.url),
  new URL('../resources/res/ani/heroes/', import.meta.url),
  new URL('../resources/res/ani/newfishani/', import.meta.url),
  new URL('../resources/res/img/xuanWu/', import.meta.url),
  new URL('../resources/res/temple/fishani/', import.meta.url),
];
/**
 * The list also holds folders, which the checks of the file endings drop later. Forward slashes
 * are needed because those checks look for paths such as `/resources/`.
 */
const files = folders.flatMap((folder) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => new URL(file.replaceAll('\\', '/'), folder).href),
);

/** Loads the drawing that the room shows, too. */
async function drawingOf(row: (typeof fish)[number]): Promise<Look> {
  const place = lookOf(row);
  const load = async (file: string) => (await import(file)).default;
  if ('skeletons' in place) {
    // The order of `files` decides, not that of `place.skeletons`: if several skeletons exist, the
    // one in the earliest folder wins.
    const file = files.find((one) => place.skeletons.some((path) => one.endsWith(`/resources/${path}.skeleton.ts`)));
    if (file) return load(file);
  } else {
    const drawings = files.filter((file) => file.includes(`/resources/${place.atlas}/`) && file.endsWith('.art.ts'));
    // If two files have a picture of the same name, the later file's picture replaces the earlier
    // one.
    const pictures = Object.entries<string>(Object.assign({}, ...(await Promise.all(drawings.map(load)))));
    const own = pictures.filter(([name]) => name.startsWith(place.stem));
    if (own.length > 0) return Object.fromEntries(own);
  }
  throw new Error(`fish ${row.kindId} has no drawing called "${row.fileName}"`);
}

const looks = new Map(await Promise.all(fish.map(async (row) => [row.kindId, await drawingOf(row)] as const)));

/** How a small picture shows a kind of fish. */
export function fishLook(kind: number): [look: Look, view?: View] {
  const look = looks.get(kind);
  if (!look) throw new Error(`there is no fish ${kind} in resources/config/CfgFish.json`);
  // Without an entry in `views` the second value is undefined, and `fitted` falls back to `[1]`,
  // the whole fish.
  return [look, views[kind]];
}
