/*
 * Plays a whole sign-in against a scripted server: the window opens with two days signed, the
 * button is tapped, and the score, the red point, the day cells and the gift stamps are compared
 * before and after. The server's answers are computed from one shared list of days, so the tap
 * changes what later answers say.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { i18nMgr } from '#i18n/i18nMgr';
import Win1ChkIn from '../../../resources/Win1/Win1ChkIn';
import { Win1ChkIn as Window } from './Win1ChkIn';
import { Win1ChkInItemScr } from './Win1ChkInItemScr';

beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Win1/Win1ChkIn': Win1ChkIn });
});

test('signing in pays all awards of the answer and marks the day as taken', () => {
  // The window parses this one label as JSON, so it needs real content. Other keys come back
  // unchanged, which lets the test find texts by their keys.
  vi.spyOn(i18nMgr, '_getLabel').mockImplementation((key) =>
    key === 'CfgMonth_Signin1005' ? '{"Accumulate":[{"Describe":"a week"}]}' : key,
  );
  const clock = ManualClock.install();
  enterScene();
  PlayerRecord.setScore(0);
  // The window goes by the number of entries and not by their values, so days 3 and 4 mark the
  // first two cells.
  const SignDay = [3, 4];
  const gold = (Counts: number) => ({ Info: [{ ID: 0, Counts }] });
  playServer({
    // The third entry flips the answer to signed and adds the first gift.
    MonthSignInInfoResp: () => ({
      IsSigned: SignDay.length > 2,
      SignDay,
      AccCount: SignDay.length,
      AccAward: SignDay.length > 2 ? [3] : [],
    }),
    // The three parts have different sizes, so a part that is left out or paid twice would show in
    // the total.
    SignInResp: () => {
      SignDay.push(5);
      return { Award: gold(10), Info: gold(200), PlusAward: { PlusAward: gold(3000) } };
    },
  });
  RedPointManager.init();
  // Raised by hand, so that the check after the tap proves that signing in clears it.
  RedPointManager.productPointInfo('sign', true);
  const days = () => {
    const cells = stage.scene?.getComponentsInChildren(Win1ChkInItemScr) ?? [];
    return cells.slice(0, 4).map(({ mask, nodeEff }) => (mask.active ? 'taken' : nodeEff.active ? 'today' : ''));
  };
  const stamps = () => stage.scene?.getComponentsInChildren(Window)[0]?.stamps.map(({ node }) => node.active);
  Mgr.showWin1('Win1ChkIn');
  clock.play(1);
  expect(stamps()).toEqual([false, false, false]);
  expect(days()).toEqual(['taken', 'taken', 'today', '']);
  tapText('signIn_sign', clock);
  clock.play(1);
  // 3210 is 10 + 200 + 3000 on top of a score set to 0. The fourth cell stays unmarked, because
  // today's reward is gone and the next one is still ahead.
  expect([PlayerRecord.Score(), RedPointManager.getRedState('sign'), days()]).toEqual([3210, false, ['taken', 'taken', 'taken', '']]);
  expect(stamps()).toEqual([true, false, false]);
  expect(textsOf(stage.scene)).toEqual(expect.arrayContaining(['tip_140', 'a week', '15']));
});
