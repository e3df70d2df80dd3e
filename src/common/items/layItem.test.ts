/*
 * Checks how rows of numbers from a table become items, and how layItem shows items in a row of
 * cells. The cells carry a small component that keeps what it was given, so the tests can compare
 * it.
 */
import { expect, test } from 'vitest';
import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { awardItems, awardToPropInfo } from './awardItems';
import { layItem } from './layItem';

// A missing expiry becomes 0, a fourth number is left out here, and a row without a count gives
// null.
test.each([
  [[10016, 5], { ID: 10016, Counts: 5, Expire: 0 }],
  [[10016, 5, 86400, 1], { ID: 10016, Counts: 5, Expire: 86400 }],
  [[10016], null],
  [[], null],
  [null, null],
])('the award %j becomes an item', (award, expected) => {
  expect(awardToPropInfo(award)).toEqual(expected);
});

test("a table's awards keep their light", () => {
  expect(awardItems([[10016, 5, 0, 2]])).toEqual([{ ID: 10016, Counts: 5, Expire: 0, Light: 2 }]);
});

/**
 * layItem finds this component by the text 'CommProp', so the class must keep its name.
 */
class CommProp extends Component {
  data: unknown = null;
  setData(...data: unknown[]): void {
    this.data = data;
  }
}

test('items are shown in copies of the hidden first cell, and the copies are reused', () => {
  const row = new Node();
  layItem(row, [{}]);
  expect(row.children).toEqual([]);
  const template = new Node();
  template.addComponent(CommProp);
  row.addChild(template);
  const shown = () => row.children.filter((cell) => cell.active).map((cell) => cell.getComponent(CommProp)?.data);
  layItem(row, [{ id: 1 }, { id: 2 }], true);
  expect(shown()).toEqual([
    [{ id: 1 }, true],
    [{ id: 2 }, true],
  ]);
  layItem(row, [{ id: 3 }]);
  // The three children are the template and two copies: the first copy now shows item 3, the
  // second is hidden but kept.
  expect([shown(), row.children.length]).toEqual([[[{ id: 3 }, false]], 3]);
});
