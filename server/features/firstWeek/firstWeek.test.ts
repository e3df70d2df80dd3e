/*
 * Plays a newcomer's week against a test server, and checks the quests, card draws, hidden prizes
 * and closing mails. Each test starts a server of its own, because it moves the clock and changes
 * Anna's account. Most helpers send a message and then await the answer, which comes under the
 * same name. Anna's account begins on the first day, so later(1) leads to the second day and
 * later(10) to the end of all claims.
 */
import { expect, it } from 'vitest';
import { ItemId } from '#rules/ItemId';
import { buy } from '../../testing/buy';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

const day = 24 * 3600;

async function enter() {
  const { port } = await startTestServer({ director: true });
  const visitor = await Visitor.enter(port, 'anna');
  const later = (days: number) => direct(port, 'clock', { forward: days * day });
  const account = (order: object) => direct(port, 'account', { who: 'anna', ...order });
  return { port, visitor, later, account };
}

it('the quests of a day open on that day, pay once and bring points, which open boxes', async () => {
  const { visitor, later, account } = await enter();
  const state = async () => {
    visitor.send('XinShouWelfareInfoResp');
    return visitor.next('XinShouWelfareInfoResp');
  };
  const quest = async (TaskID: number) => (await state()).TaskList.find((one) => one.TaskID === TaskID)?.Status;
  // Gives the code of a refusal, or the amount of the first reward, because the code of success is
  // 0 and falls through. The refusals are 1 for too early, 2 for already claimed and 3 for
  // unknown.
  const claim = async (TaskID: number) => {
    visitor.send('XinShouWelfareTaskAwardReq', { TaskID });
    const { ResCode, CfgAward } = await visitor.next('XinShouWelfareTaskAwardReq');
    return ResCode || CfgAward?.Info[0]?.Counts;
  };
  // Quest 2005 asks for a multiple. Such quests count from the first day on, but can't be claimed
  // before their own day.
  await account({ profile: { Cannon: 100 } });
  expect([await quest(1001), await quest(2005)]).toEqual([1, 0]);
  // The claims run one after the other, so the second one of 1001 already finds it claimed.
  expect([await claim(1001), await claim(1001), await claim(2005), await claim(1002), await claim(9)]).toEqual([10_000, 2, 1, 1, 3]);
  await later(1);
  expect([await claim(2005), (await state()).UserIntegral]).toEqual([5, 70]);

  const open = async () => {
    visitor.send('XinShouWelfareIntegralAwardReq', { IntegralID: 1 });
    return (await visitor.next('XinShouWelfareIntegralAwardReq')).ResCode;
  };
  expect(await open()).toBe(1);
  // Points are not stored but summed up from the claimed quests, so adding 1004 to this list is
  // enough to reach the first box.
  await account({ features: { firstWeek: { done: {}, claimed: [1001, 2005, 1004] } } });
  expect([await open(), await open()]).toEqual([0, 2]);

  // After the week there are three more days to claim rewards.
  await later(6);
  // Seven days have passed, so no time is left, but claims are refused only from firstWeekEnds on.
  expect([(await state()).LeftTime, await claim(3001)]).toEqual([0, 30_000]);
  await later(3);
  // Once everything is over, a quest that exists gets the same code as one that doesn't.
  expect(await claim(7001)).toBe(3);
});

it('bullets bring draws of gold cards, a hundred cards can be exchanged once, and the rest becomes gold', async () => {
  const { port, visitor, later, account } = await enter();
  const draw = async () => {
    visitor.send('XinShouWinLotteryDrawResp');
    return visitor.next('XinShouWinLotteryDrawResp');
  };
  const change = async () => {
    visitor.send('XinShouWinLotteryConvertResp');
    return visitor.next('XinShouWinLotteryConvertResp');
  };
  expect((await draw()).ResCode).toBe(1);
  // The first draw of a day takes 200 bullets, so this is just enough.
  await account({ features: { goldCards: { fired: 200, cards: 120 } } });
  const { AddGoldCard = 0, UserGoldCard = 0 } = await draw();
  // The number of drawn cards is random, so everything below is reckoned from the answer.
  expect([AddGoldCard > 0, UserGoldCard]).toEqual([true, 120 + AddGoldCard]);
  visitor.send('XinShouWinLotteryInfoResp');
  // The second draw of a day takes twice as many bullets.
  expect((await visitor.next('XinShouWinLotteryInfoResp')).NeedBullets).toBe(400);
  expect(await change()).toMatchObject({ ResCode: 0, UserGoldCard: UserGoldCard - 100, CfgAward: { Info: [{ ID: 2, Counts: 5000 }] } });
  // A draw brings at most 20 cards, so at most 40 of the 140 are left, too few for another
  // exchange.
  expect((await change()).ResCode).toBe(1);
  await later(11);
  // The second visit shows that the cards were set to 0 with the first mail, and bring no other
  // one.
  for (let i = 0; i < 2; i++) {
    const again = await Visitor.enter(port, 'anna');
    again.send('MailInfoResp');
    const mails = (await again.next('MailInfoResp')).MailInfo.filter(({ Title }) => Title === 'mail_cards');
    expect(mails).toHaveLength(1);
    again.send('ReadMail', { MailID: mails[0]?.MailID });
    // If the draw brought 3 cards, 123 - 100 = 23 are left, which become 2_300_000 gold.
    expect((await again.next('ReadMail')).Attach).toEqual([{ ID: 0, Counts: (UserGoldCard - 100) * 100_000 }]);
  }
});

