/*
 * Opens the page against a played server whose answer holds nothing but `EndTs`, then asks for a
 * share and reads the texts in the scene. With `GuaFenBtnState` absent, the page has to fall back
 * to `none` and explain the refusal.
 */
import { expect, test } from 'vitest';
import { enterScene, loadWindows, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import activity3068 from '../../../resources/Win1/Activity/activity3068';
import { Activity3068 } from './Activity3068';

test('players without a share in the pool read why, also if the server leaves out its state, because that is 0', async () => {
  await loadTables();
  await loadWindows();
  const clock = ManualClock.install();
  playServer({ CSYuanJieJinShengInfo: () => ({ EndTs: 9 }) });
  const page = activity3068.instantiate();
  enterScene().node.addChild(page);
  // The answer has to arrive first, because `onGuaFenBtnClicked` does nothing while the page has
  // no info.
  clock.play(0.5);
  page.getComponent(Activity3068)?.onGuaFenBtnClicked();
  clock.play(0.5);
  expect(textsOf(stage.scene).join()).toContain('您昨日未参与结缘');
});
