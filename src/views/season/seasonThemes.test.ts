/*
 * Opens the challenge window in season 6 with real content, waits for the themed page prefab and
 * checks that the theme paths it shows all belong to ice.
 */
import { beforeAll, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { enterScene } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { assets } from '#engine/assets/Assets';
import { ManualClock } from '#engine/time/ManualClock';
import { useRealContent } from '../testing/realContent';

beforeAll(() => useRealContent(), 120_000);

test("the season's windows and their pages use its theme", async () => {
  const clock = ManualClock.install();
  enterScene();
  playServer({});
  SaiJiInfoDate.addEvent();
  SaiJiInfoDate.curSaiJi = 6;
  Mgr.showWin2('Win2SJTaskAndChall');
  const page = () => assets.get('prefab', 'Win2/Season/SeasonWeeks@ice');
  // Loading needs real time, so up to 200 rounds of 20 ms alternate with steps of the manual
  // clock.
  for (let i = 0; i < 200 && !page(); i++) {
    await new Promise((goOn) => setTimeout(goOn, 20));
    clock.play(0.1);
  }
  expect(Mgr.getWin2()?.name).toBe('Win2SJTaskAndChall');
  const themes = page()?.shows?.flatMap((path) => /theme\/(\w+)/.exec(path)?.[1] ?? []);
  // If the page never arrived, the set is empty and this fails.
  expect([...new Set(themes)]).toEqual(['ice']);
});