it.each([false, true])('one of a day’s hidden prizes can be claimed on the next day, or all of them after a payment (%s)', async (pays) => {
  const { visitor, later, account } = await enter();
  const choose = async (WharDays: number, ChooseID: number) => {
    visitor.send('XinShouSevenHappyChooseReq', { WharDays, ChooseID });
    return visitor.next('XinShouSevenHappyChooseReq');
  };
  const claim = async () => {
    visitor.send('XinShouSevenHappyAwardReq', { WhatDay: 1 });
    return visitor.next('XinShouSevenHappyAwardReq');
  };
  // Written as a payment would leave it: all prizes are granted, but no cell is chosen and no
  // order drawn yet.
  if (pays) await account({ features: { luckyDays: { days: { 1: { chosen: 0, on: 0, order: [], all: true, claimed: false } } } } });
  visitor.send('XinShouSevenHappyInfoResp');
  // Even after a payment nothing is revealed before a cell is chosen, because the order is still
  // empty.
  expect((await visitor.next('XinShouSevenHappyInfoResp')).AwardList[0]?.AllAward?.Info).toEqual([]);
  // The second day hasn't come yet, and a day has only three cells.
  expect([(await choose(2, 1)).ResCode, (await choose(1, 4)).ResCode]).toEqual([2, 2]);
  const { Info } = await choose(1, 2);
  expect([(await choose(1, 3)).ResCode, (await claim()).ResCode]).toEqual([1, 1]);
  await later(1);
  const all = Info?.AllAward?.Info ?? [];
  // The answer to the choice lists the prizes in the order of the cells, so cell 2 is all[1].
  expect([all.length, (await claim()).CfgAward?.Info]).toEqual([3, pays ? all : [all[1]]]);
  expect((await claim()).ResCode).toBe(2);
});

it('players who have paid on a day get all its prizes, even if they never looked', async () => {
  const { port, later } = await enter();
  // Any purchase with a price above 0 marks the current day. As no cell is chosen, the settlement
  // has to choose one itself before it can claim the day.
  await buy(port, 'anna', 7002);
  await later(11);
  const again = await Visitor.enter(port, 'anna');
  again.send('MailInfoResp');
  const mail = (await again.next('MailInfoResp')).MailInfo.find(({ Title }) => Title === 'mail_week');
  again.send('ReadMail', { MailID: mail?.MailID });
  // The first day also hides gold, but quests may bring gold, too.
  const { Attach } = await again.next('ReadMail');
  expect(Attach.filter(({ ID }) => ID === ItemId.Diamonds || ID === ItemId.Lock).map(({ Counts }) => Counts)).toEqual([10, 10]);
});

it('players who are online at the end are told that it is over', async () => {
  const { visitor, later } = await enter();
  await visitor.sit();
  expect(await visitor.next('XinShouActivityStatusResp')).toEqual({ Open: true });
  // Exactly ten days, because the message is sent only on the day that begins with the end. A day
  // later it would be left out.
  await later(10);
  expect(await visitor.next('XinShouActivityStatusResp')).toEqual({ Open: false });
});

it('mails rewards of the week that weren’t claimed, once', async () => {
  const { port, visitor, later } = await enter();
  visitor.send('XinShouSevenHappyChooseReq', { WharDays: 1, ChooseID: 1 });
  const { Info } = await visitor.next('XinShouSevenHappyChooseReq');
  // The order of the prizes is random. If gold is behind cell 1, its 50_000 and the 10_000 of the
  // quest arrive as one entry of 60_000. Otherwise the prize has an entry of its own.
  const chosen = Info?.AllAward?.Info[0];
  await later(11);
  for (let i = 0; i < 2; i++) {
    const again = await Visitor.enter(port, 'anna');
    again.send('MailInfoResp');
    const mails = (await again.next('MailInfoResp')).MailInfo.filter(({ Title }) => Title === 'mail_week');
    expect(mails).toHaveLength(1);
    again.send('ReadMail', { MailID: mails[0]?.MailID });
    const { Attach } = await again.next('ReadMail');
    // Coming on the first day has also completed a quest.
    expect(Attach.find(({ ID }) => ID === 0)?.Counts).toBe(10_000 + (chosen?.ID === 0 ? (chosen.Counts ?? 0) : 0));
    expect(Attach.some(({ ID }) => ID === chosen?.ID)).toBe(true);
  }
});
