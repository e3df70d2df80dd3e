/*
 * Plays the taming battle through a running server: visitors send the game's messages, while
 * direct calls start the event, move the clock and change stored accounts. The numbers compared as
 * ResCode are what the client receives, so 0 stands for success and the others for the reasons of
 * a refusal. The tests follow a player from joining to giving, stealing and claiming, then check
 * the terms a player was promised, the mails to those who stay away and the award after the
 * battle. Each test starts its own server, so no state passes from one to the next.
 */
import { expect, it, vi } from 'vitest';
import { ItemId } from '#rules/ItemId';
import { accountOf, direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

const day = 86_400;

it('players can join a camp, give it points, steal from the other one, and share what their camp wins', async () => {
  const { port } = await startTestServer({ director: true });
  // The test day is a Wednesday, but the battle begins on a Monday.
  await direct(port, 'event', { name: 'taming', minutes: 60 });
  const anna = await Visitor.enter(port, 'anna');
  const tell = async () => {
    anna.send('DoubleDanInfoReq', { InfoType: 105 });
    return anna.next('DoubleDanInfoReq');
  };
  const join = async (ChooseCampID: number) => {
    anna.send('DDSnowmanChooseCampReq', { ChooseCampID });
    return (await anna.next('DDSnowmanChooseCampReq')).ResCode;
  };
  const help = async (Score: number) => {
    anna.send('DDSnowmanInputScoreReq', { Score });
    return (await anna.next('DDSnowmanInputScoreReq')).ResCode;
  };
  // Without a camp, points can't be given, and the answer is the same as for too few points.
  expect(await help(50)).toBe(3);
  // Camp 3 doesn't exist, and camp 2 is refused because the choice of camp 1 is final.
  expect([await join(3), await join(1), await join(2)]).toEqual([2, 0, 2]);

  const steal = async () => {
    anna.send('DDSnowmanStealResp');
    return (await anna.next('DDSnowmanStealResp')).ResCode;
  };
  // The player has a camp by now, so only the missing sword is left as a reason.
  expect(await steal()).toBe(1);
  const { features } = await accountOf(port, 'anna');
  features.aid.part.points = 260;
  features.bag.items[ItemId.SpiritSword] = 1;
  await direct(port, 'account', { who: 'anna', features });
  // 40 is below the least aid and 270 is more than the 260 points owned. Only 200 goes through,
  // which leaves 60.
  expect([await help(40), await help(270), await help(200)]).toEqual([3, 3, 0]);
  const before = await tell();
  expect(before).toMatchObject({ CampState: 1, UserScore: 60, DailyInputInfo: { UserValue: 200, State: 1 } });
  expect(before.InputUserScoreInfo.map(({ State }) => State)).toEqual([1, 1, 0, 0, 0]);

  expect(await steal()).toBe(0);
  expect((await tell()).UserScore).toBeGreaterThan(60);
  const claim = async (OptType: number, ListID: number) => {
    anna.send('DoubleDanGetAwardReq', { OptType, ListID });
    return (await anna.next('DoubleDanGetAwardReq')).ResCode;
  };
  // A step and the daily award can each be claimed, the step only once. The camp's award (105) is
  // refused while the battle is still running.
  expect([await claim(1051, 1), await claim(1051, 1), await claim(1052, 1), await claim(105, 1)]).toEqual([0, 2, 0, 2]);
});

it('keeps what a player was promised for joining and helping a camp, even if others have given points since', async () => {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'event', { name: 'taming', minutes: 60 });
  const anna = await Visitor.enter(port, 'anna');
  anna.send('DoubleDanInfoReq', { InfoType: 105 });
  const { AwardCampID, RedCampInputRatio, BlueCampInputRatio } = await anna.next('DoubleDanInfoReq');
  const ben = await Visitor.enter(port, 'ben');
  ben.send('DDSnowmanChooseCampReq', { ChooseCampID: AwardCampID });
  await ben.next('DDSnowmanChooseCampReq');
  // Ben's points change which camp is behind after Anna was told, so the promise and the current
  // state differ from here on.
  await direct(port, 'account', { who: 'ben', features: { tamingActivity: { part: { given: 5000 } } } });
  anna.send('DDSnowmanChooseCampReq', { ChooseCampID: AwardCampID });
  expect((await anna.next('DDSnowmanChooseCampReq')).CfgAward?.Info).toMatchObject([{ ID: ItemId.Diamonds, Counts: 10 }]);
  await direct(port, 'account', { who: 'anna', features: { aid: { part: { points: 200 } } } });
  const help = async () => {
    anna.send('DDSnowmanInputScoreReq', { Score: 100 });
    await anna.next('DDSnowmanInputScoreReq');
    return (await accountOf(port, 'anna')).features.tamingActivity.part.given;
  };
  // Picks the ratio of the camp that Anna was told is behind, then that of the other one. Camp 1
  // is red.
  const [behind = 0, ahead = 0] = AwardCampID === 1 ? [RedCampInputRatio, BlueCampInputRatio] : [BlueCampInputRatio, RedCampInputRatio];
  // The first aid uses the promised ratio and uses up the promise, so the second is counted with
  // the ratio of a camp that is ahead. Ratios are in tenths: 100 points at a ratio of 12 would
  // count as 120.
  expect([await help(), await help()]).toEqual([10 * behind, 10 * (behind + ahead)]);
});

