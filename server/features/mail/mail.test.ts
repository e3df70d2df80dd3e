/*
 * Tests mails and letters through the messages that clients exchange with a server. Visitors send
 * requests and wait for the answers, while the director's calls change accounts, fill mailboxes or
 * move the clock, which players can't do themselves. Within a test the steps share a mailbox, so
 * what is read, claimed or deleted early decides what later lists contain.
 */
import { expect, it } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { regulars } from '../../room/robots/regulars';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('the contents of a mail can be claimed once, mails last two weeks, and letters can be answered', async () => {
  const { port } = await startTestServer({ director: true });
  const [anna, bo] = [await Visitor.enter(port, 'anna'), await Visitor.enter(port, 'bo')];
  // Waits for the next push of red points, so the calls have to follow the order in which the
  // server sends them.
  const isLit = async (visitor: Visitor) => (await visitor.next('ReddotPush')).Key.includes('1_0');
  expect(await isLit(anna)).toBe(true);

  anna.send('MailInfoResp');
  const [mail] = (await anna.next('MailInfoResp')).MailInfo;
  expect(mail).toMatchObject({ Title: 'mail_welcome', Status: 0, Attach: true });
  anna.send('ReadMail', { MailID: mail?.MailID });
  expect(await anna.next('ReadMail')).toMatchObject({ Status: 1, ContentFromat: ['Player10000001'] });
  // Reading isn't enough to put the red point out, because the rewards are still unclaimed.
  expect(await isLit(anna)).toBe(true);
  anna.send('AttachMail', { MailID: -1 });
  // The answer names the mails that were claimed, not the -1 that was sent for all of them.
  expect((await anna.next('AttachMail')).MailID).toEqual([mail?.MailID]);
  expect(await isLit(anna)).toBe(false);
  anna.send('AttachMail', { MailID: -1 });
  expect(await anna.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.Happy_Bomb_Got });

  const letter = { ToUser: 10000002, Content: ' Ahoy! ', ReplyID: 0 };
  anna.send('SendLetterReq', letter);
  // The server looks for the text and the receiver before it checks the VIP level, so this error
  // also shows that Bo was found.
  expect(await anna.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.Vip_Min_Limit });
  for (const who of ['anna', 'bo']) await direct(port, 'account', { who, profile: { VipLevel: 1 } });
  anna.send('SendLetterReq', letter);
  await anna.next('SendLetterReq');
  const letters = async (visitor: Visitor) => {
    visitor.send('PrivateMailInfo');
    return (await visitor.next('PrivateMailInfo')).MailInfo;
  };
  const [received] = await letters(bo);
  expect(received).toMatchObject({ From: 'Player10000001', Content: 'Ahoy!', Status: 0 });
  // No receiver is given: the server takes the author of the letter that is answered.
  bo.send('SendLetterReq', { ToUser: 0, Content: 'Ahoy yourself', ReplyID: received?.MailID });
  await bo.next('SendLetterReq');
  // Bo's own list shows the letter as answered. Fetching Anna's list also marks the answer as
  // seen, which the check of her red points below relies on.
  expect([(await letters(bo))[0]?.Status, (await letters(anna))[0]?.Content]).toEqual([1, 'Ahoy yourself']);
  // Anna has seen the letter, so its red point goes off, although she hasn't answered.
  anna.send('SyncTime');
  // A round trip: pushes that were sent before this answer have arrived when it does.
  await anna.next('SyncTime');
  expect(anna.heardOf('ReddotPush').map(({ Key }) => Key.includes('1_0'))).toEqual([true, false]);

  // Exactly as long as mails last, and the limit is exclusive, so Anna's claimed mail and Bo's
  // letters are gone at this moment.
  await direct(port, 'clock', { forward: 15 * 24 * 3600 });
  // Counts by title, so other mails that have come in the meantime don't matter.
  const welcomes = async (visitor: Visitor) => {
    visitor.send('MailInfoResp');
    return (await visitor.next('MailInfoResp')).MailInfo.filter(({ Title }) => Title === mail?.Title).length;
  };
  // Bo has never opened his welcome mail.
  expect([await welcomes(anna), await welcomes(bo), await letters(bo)]).toEqual([0, 1, []]);
});

