import { expect, it, vi } from 'vitest';
import type { Draft, MessageName, RequestOf } from '#proto/messages';
import { pageIds } from '#rules/activities';
import { WinterPart } from '#rules/winter';
import { addDays } from './days';
import { Features } from './Features';
import { accountOf, direct } from './testing/call';
import { startTestServer, testDay } from './testing/startTestServer';
import { Visitor } from './testing/Visitor';

/** `NIGHTS=42 npx vitest run server/midnight` covers everything in the calendar. */
const NIGHTS = Number(process.env.NIGHTS ?? 8);
const [minute, morning] = [60_000, 9 * 3600_000];

type Question = [MessageName, object?];

/** Rewards that can be claimed once a day. Looking at the mails deletes old ones. */
const claims: Question[] = [['MailInfoResp'], ['MonthCard'], ['SignInResp'], ['WeekSignAwardX'], ['TaskRewardInfo', { TaskID: 103 }]];

/**
 * The messages with which clients ask for the state of something. Those about other players are left out, and those that tell when
 * something has come.
 */
const { messages } = new Features(await Features.load());
const questions: Question[] = [
  ...[...messages.keys()]
    .filter((name) => /Info(Resp|Req)?$|List|State/.test(name) && !/Rank|UserInfo|NickNameInfo|MailInfo|RedPackets/.test(name))
    .map((name): Question => [name]),
  ...pageIds.map((AcvitityID): Question => ['ActivityInfo', { AcvitityID }]),
  ...Object.values(WinterPart).map((ID): Question => ['DoubleDanInfoReq', { ID }]),
];
const asked = new Set<MessageName>(questions.map(([name]) => name));
/** Messages that the server sends by itself. */
const pushes = /RedDot|Reddot|UserConfigResp|ZhanLingNewSeasonResp/;

it('players who stay online over midnight have the same as players who log in on the next day', async () => {
  const ticks: (() => void)[] = [];
  vi.spyOn(globalThis, 'setInterval').mockImplementation(((tick: () => void) => ticks.push(tick)) as never);
  let now = testDay;
  const until = (time: number) => {
    now = time;
    for (const tick of ticks) tick();
  };
  const { port } = await startTestServer({ director: true, now: () => now, random: () => 0.5 });

  /** Each function asks for everything, and returns the latest answer to each message, together with what is in the account. */
  const lookers = ['stays', 'goes'].map((name) => {
    const known = new Map<string, unknown>();
    return async (visitor: Visitor) => {
      for (const [what, body] of [...claims, ...questions]) visitor.send(what, body as Draft<RequestOf<MessageName>>);
      visitor.send('SyncTime', {});
      await visitor.next('SyncTime');
      for (const { name: what, body } of visitor.heard.splice(0)) {
        if (asked.has(what) || pushes.test(what)) known.set(`${what} ${(body as { ActivityID?: number }).ActivityID ?? ''}`, body);
      }
      const { profile, features } = await accountOf(port, name);
      const mails = features.mails.mails.map(({ title, awards }: Record<string, unknown>) => JSON.stringify([title, awards])).sort();
      return new Map([...known, ['gold', profile.Score], ['diamonds', profile.Diamond], ['bag', features.bag.items], ['mails', mails]]);
    };
  });
  const [lookOfOne, lookOfOther] = lookers as [(typeof lookers)[0], (typeof lookers)[0]];

  const stays = await Visitor.enter(port, 'stays');
  let goes = await Visitor.enter(port, 'goes');
  for (const who of ['stays', 'goes']) {
    const features = { purchases: { MonthCard: 1 }, artifacts: { levels: [1, 1, 1, 1, 1, 1] } };
    await direct(port, 'account', { who, profile: { Cannon: 1000, VipLevel: 5 }, features });
  }
  for (let night = 1; night <= NIGHTS; night++) {
    const midnight = addDays(testDay, night);
    until(midnight - minute);
    goes.socket.close();
    await vi.waitFor(() => expect(goes.socket.readyState).toBe(goes.socket.CLOSED));
    until(midnight);
    until(midnight + morning);
    goes = await Visitor.enter(port, 'goes');
    until(midnight + morning + minute);
    const [one, other] = [await lookOfOne(stays), await lookOfOther(goes)];
    for (const what of new Set([...one.keys(), ...other.keys()]))
      expect(one.get(what), `${what}, day ${night + 1}`).toEqual(other.get(what));
  }
}, 60_000);