it('mails places, steps and the camp’s award to players who don’t come back', async () => {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'event', { name: 'taming', minutes: 60 });
  const ben = await Visitor.enter(port, 'ben');
  const account = async (features = {}) => (await accountOf(port, 'ben', { features })).features;
  ben.send('DDSnowmanChooseCampReq', { ChooseCampID: 1 });
  await ben.next('DDSnowmanChooseCampReq');
  ben.send('DoubleDanInfoReq', { InfoType: 105 });
  await ben.next('DoubleDanInfoReq');
  await account({ aid: { part: { points: 5000 } } });
  ben.send('DDSnowmanInputScoreReq', { Score: 5000 });
  await ben.next('DDSnowmanInputScoreReq');
  ben.socket.close();
  await direct(port, 'clock', { forward: day });
  // The mails are written by the server's own ticks, not in answer to a request, so the test asks
  // until they are there.
  await vi.waitFor(async () => {
    const { mails } = (await account()).mails;
    expect(mails.map(({ title }: { title: string }) => title).sort()).toEqual([
      'mail_camps',
      'mail_camps_whole',
      'mail_event',
      'mail_welcome',
    ]);
    const [left] = mails.filter(({ title }: { title: string }) => title === 'mail_event');
    expect(left.textParams).toEqual(['game_1328']);
    expect(left.awards.length).toBeGreaterThan(4);
  }, 15_000);
});

it('pays the camps on the last day', async () => {
  const { port } = await startTestServer({ director: true });
  const state = async () => {
    const visitor = await Visitor.enter(port, 'anna');
    visitor.send('DoubleDanInfoReq', { InfoType: 105 });
    return { visitor, ...(await visitor.next('DoubleDanInfoReq')) };
  };
  // Continues to the next time that the battle takes place.
  let now = await state();
  // The limit of 40 days ends the search if the calendar never opens the battle.
  for (let days = 0; now.ActivityState !== 1 && days < 40; days++) {
    await direct(port, 'clock', { forward: day });
    now = await state();
  }
  now.visitor.send('DDSnowmanChooseCampReq', { ChooseCampID: 1 });
  await now.visitor.next('DDSnowmanChooseCampReq');
  while (now.ActivityState === 1) {
    await direct(port, 'clock', { forward: day });
    now = await state();
  }
  expect(now).toMatchObject({ ActivityState: 2, CampAwardGotState: 1 });
  // The first claim pays the camp's award, and the second finds it taken.
  for (const code of [0, 2]) {
    now.visitor.send('DoubleDanGetAwardReq', { OptType: 105, ListID: 1 });
    expect((await now.visitor.next('DoubleDanGetAwardReq')).ResCode).toBe(code);
  }
});
