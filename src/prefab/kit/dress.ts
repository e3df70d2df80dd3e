import { RuleButton } from '#common/windows/RuleButton';
import { ScriptedPrefab } from '../prefab';
import { AssetRef, isSpec, type NodeSpec, PartRef } from '../Spec';
import { dark, soft } from './letters';
import { type Theme, type ThemeName, themes } from './themes';

const everyday = 'res/ui/theme/everyday/';

/** The kit's pictures that each theme replaces, and their names in a theme. */
const pictures: Partial<Record<string, string>> = {
  'res/ui/kit/frame': 'frame',
  'res/ui/kit/title': 'plate',
  'res/ui/kit/inset': 'panel',
  'res/ui/kit/row': 'row',
  'res/ui/kit/card': 'card',
  'res/ui/kit/cell': 'cell',
  'res/ui/kit/count': 'counter',
  'res/ui/kit/bar_back': 'bar',
  'res/ui/kit/edit': 'edit',
  'res/ui/kit/tab_on': 'tab_on',
  'res/ui/kit/tab_off': 'tab_off',
  'res/ui/kit/side_on': 'side_on',
  'res/ui/kit/side_off': 'side_off',
};

/** The default colours of texts, and the theme's colour that replaces each of them. */
const colours = new Map<unknown, keyof Theme>([
  [dark, 'well'],
  [0x0a2348, 'well'],
  [soft, 'soft'],
  [0x7fa3d0, 'edge'],
  [0x6b3208, 'letter'],
]);
const coloured = new Set(['color', 'outlineColor']);

/**
 * Returns a copy of a description, with the pictures and colours of a theme. Rows of lists are changed, too. It must be a copy, because
 * another window may show parts of the same description in another theme.
 */
export function dressed(root: NodeSpec, name: ThemeName): NodeSpec {
  const copies = new Map<NodeSpec, NodeSpec>();

  const copyOf = (spec: NodeSpec): NodeSpec => {
    const known = copies.get(spec);
    if (known) return known;
    const copy = { ...spec };
    copies.set(spec, copy);
    copy.values = all(spec.values);
    copy.parts = spec.parts.map((part) => {
      const values = all(part.values);
      // The rules open in the same theme.
      return { ...part, values: part.type === RuleButton ? { ...values, theme: name } : values };
    });
    if (spec.given) copy.given = all(spec.given);
    copy.children = spec.children.map(copyOf);
    return copy;
  };
  const all = (values: Record<string, unknown>) =>
    Object.fromEntries(Object.entries(values).map(([key, value]) => [key, coloured.has(key) ? tint(value) : change(value)]));
  const tint = (value: unknown) => {
    const colour = colours.get(value);
    return colour ? Number.parseInt(themes[name][colour].slice(1), 16) : value;
  };
  const change = (value: unknown): unknown => {
    if (value instanceof AssetRef) return new AssetRef(value.kind, inTheme(value.path));
    if (value instanceof PartRef) return new PartRef(copyOf(value.spec), value.type);
    if (value instanceof ScriptedPrefab) return new ScriptedPrefab(value.script, () => dressed(value.spec, name));
    if (Array.isArray(value)) return value.map(change);
    return isSpec(value) ? copyOf(value) : value;
  };
  const inTheme = (path: string) => {
    const own = pictures[path] ?? (path.startsWith(everyday) ? path.slice(everyday.length) : undefined);
    return own ? `res/ui/theme/${name}/${own}` : path;
  };
  return copyOf(root);
}
