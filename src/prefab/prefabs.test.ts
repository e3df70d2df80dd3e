/*
 * Builds the game's content once, then puts each prefab under resources through the same checks.
 * Loading a prefab gives its spec, and the checks walk that tree for assets, text keys, handlers
 * and bindings; the last one also builds real nodes and looks at their components. The setup hook
 * has to finish first, because the lookups read the index and the texts that it fills.
 */
import { readFileSync } from 'node:fs';
import { beforeAll, describe, expect, test } from 'vitest';
import type { AtlasFile, ContentIndex } from '#engine/assets/Content';
import type { Component } from '#engine/Component';
import { i18nLabel } from '#i18n/i18nLabel';
import { i18nRichText } from '#i18n/i18nRichText';
import { given } from '#rules/testing/given';
import { buildContent } from '../../tools/content/build';
import { assetsOf, scopesOf } from './build';
import { AnyRows } from './kit/forms/rows';
import type { ScriptedPrefab } from './prefab';
import { type AssetRef, HandlerRef, type NodeSpec } from './Spec';

/**
 * The glob is lazy: each value is a function that imports the module on demand. The keys are the
 * relative paths as written here, so `exists` has to build its prefab paths in the same form.
 */
const prefabs = import.meta.glob<ScriptedPrefab>('../../resources/**/*.tsx', { import: 'default' });
const folder = '.cache/content/public/content/';
const read = <T>(file: string): T => JSON.parse(readFileSync(folder + file, 'utf8'));

let index: ContentIndex;
let texts: Record<string, string>;
/**
 * Parsed atlas files, shared by all tests so that each file is read only once.
 */
const atlases = new Map<string, AtlasFile>();

beforeAll(async () => {
  index = await buildContent({ root: process.cwd() });
  texts = read(index.texts.en ?? '');
}, 120_000);

/** Whether something exists at the path. */
function exists({ kind, path }: AssetRef): boolean {
  if (kind === 'skeleton') return path in index.skeletons;
  if (kind === 'font') return path in index.fonts;
  if (kind === 'atlas') return path in index.atlases;
  if (kind === 'prefab') return `../../resources/${path}.tsx` in prefabs;
  // What remains is a picture in an atlas: 'ui/shop/coin' is the frame 'coin' of the atlas
  // 'ui/shop'.
  const cut = path.lastIndexOf('/');
  const file = index.atlases[path.slice(0, cut)];
  if (!file) return false;
  if (!atlases.has(file)) atlases.set(file, read(file));
  return path.slice(cut + 1) in (atlases.get(file) as AtlasFile).frames;
}

/**
 * Parents come before their children. Prefabs inserted with `Use` are already merged into the
 * tree, but a list's row prefab sits in the part's values and isn't reached.
 */
const all = (spec: NodeSpec): NodeSpec[] => [spec, ...spec.children.flatMap(all)];
/** Texts that look like keys must exist as keys. All others are shown as they are. */
const isKey = (text: string) => /^([a-z]+_|Cfg\w+?)\d+$/.test(text);

const sources = import.meta.glob<string>('../**/*.ts', { query: '?raw', import: 'default' });

/** A member declared as `readonly name!: Type` must be bound by the prefab, because no other code can set it. */
async function boundMembers(script: { name: string }): Promise<string[]> {
  // Relies on a script's file being named after its class. A class without such a file adds no
  // members.
  const file = Object.keys(sources).find((path) => path.endsWith(`/${script.name}.ts`));
  const own = Array.from((await sources[file ?? '']?.())?.matchAll(/^ {2}readonly (\w+)!:/gm) ?? [], ([, member]) => member as string);
  // The prototype of a class is its superclass. A class that extends nothing has
  // Function.prototype, whose name is empty, and that ends the recursion.
  const base = Object.getPrototypeOf(script);
  return base.name ? [...own, ...(await boundMembers(base))] : own;
}

describe.each(Object.entries(prefabs))('%s', (_, load) => {
  test('only shows pictures that exist, and its script has all members and methods that it names', async () => {
    const { spec } = await load();
    const missing = assetsOf(spec).filter((ref) => !exists(ref));
    expect(missing.map(({ kind, path }) => `${kind} ${path}`)).toEqual([]);

    const keys = all(spec).flatMap(({ parts }) => parts.filter(({ type }) => type === i18nLabel || type === i18nRichText));
    // 'tip_25' looks like a key and needs a text that isn't empty; 'Hello' passes as it is.
    expect(keys.map(({ values }) => String(values.string)).filter((key) => isKey(key) && !texts[key])).toEqual([]);

    for (const { script, nodes } of scopesOf(spec)) {
      const made = new script() as Component & Record<string, unknown>;
      // `handlers` in tag.ts returns arrays, so the values are flattened to reach the HandlerRefs.
      const handlers = nodes.flatMap(({ parts }) => parts.flatMap(({ values }) => Object.values(values).flat()));
      const unknown = handlers.filter((value) => value instanceof HandlerRef && typeof made[value.method] !== 'function');
      expect(unknown).toEqual([]);
    }
  });

  test('shows no cannons or wings that players can’t get', async () => {
    // Takes the item number from the end of the path: 'pao/v12345' gives 12345, while six digits
    // give nothing.
    const looks = assetsOf((await load()).spec).flatMap(({ path }) => path.match(/(?<=pao\/v|fish_wing_)\d{5}$/) ?? []);
    expect(looks.filter((item) => !given.has(Number(item)))).toEqual([]);
  });

  test('gives each list whose rows have buttons a method for them', async () => {
    const { spec } = await load();
    const isDeaf = ({ values }: NodeSpec['parts'][number]) => {
      const row = all((values.row as ScriptedPrefab).spec).flatMap(({ parts }) => parts);
      const clicks = row.flatMap((part) => Object.values(part.values).flat()).filter((value) => value instanceof HandlerRef);
      // A row's button names the method 'act' and, as its text, the list's value that holds the
      // real handlers. With the text 'claim' and an empty `claim` on the list, `acts` is [[]], so
      // the list is deaf. One handler in any of these values is enough.
      const acts = clicks.filter(({ method }) => method === 'act').map(({ data }) => values[data]);
      return acts.length > 0 && acts.flat().length === 0;
    };
    const deaf = all(spec).filter(({ parts }) => parts.some((part) => part.type === AnyRows && isDeaf(part)));
    expect(
      deaf.map(({ binds, name }) => binds[0]?.member ?? name),
      'add claim, go, buy or tap to these lists, or use rows without buttons',
    ).toEqual([]);
  });

  test('can be created twice, with all references set', async () => {
    const prefab = await load();
    // Both copies are made before either is checked, so building the first must not use up or
    // change the shared spec.
    for (const root of [prefab.instantiate(), prefab.instantiate()]) {
      const unbound = all(prefab.spec).flatMap(({ binds }) => binds.map(({ member }) => member));
      const bound = root.getComponentsInChildren(Object as never).flatMap((component) => Object.entries(component));
      const names = new Set(bound.filter(([, value]) => value).map(([name]) => name));
      expect(unbound.filter((member) => !names.has(member))).toEqual([]);
      // Stricter than the check above, which accepts a name set on any component: here the
      // script's own instance must have the member.
      for (const { script } of scopesOf(prefab.spec)) {
        const [made] = root.getComponentsInChildren(script) as unknown as Record<string, unknown>[];
        expect((await boundMembers(script)).filter((member) => made?.[member] === undefined)).toEqual([]);
      }
      root.destroy();
    }
  });
});
