/*
 * Plays one player through waking and raising artifacts against a running test server, then reads
 * their effects from other features' answers. The stamps are set so that the costs use them up,
 * and the steps build on each other: the later sums depend on the levels reached first.
 */
import { expect, it } from 'vitest';
import { buy } from '../../testing/buy';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

const [prosperity, luckyStar, fortune] = [1, 2, 3];

it('artifacts grow with stamps, and bring what they promise: coins each day, and more relief and bought gold', async () => {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  await direct(port, 'account', {
    who: 'anna',
    profile: { Score: 0, Cannon: 10_000 },
    features: { bag: { items: { 11001: 100, 11002: 300, 11003: 100 } } },
  });
  // Gives how many stamps are left after the step. It waits for an answer of the same name, so the
  // refused step below is sent by hand.
  const grow = async (name: 'ArtifactActivateReq' | 'ArtifactLevelUpReq', ID: number) => {
    anna.send(name, { ID });
    return (await anna.next(name)).LeftMat?.Info[0]?.Counts;
  };
  // From 300 stamps, waking takes 100 and the second level 200.
  expect([await grow('ArtifactActivateReq', prosperity), await grow('ArtifactLevelUpReq', prosperity)]).toEqual([200, 0]);
  await grow('ArtifactActivateReq', luckyStar);
  await grow('ArtifactActivateReq', fortune);
  anna.send('ArtifactLevelUpReq', { ID: fortune });
  await anna.next('OperateError');

  anna.send('CharityAwardResp');
  expect((await anna.next('CharityAwardResp')).CharityScore).toBe(3600);
  await buy(port, 'anna', 4002);
  expect((await anna.next('ChargeInLobbery')).CfgExpireAward?.Info[0]).toMatchObject({ ID: 0, Counts: 720_000 });

  await direct(port, 'clock', { forward: 86_400 });
  // The second login falls on the same day and must still find one mail, not two.
  for (let login = 0; login < 2; login++) {
    await direct(port, 'drop', { who: 'anna' });
    const again = await Visitor.enter(port, 'anna');
    again.send('MailInfoResp');
    const supplies = (await again.next('MailInfoResp')).MailInfo.filter(({ Title }) => Title === 'mail_supply');
    expect(supplies).toHaveLength(1);
    again.send('ReadMail', { MailID: supplies[0]?.MailID });
    expect((await again.next('ReadMail')).Attach).toMatchObject([{ ID: 0, Counts: 4_000_000 }]);
  }
});
