import { afterEach, beforeAll, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { enterScene, loadWindows, textsOf } from '#common/testing/scene';
import { useTablesAndTexts } from '#data/testing/content';
import { Toggle } from '#engine/controls/Toggle';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import { ManualClock } from '#engine/time/ManualClock';
import { G } from '#GameUtils/G';
import { LS } from '#GameUtils/LS';
import { i18nMgr } from '#i18n/i18nMgr';
import Win1Language from '../../../resources/Win1/Win1Language';

beforeAll(async () => {
  await loadWindows({ 'Win1/Win1Language': Win1Language });
  useTablesAndTexts();
});
afterEach(() => stage.scene?.destroy());

test('the current language is marked, and a tap on another one changes it at once', async () => {
  const clock = ManualClock.install();
  i18nMgr.setLanguage('id');
  enterScene('ViewLogin');
  Mgr.showWin1('Win1Language');
  clock.play(0.5);
  const toggles = Mgr.getWin1()?.getComponentsInChildren(Toggle) ?? [];
  const marked = () => toggles.filter((toggle) => toggle.isChecked).map((toggle) => toggle.node.name);
  expect(marked()).toEqual(['id']);
  const other = toggles.find((toggle) => toggle.node.name === 'zh_TW') as Toggle;
  new Finger(clock).tap(other.node);
  await arrival();
  expect([marked(), LS.get(G.defaule_language), textsOf(Mgr.getWin1()).at(-1)]).toEqual([['zh_TW'], 'zh_TW', '設定']);
});
