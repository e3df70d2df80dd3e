/*
 * Feeds the data stores with messages from a played server, or calls their methods directly, and
 * compares what they then answer. The tables are loaded once, before the stores are initialised,
 * and the `Ui` port is replaced by functions that note red points and opened windows. The stores
 * live as long as the run and are not reset between tests, so a test first sends the state that it
 * builds on, and the order of pushes within it matters.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { playServer } from '#common/testing/server';
import { Ui } from '#GameUtils/ports/Ui';
import type { Draft, MessageName, ResponseOf } from '#proto/messages';
import { ActivityData } from './ActivityData';
import { ArtifactData } from './ArtifactData';
import { BagData } from './BagData';
import { BroastcastData } from './BroastcastData';
import { CaiShenData } from './CaiShenData';
import { LetterKind, MailData, MailPage } from './MailData';
import { NewPlayerTaskData } from './NewPlayerTaskData';
import { PlayerRecord } from './PlayerRecord';
import { TaskData } from './TaskData';
import { loadTables, speak } from './testing/content';

/**
 * The last state of each red point, by its type. Unlike `opened` it is kept from one test to the
 * next.
 */
const points: Record<string, boolean> = {};
/**
 * The arguments of each `Ui.open` call since the current test began.
 */
const opened: unknown[][] = [];
const server = playServer({});
/**
 * Ties the body to the message's name, so that the compiler rejects fields of another message.
 */
const push = <Name extends MessageName>(name: Name, body: Draft<ResponseOf<Name>>) => server.push(name, body);

beforeAll(async () => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  await loadTables();
  for (const store of [CaiShenData, ArtifactData, BroastcastData]) store.init();
  Ui.redPoint = (type, on) => {
    points[type] = on;
  };
  Ui.open = (...window) => opened.push(window);
  Ui.credit = () => {};
});
beforeEach(() => {
  // Emptied in place, because the `Ui.open` set above keeps pushing to this same array.
  opened.length = 0;
});

test('a god of wealth begins at the first level, a new level costs experience, and the last one has no next level', () => {
  // While `ActiveStatus` is 0, the level 60 and order 2 sent here do not count: the store answers
  // with level 1 and stage 1.
  push('WealthInfoResp', { ActiveStatus: 0, Level: 60, Order: 2 });
  expect([CaiShenData.getNowData()?.Level, CaiShenData.getNowStage()]).toEqual([1, 1]);
  push('WealthInfoResp', { ActiveStatus: 1, Level: 1, Order: 1, Experience: 25 });
  // A reply with a `ResCode` is a refusal. Of this one and the next, just one opens a window, and
  // the level ends at 2, not 9.
  push('WealthLevelUpResp', { ResCode: 1, Level: 9 });
  push('WealthLevelUpResp', { Level: 2, Experience: 90, Award: {} });
  expect([CaiShenData.getNowData()?.Level, CaiShenData.getNowExp(), opened.length]).toEqual([2, 15, 1]);
  push('WealthInfoResp', { ActiveStatus: 1, Level: 50, Order: 1 });
  expect([CaiShenData.chkCanUpGrade(), CaiShenData.getNext50Data().at(-1)?.Level]).toEqual([true, 350]);
  // At level 350 there is no next level, yet the list of coming levels still has one entry rather
  // than none.
  push('WealthInfoResp', { ActiveStatus: 1, Level: 350, Order: 7 });
  expect([CaiShenData.getNextLvData(), CaiShenData.getNext50Data().length]).toEqual([undefined, 1]);
});

test("a fund of the god of wealth has its own offers, also if the server's list has another order", () => {
  push('WealthInfoResp', { ActiveStatus: 1, Level: 60, Order: 2 });
  // The funds arrive as 2, 1, 3 and come out as 1, 2, each with its own pair of offers. They must
  // therefore be matched by `Order`, not by their place in the list.
  push('WealthfundItem', { WealthFunds: [{ Order: 2 }, { Order: 1 }, { Order: 3 }] });
  const funds = CaiShenData.getJijinShowInfo().map(({ Order, payCfg }) => [Order, ...payCfg.map(({ id }) => id)]);
  expect(funds).toEqual([
    [1, 8801, 8802],
    [2, 8803, 8804],
  ]);
});

test("the artifacts' button is lit while there is material for a next level", () => {
  // With 900 in the bag, a dark button at level 9 is due to the top level and not to a lack of
  // material.
  BagData.setItemCnt(11002, 900);
  push('ArtifactResp', { IDS: [9, 0, 0] });
  expect([points.ArtifactBtn, ArtifactData.isMax(1)]).toEqual([false, true]);
  push('ArtifactResp', { IDS: [8, 0, 0] });
  expect(points.ArtifactBtn).toBe(true);
  // The reply carries no level: the store itself goes from 8 to 9. It also takes over the material
  // that is left, here 0, and the light goes out.
  push('ArtifactLevelUpReq', { ID: 1, LeftMat: { Info: [{ ID: 11002, Counts: 0 }] } });
  expect([ArtifactData.getSqLevel(1), points.ArtifactBtn, opened]).toEqual([9, false, [['Win3ArtifactActive', 'updateView', 1, 2]]]);
});

