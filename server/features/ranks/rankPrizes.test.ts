/*
 * Plays through ranking prizes and bomb head shortlists against a running test server. Both tests
 * write saved features straight into the account instead of playing for them, then act as a client
 * and check what comes back. The clock is moved by the director, so days pass at once.
 */
import { expect, it } from 'vitest';
import { midnight } from '../../days';
import { accountOf, direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

const day = 86_400;

// Five days end the day and the week of the points; 200 days end their month as well. All other
// days without points must bring no mail, however long the absence.
it.each([5, 200])('mails prizes once, and how long their items last, to players who come back after %i days', async (days) => {
  const { port, now } = await startTestServer({ director: true });
  const account = (change = {}) => accountOf(port, 'anna', change);
  const anna = await Visitor.enter(port, 'anna');
  const start = midnight(now());
  await account({ features: { rankPoints: { days: [{ start, pearls: 10_000_000 }] } } });
  anna.send('RankListInfoReq', { ID: 3 });
  const { Info } = await anna.next('RankListInfoReq');
  expect(Info[0]).toMatchObject({ Value: 10_000_000, Award: { Info: [{ ID: 0, Counts: 200_000 }] } });
  expect(Info.length).toBeGreaterThan(40);

  // It is a Wednesday, so the week is over after five days.
  await direct(port, 'clock', { forward: days * day });
  // The second visit must not add any mails, because the first has already settled the days.
  for (let visits = 0; visits < 2; visits++) await Visitor.enter(port, 'anna');
  const { mails } = (await account()).features.mails;
  const won = mails.filter(({ title }: { title: string }) => title === 'mail_rank_pearls').map(({ awards }: { awards: object }) => awards);
  const ofMonth = [
    { ID: 0, Counts: 3_000_000 },
    { ID: 10303, Counts: 1, Expire: 30 * day },
  ];
  // The latest mail is expected first. Prizes are paid in the order in which the periods end, so
  // the month stands before the week and the week before the day.
  expect(won).toEqual([
    ...(days > 30 ? [ofMonth] : []),
    [
      { ID: 0, Counts: 1_000_000 },
      { ID: 10302, Counts: 1, Expire: 7 * day },
    ],
    [{ ID: 0, Counts: 200_000 }],
  ]);
});

it('pays the shortlists of bomb heads once a day to players who have thrown one well enough', async () => {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  const ask = async () => {
    anna.send('RankHappyBombInfo', { ID: 27, Type: 0 });
    return anna.next('RankHappyBombInfo');
  };
  const { LimitScore = 0 } = await ask();
  anna.send('RankHappyBombAward', { ID: 27, Type: 0 });
  // Nothing has been thrown yet, so the best score is 0 and the claim is refused.
  await anna.next('OperateError');
  const { features } = await accountOf(port, 'anna');
  // Exactly the limit, which is just enough, since the handler compares with >=.
  features.bombThrows.part.best = { 10016: LimitScore };
  await direct(port, 'account', { who: 'anna', features });
  anna.send('RankHappyBombAward', { ID: 27, Type: 0 });
  // The two gifts are the gold and the locks of the easier type.
  expect((await anna.next('RankHappyBombAward')).Award?.Info).toHaveLength(2);
  expect(await ask()).toMatchObject({ Score: LimitScore, IsGot: true });
  anna.send('RankHappyBombAward', { ID: 27, Type: 0 });
  await anna.next('OperateError');
});