it('a letter may be about golden pigs, and robots answer with a greeting once', async () => {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  await direct(port, 'account', { who: 'anna', profile: { VipLevel: 1 } });
  const write = async (letter: { ToUser?: number | undefined; Content: string; ReplyID?: number | undefined }) => {
    anna.send('SendLetterReq', letter);
    await anna.next('SendLetterReq');
    anna.send('PrivateMailInfo');
    return (await anna.next('PrivateMailInfo')).MailInfo;
  };
  const [robot] = regulars();
  // What Anna writes isn't put in her own box, so the first letter there is the robot's greeting.
  const [greeting] = await write({ ToUser: robot?.account.id, Content: 'Ayo tangkap babi emas!' });
  expect(greeting).toMatchObject({ From: robot?.account.profile.NickName, Status: 0 });
  // A single letter, now with status 1: the answer closed the greeting and brought no second one.
  expect((await write({ Content: 'Halo', ReplyID: greeting?.MailID })).map(({ Status }) => Status)).toEqual([1]);
});

it('a mail with unclaimed rewards stays when all mails are deleted, but can be deleted by itself', async () => {
  const { port } = await startTestServer();
  const anna = await Visitor.enter(port, 'anna');
  // Returns the mails that are left after the deletion.
  const remove = async (MailID: number | undefined) => {
    anna.send('DeleteMail', { MailID });
    await anna.next('DeleteMail');
    anna.send('MailInfoResp');
    return (await anna.next('MailInfoResp')).MailInfo;
  };
  // The welcome mail has rewards, so it survives -1. The next line deletes it by its id.
  const [welcome] = await remove(-1);
  expect([welcome?.Attach, await remove(welcome?.MailID)]).toEqual([true, []]);
});

it('items that last for some days count them from the moment when they are claimed, one after the other', async () => {
  // The clock stands still, so the moments when items expire can be compared with this number.
  const now = 1_800_000_000_000;
  const { port } = await startTestServer({ director: true, now: () => now });
  const day = 86_400;
  // In a mail, `Expire` is a duration in seconds: 7 * 86,400 = 604,800.
  const wing = (id: number) => ({ id, sent: now, status: 0, title: '', text: '', awards: [{ ID: 10305, Counts: 1, Expire: 7 * day }] });
  // `next` is 3 because ids 1 and 2 are taken, and the welcome mail still needs one of its own.
  await direct(port, 'account', { who: 'anna', features: { mails: { next: 3, mails: [wing(2), wing(1)], letters: [] } } });
  const anna = await Visitor.enter(port, 'anna');
  anna.send('AttachMail', { MailID: -1 });
  const { Attach, CfgAttach } = await anna.next('AttachMail');
  // In `Attach`, `Expire` is a moment in seconds. Less the present and divided by a day, it gives
  // 7 for the first item and 14 for the second, which starts when the first ends. Other rewards
  // are left out.
  const days = Attach.flatMap(({ ID, Expire = 0 }) => (ID === 10305 ? [Math.round((Expire - now / 1000) / day)] : []));
  expect(days).toEqual([7, 14]);
  // `CfgAttach` still has the duration as it was in the mail.
  expect(CfgAttach.find(({ ID }) => ID === 10305)?.Expire).toBe(7 * day);
});

it('a player with thousands of unopened mails still gets a list, and everything that is in them', async () => {
  const { port, now } = await startTestServer({ director: true });
  // Each mail holds a coin, so the usual limit of a hundred mails doesn't remove them.
  const mails = Array.from({ length: 2000 }, (_, id) => ({
    id,
    sent: now(),
    status: 0,
    title: 'mail_event_day',
    text: '',
    awards: [{ ID: 0, Counts: 1 }],
  }));
  await direct(port, 'account', { who: 'anna', features: { mails: { next: 2000, mails, letters: [] } } });
  const anna = await Visitor.enter(port, 'anna');
  anna.send('MailInfoResp');
  expect((await anna.next('MailInfoResp')).MailInfo).toHaveLength(500);
  anna.send('AttachMail', { MailID: -1 });
  // Claiming works on the whole box, not just on the 500 mails that were listed. The welcome mail
  // may add to the 2000.
  expect((await anna.next('AttachMail')).MailID.length).toBeGreaterThanOrEqual(2000);
});
