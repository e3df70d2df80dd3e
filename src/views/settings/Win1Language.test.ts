/*
 * Taps another language twice in the open window: first with a failing request, then with a
 * working one. After each tap it compares the marked toggle, the stored language and the visible
 * texts, which must agree with each other.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { enterScene, loadWindows, textsOf } from '#common/testing/scene';
import { speak, useTablesAndTexts } from '#data/testing/content';
import { assets } from '#engine/assets/Assets';
import { Toggle } from '#engine/controls/Toggle';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import { ManualClock } from '#engine/time/ManualClock';
import { G } from '#GameUtils/G';
import { LS } from '#GameUtils/LS';
import Win1Language from '../../../resources/Win1/Win1Language';

beforeAll(async () => {
  await loadWindows({ 'Win1/Win1Language': Win1Language });
  useTablesAndTexts();
});
afterEach(() => stage.scene?.destroy());

test("the current language is marked, and a tap on another one changes it, unless its texts can't be loaded", async () => {
  const clock = ManualClock.install();
  await speak('id');
  enterScene('ViewLogin');
  Mgr.showWin1('Win1Language');
  clock.play(0.5);
  const toggles = Mgr.getWin1()?.getComponentsInChildren(Toggle) ?? [];
  const marked = () => toggles.filter((toggle) => toggle.isChecked).map((toggle) => toggle.node.name);
  expect(marked()).toEqual(['id']);
  const other = toggles.find((toggle) => toggle.node.name === 'zh_TW') as Toggle;
  const finger = new Finger(clock);
  // Fails just once, so the second tap below can load its texts.
  vi.spyOn(assets, 'request').mockRejectedValueOnce(new Error('no network'));
  finger.tap(other.node);
  // The tap marks the new language at once, before it is known whether its texts can be loaded.
  expect(marked()).toEqual(['zh_TW']);
  await arrival();
  // The failure puts the mark back on 'id', leaves the stored language alone and is reported in
  // the language still in use.
  expect([marked(), LS.get(G.defaule_language), textsOf(stage.scene).includes('Jaringan buruk. Coba lagi')]).toEqual([['id'], 'id', true]);
  clock.play(1);
  finger.tap(other.node);
  await arrival();
  // Now the mark, the stored code and the window's last text have all changed to the new language.
  expect([marked(), LS.get(G.defaule_language), textsOf(Mgr.getWin1()).at(-1)]).toEqual([['zh_TW'], 'zh_TW', '設定']);
});
