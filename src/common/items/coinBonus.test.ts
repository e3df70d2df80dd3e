/*
 * Checks which text setCoinBonus puts on a button for the cards in the bag, and that the text
 * follows later changes of the bag. The tests fill BagData first, then read the button's texts
 * right after the call, without waiting, which works because the prefab is loaded before each
 * test.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { BagData } from '#data/BagData';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import jbjc from '../../../resources/Toast/jbjc';
import { enterScene, loadWindows, textsOf } from '../testing/scene';
import { setCoinBonus } from './coinBonus';

let button: Node;

beforeEach(async () => {
  await loadWindows({ 'Toast/jbjc': jbjc });
  button = new Node();
  enterScene().node.addChild(button);
});
afterEach(() => {
  BagData.clearData();
  stage.scene?.destroy();
});

test.each<[string | number, number, number, string[]]>([
  ['12万', 10733, 0, ['+96K']],
  ['1.5万', 10734, 0, ['+15K']],
  ['1,234 gold', 10732, 0, ['+617']],
  [30000, 10731, 0, ['+9K']],
  [800, 10731, 1, ['+30%']],
  [800, 10016, 0, []],
  ['nothing', 10734, 0, []],
])('%j with the bonus card %i, shown as kind %i, reads %j', (amount, card, kind, texts) => {
  BagData.setItemCnt(card, 1);
  // The tag for 5 must be gone after the next call, even if that one shows nothing: 'nothing'
  // reads as 0 gold.
  setCoinBonus(button, 5);
  setCoinBonus(button, amount, 0, 0, 1, kind);
  expect(textsOf(button)).toEqual(texts);
});

test("the bonus is that of the player's best card, and disappears with the last card", () => {
  // Each call builds on the bag that the last one left. Only the notification tells the tag to
  // change, as setCoinBonus isn't called again.
  const shown = (cards: Record<number, number>) => {
    for (const [card, count] of Object.entries(cards)) BagData.setItemCnt(Number(card), count);
    LNotificationCenter.postNotification(NotifyKey.ON_COIN_JBJC);
    return textsOf(button);
  };
  BagData.setItemCnt(10731, 1);
  setCoinBonus(button, 1000);
  expect([shown({ 10733: 1 }), shown({ 10733: 0 }), shown({ 10731: 0 })]).toEqual([['+800'], ['+300'], []]);
  expect(button.children).toEqual([]);
});
