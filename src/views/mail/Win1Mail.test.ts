/*
 * Drives the mail window by taps on text keys, with a manual clock and a played server whose
 * answers each test sets up itself. The first test reads the texts of both lists and checks what a
 * mail without content does. The second looks at the names of the requests sent, to see whether a
 * deletion went out after a refused claim. The windows are loaded once, while the scene is
 * destroyed after each test.
 */
import { afterEach, beforeAll, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival, playOn } from '#common/testing/content';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import Win1Mail from '../../../resources/Win1/Win1Mail';
import Win2MailInfo from '../../../resources/Win2/Win2MailInfo';
import Win3Alert from '../../../resources/Win4/Win3Alert';

beforeAll(() => loadWindows({ 'Win1/Win1Mail': Win1Mail, 'Win2/Win2MailInfo': Win2MailInfo, 'Win4/Win3Alert': Win3Alert }));
afterEach(() => stage.scene?.destroy());

test('mails can be read and letters answered, even if the server fills in empty texts', async () => {
  const clock = ManualClock.install();
  enterScene();
  const empty = { Title: '', Content: '', From: '', Attach: false };
  playServer({
    MailInfoResp: () => ({ MailInfo: [{ ...empty, MailID: 1, InsertTime: 'Monday' }] }),
    // There is nothing to read in it.
    ReadMail: () => ({ MailID: 0, Status: 0, Content: '' }),
    PrivateMailInfo: () => ({ MailInfo: [{ ...empty, MailID: 2, From: 'Bo', Content: 'Ahoy!' }] }),
  });
  Mgr.showWin1('Win1Mail');
  clock.play(0.8);
  const mails = textsOf(Mgr.getWin1());
  tapText('tip_475', clock);
  clock.play(0.5);
  await arrival();
  // ReadMail answered with MailID 0, so onLook returns before it opens Win2MailInfo.
  expect(Mgr.getWin2()).toBeNull();
  tapText('game_748', clock);
  clock.play(0.5);
  await arrival();
  clock.play(0.1);
  const letters = textsOf(Mgr.getWin1());
  expect(mails).toEqual(expect.arrayContaining(['Monday', 'tip_475']));
  expect(letters).toEqual(expect.arrayContaining(['tip_676 Bo', 'Ahoy!', 'tip_678']));
});

test.each([
  ['a mail', ['tip_475', 'tip_824']],
  ['all mails', ['game_744']],
])('a player who deletes %s loses no awards if the server refuses to give them', async (_what, way) => {
  const clock = ManualClock.install();
  enterScene();
  const server = playServer({
    MailInfoResp: () => ({ MailInfo: [{ MailID: 1, Attach: true }] }),
    ReadMail: () => ({ MailID: 1, Status: 1, Attach: [{ ID: 0, Counts: 5 }] }),
    // This answer names no mails and no awards, which isRefused takes as a refusal.
    AttachMail: () => ({}),
    DeleteMail: ({ MailID }) => ({ MailID }),
  });
  Mgr.showWin1('Win1Mail');
  await playOn(clock, 1, 30);
  for (const text of [...way, 'game_1357']) {
    tapText(text, clock);
    await playOn(clock, 1, 30);
  }
  const sent = server.take().map(([name]) => name);
  // The claim must be tried and the deletion must not follow, because the awards would go with the
  // mails.
  expect([sent.includes('AttachMail'), sent.includes('DeleteMail')]).toEqual([true, false]);
});
