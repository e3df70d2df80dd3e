/*
 * Checks which picture each item, player or folder name leads to. The season's entry lies in the
 * shared UserConfigData, so it is cleared after every test.
 */
import { afterEach, expect, test } from 'vitest';
import { UserConfigData } from '#data/UserConfigData';
import { resPaths } from './resPaths';

afterEach(() => {
  UserConfigData.setTotalController(null);
});

test.each([
  [10502, 10000],
  [10195, 10001],
  [10171, 10170],
  [10003, 10003],
  [5, 5],
])('item %i shows the picture of %i', (id, icon) => {
  expect(resPaths.imgItemPath(id)).toBe(`res/img/item/item_${icon}`);
});

test('the season may change the picture of its currency', () => {
  // The season is the entry at index 1. It changes only item 5, the currency; item 4 stays a plain
  // number.
  UserConfigData.setTotalController({ CurrencyActivityRes: ['', 3] });
  expect([resPaths.getItemIcon(5), resPaths.getItemIcon(4)]).toEqual(['5_3', 4]);
});

test.each([
  ['10157.png', 'res/img/item/item_10000'],
  ['box.png', 'res/img/item/box.png'],
  ['changeIcon2', 'res/img/itemChange/changeIcon2'],
])('the path for the picture file %s', (file, path) => {
  expect(resPaths.imgItemByname(file)).toBe(path);
});

test("the players' pictures have numbers of their own, up to 10000", () => {
  expect([resPaths.imgIco(10000), resPaths.imgIco(10001)]).toEqual(['res/img/headIco/ico_10000', 'res/img/item/item_10001']);
});

// A pattern without a * ignores the name, and "$&" in a name must come out unchanged.
test.each([
  ['img', 'a', 'res/img/a'],
  ['getIcon', 7, 'res/img/lobbyicon/icon7'],
  ['imgCountry', 86, 'res/img/country/country86.png'],
  ['imgFishUVPath', 'a', 'res/fishuv/'],
  ['imgZhuanPan', 'a$&b', 'a$&b'],
] as const)('the path for a name in the folder %s', (folder, name, path) => {
  expect(resPaths[folder](name)).toBe(path);
});
