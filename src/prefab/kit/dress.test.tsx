/*
 * Checks that `dressed` puts a theme's look on a copy of a description and leaves the source
 * alone. Both tests share one `page`, so a change leaking into it would show up in the second.
 */
import { expect, test } from 'vitest';
import { TapToggle } from '#common/windows/TapButton';
import { Component } from '#engine/Component';
import { VirtualList } from '#engine/controls/VirtualList';
import type { ScriptedPrefab } from '../prefab';
import type { NodeSpec } from '../Spec';
import { dressed } from './dress';
import { prefab } from './index';
import { soft } from './letters';

class Script extends Component {
  list: VirtualList | null = null;
}

const row = prefab(null, ({ Frame }) => <Frame look="row" />);
const page = prefab(Script, ({ Node, Tab, Frame, Text, List }) => (
  <Node>
    <Tab string="Gold" checked />
    <Frame look="panel" />
    <Text string="Coins" color={soft} />
    <List bind="list" row={row} />
  </Node>
));

const valuesOf = (spec: NodeSpec | undefined, part = 0) => spec?.parts[part]?.values ?? {};

test('a theme changes pictures and colours, also in the rows of lists', () => {
  const [tab, frame, text, list] = dressed(page.spec, 'vip').children;
  // `off` comes first because a tab lists its faces as `[off, on]`.
  expect(tab?.children.map((face) => valuesOf(face).frame)).toMatchObject([
    { path: 'res/ui/theme/vip/tab_off' },
    { path: 'res/ui/theme/vip/tab_on' },
  ]);
  expect(valuesOf(frame).frame).toMatchObject({ path: 'res/ui/theme/vip/panel' });
  expect(text?.values.color).toBe(0xead4ff);
  // The row is a prefab in the part's values, not a child, so it is reached through `inner.spec`.
  const inner = list?.parts.find(({ type }) => type === VirtualList)?.values.row as ScriptedPrefab;
  expect(valuesOf(inner.spec).frame).toMatchObject({ path: 'res/ui/theme/vip/row' });
});

test('the original isn’t changed, and references lead to the copies', () => {
  const copy = dressed(page.spec, 'ice');
  const [tab] = copy.children;
  const mark = tab?.parts.find(({ type }) => type === TapToggle)?.values.checkMark;
  // `toBe` compares identity: the mark is met as a part's value and again as a child, and both
  // must give one copy, or the toggle would hold a node outside the tree.
  expect(mark).toBe(tab?.children[1]);
  expect(valuesOf(page.spec.children[1]).frame).toMatchObject({ path: 'res/ui/theme/everyday/panel' });
  expect(copy.children[3]?.binds).toEqual(page.spec.children[3]?.binds);
});
