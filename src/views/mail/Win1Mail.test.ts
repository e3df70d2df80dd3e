import { afterEach, beforeAll, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import Win1Mail from '../../../resources/Win1/Win1Mail';
import Win2MailInfo from '../../../resources/Win2/Win2MailInfo';

beforeAll(() => loadWindows({ 'Win1/Win1Mail': Win1Mail, 'Win2/Win2MailInfo': Win2MailInfo }));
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
  expect(Mgr.getWin2()).toBeNull();
  tapText('game_748', clock);
  clock.play(0.5);
  await arrival();
  clock.play(0.1);
  const letters = textsOf(Mgr.getWin1());
  expect(mails).toEqual(expect.arrayContaining(['Monday', 'tip_475']));
  expect(letters).toEqual(expect.arrayContaining(['tip_676 Bo', 'Ahoy!', 'tip_678']));
});