test("the boxes of tasks are in the order of their points, whatever the server's order", () => {
  const day = TaskData.day({ TaskConfig: '', TaskInfo: '', ActiveConfig: '[{"ID": 7, "Active": 80}, {"ID": 8, "Active": 20}]' });
  // The index becomes the ID, so box 0 needs 400 points and box 1 needs 40; sorted by points that
  // gives 1, 0.
  const GiftBoxAwardCfg = [400, 40].map((NeedActive, ID) => ({ ID, NeedActive, AwardCfg: [0, 1] }));
  const week = TaskData.week({ TaskInfos: [], GiftBoxAwardInfo: [], GiftBoxAwardCfg });
  expect([day, week].map(({ boxes }) => boxes.map(({ id }) => id))).toEqual([
    [8, 7],
    [1, 0],
  ]);
});

test('on the seventh day four groups of tasks are open, and a fifth one when the big task is done', () => {
  const tasks = NewPlayerTaskData.getInstance();
  push('Task30DayInfosResp', { DayIndex: 7, TaskInfos: [{ TaskID: 313, TaskState: 2 }] });
  expect([PlayerRecord.RegistDay(), tasks.getTabCnt(7), tasks.getAllWarn(), tasks.chkFirstState()]).toEqual([7, 4, false, 4]);
  // Task 313 alone makes the difference: the open groups go from 4 to 5 and the warning appears.
  push('UpdateTask30DayCanDoneTaskResp', { CanDoneTaskID: 313 });
  expect([tasks.getTabCnt(7), tasks.getAllWarn()]).toEqual([5, true]);
  expect(tasks.getAllData().map((group) => tasks.getLastTime(group, 7)[0])).toEqual([0, 0, 0, 1, 2, 2]);
});

test('the steps of an activity are parsed again for each call, and an activity without a row has none', () => {
  const steps = ActivityData.getActiveList(3023);
  expect(steps.map(({ Value }) => Value)).toEqual([2, 3, 5, 7, 10]);
  // Empties the caller's array. If the store handed out a shared one, the next call would find 0
  // steps instead of 5.
  steps.length = 0;
  expect([ActivityData.getActiveList(3023).length, ActivityData.getActiveList(1), ActivityData.getAllAward(1)]).toEqual([5, [], undefined]);
});

test('mails can be read, claimed and answered, and those with awards are recognised', () => {
  const { system, player } = MailPage;
  const mail = { MailID: 1, Status: 0, Attach: true, TitleFormat: [] };
  MailData.mailInfoResp({ MailInfo: [mail, { ...mail, MailID: 2, Attach: false }] }, system);
  MailData.mailInfoResp({ MailInfo: [{ ...mail, MailID: 3, Attach: false }] }, player);
  MailData.readMailResp({ MailID: 1, Status: 1, Content: 'text', ContentFromat: [], Attach: [] });
  // Reading a mail does not claim its awards, so mail 1 still counts as one with a reward.
  expect([MailData.getMailMsg(system, 1)?.Info?.Content, MailData.isMailReward()]).toEqual(['text', true]);
  const done = vi.fn();
  MailData.doReqAttachMail(1, done);
  // The same reply comes twice, but the callback given to `doReqAttachMail` may run just once.
  for (let i = 0; i < 2; i++) MailData.onAttachMailResp({ MailID: [1], Attach: [], CfgAttach: [] });
  expect([MailData.getMailMsg(system, 1)?.Info?.Status, MailData.isMailReward(), done.mock.calls.length]).toEqual([2, false, 1]);
  // Answering a letter also marks it as read: its status goes from 0 to 1.
  MailData.privateMailInfo(3, LetterKind.Reply);
  expect(MailData.getMailMsg(player, 3)?.Status).toBe(1);
  MailData.onDeleteMailResp({ MailID: 2 });
  expect(MailData.getMailInfo(system).map(({ MailID }) => MailID)).toEqual([1]);
  // The ID -1 clears the whole system page; the player's page keeps its letter.
  MailData.onDeleteMailResp({ MailID: -1 });
  expect([MailData.getMailInfo(system), MailData.getMailInfo(player).length]).toEqual([[], 1]);
});

test("the marquee keeps the latest messages for this channel, in the player's language", async () => {
  await speak('en');
  const say = (text: string, channel = -1) =>
    push('BroastcastMessage', { SubType: 3, Message: `{&quot;en&quot;:&quot;${text}&quot;}`, SpreaderID: [channel] });
  say('elsewhere', 5);
  for (let i = 0; i <= 30; i++) say(`line ${i}`);
  expect([BroastcastData.getLines().length, BroastcastData.getLines()[0]]).toEqual([30, 'line 1']);
});
