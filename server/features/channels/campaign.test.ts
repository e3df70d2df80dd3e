/*
 * Checks that a channel's player pays the lower price for a multiple during the first week, and
 * the usual one later.
 */
import { expect, it } from 'vitest';
import { ItemId } from '#rules/ItemId';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('players of a channel have rooms of their own for a week, where the next multiple costs less', async () => {
  const { port } = await startTestServer({ director: true });
  await Visitor.enter(port, 'anna');
  await direct(port, 'account', {
    who: 'anna',
    features: { channelPlayer: { is: true }, bag: { items: { [ItemId.Stone]: 40 }, expires: {} } },
  });
  const comes = async () => {
    const anna = await Visitor.enter(port, 'anna');
    const { SpreaderConfig = '' } = await anna.next('UserConfigResp');
    const [[start, end]] = JSON.parse(SpreaderConfig).cplSwitch;
    // This holds on the second visit too, because the client is told the same week even after it
    // has ended.
    expect(end - start).toBe(7 * 24 * 3600);
    await anna.sit(131);
    anna.send('UnlockCannon');
    return (await anna.next('UnlockCannon')).CannonStone;
  };
  expect(await comes()).toBe(40 - 8);
  await direct(port, 'clock', { forward: 8 * 24 * 3600 });
  // The stones add up over both visits: 40 - 8 leaves 32, and the next multiple, now at full
  // price, takes 15 and leaves 17.
  expect(await comes()).toBe(40 - 8 - 15);
});
