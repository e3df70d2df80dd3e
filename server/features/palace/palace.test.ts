/*
 * Plays hunts on a test server, first to check prices, refusals and messages, and then in great
 * number to measure how much gold they cost in the long run.
 */
import { expect, it } from 'vitest';
import { ItemId } from '#rules/ItemId';
import { seeded } from '../../../tools/seeded';
import { accountOf, direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('takes the price of a hunt, gives what it finds, and tells other players of the rarest find', async () => {
  const { port } = await startTestServer({ director: true });
  const [anna, bo] = [await Visitor.enter(port, 'anna'), await Visitor.enter(port, 'bo')];
  const hunt = async (SeekCount: number) => anna.send('PalaceSeek', { SeekCount });
  // A single hunt is allowed, so this one is refused only because the gold doesn't suffice. The
  // seven below fail for their number, although the gold would do.
  hunt(1);
  await anna.next('OperateError');
  await direct(port, 'account', { who: 'anna', profile: { Score: 1_000_000 } });
  hunt(7);
  await anna.next('OperateError');
  hunt(10);
  const { AwardMessage, Score } = await anna.next('PalaceSeek');
  expect(AwardMessage).toHaveLength(10);
  const gold = AwardMessage.flatMap(({ Award }) => Award?.Info ?? []).reduce((sum, { ID, Counts = 0 }) => sum + (ID === 0 ? Counts : 0), 0);
  // Ten hunts cost exactly the million that the player had, so the score is just the gold that was
  // found.
  expect(Score).toBe(gold);
  // Other players hear of one find for each request, not of all ten.
  expect((await bo.next('PalaceInfo')).Item).toHaveLength(1);
  anna.send('PalaceLastRecord');
  expect((await anna.next('PalaceLastRecord')).RecordData).toHaveLength(10);
});

it('hunting makes nobody rich, whatever the finds are exchanged for', async () => {
  // The seed makes the finds the same in every run, so the result can't fail by chance.
  const { port } = await startTestServer({ director: true, random: seeded(1) });
  const begin = 1_000_000_000;
  await direct(port, 'account', { who: 'anna', profile: { Score: begin } });
  const anna = await Visitor.enter(port, 'anna');
  const hunts = 5000;
  for (let i = 0; i < hunts; i += 10) {
    anna.send('PalaceSeek', { SeekCount: 10 });
    await anna.next('PalaceSeek');
  }
  const { profile, features } = await accountOf(port, 'anna');
  const { [ItemId.SilverBullet]: silver = 0, [ItemId.GoldBullet]: gold = 0 } = features.bag.items;
  // Thirty coupons can be exchanged for ten diamonds, and 75 diamonds for a bomb, which wins so many shots.
  const shots = (66 * (profile.Diamond + profile.Lottery / 3)) / 75;
  const worth = profile.Score + 500_000 * silver + 1_000_000 * gold + shots * 10_000;
  // This is the lost part of the price. By the odds, 1000 hunts bring 62.5 million in gold and 24
  // million in bullets for 100 million, so about 0.135 is expected. Other items, such as locks,
  // aren't counted.
  expect((begin - worth) / (hunts * 100_000)).toBeGreaterThan(0.05);
});
