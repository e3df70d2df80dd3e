/*
 * Checks the amount, factor and kind that setCoinBonus hands to the tag's script, rather than the
 * text the player sees. The prefab is replaced by a bare node whose script keeps these arguments.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { BagData } from '../../data/BagData';
import { setCoinBonus } from './coinBonus';
import { loadWindows } from './testScene';

class JbjcScript extends Component {
  info: unknown[] = [];
  setJCInfo(...info: unknown[]): void {
    this.info = info;
  }
}
const instantiate = () => new Node().addComponent(JbjcScript).node;

beforeEach(() => loadWindows({ 'Toast/jbjc': { instantiate } }));
// The bag is shared by all cases, so a better card left in it would change the next factor.
afterEach(() => BagData.clearData());

test.each([
  ['12万', 10733, [120000, 0.8, 0]],
  ['1.5万', 10734, [15000, 1, 0]],
  ['1,234 gold', 10732, [1234, 0.5, 0]],
  [800, 10731, [800, 0.3, 0]],
  [800, 10016, null],
  ['nothing', 10734, null],
])('%j with card %i shows %j', (amount, card, info) => {
  BagData.setItemCnt(card, 1);
  const parent = new Node();
  // A second call must replace this tag, not add another; for 'nothing' no tag may remain.
  setCoinBonus(parent, 5);
  setCoinBonus(parent, amount);
  expect(parent.children.map((tag) => tag.getComponent(JbjcScript)?.info)).toEqual(info ? [info] : []);
});
