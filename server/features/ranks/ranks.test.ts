import { expect, it } from 'vitest';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('ranks robots beside players, the same for all who ask, each with a card', async () => {
  const { port } = await startTestServer();
  const lists = await Promise.all(
    ['anna', 'bo'].map(async (name) => {
      const visitor = await Visitor.enter(port, name);
      visitor.send('RankListInfoReq', { ID: 201 });
      return { visitor, ...(await visitor.next('RankListInfoReq')) };
    }),
  );
  const [anna, bo] = lists.map(({ Info }) => Info);
  expect(anna?.length).toBeGreaterThan(40);
  expect(anna).toEqual(bo);
  const worn = anna?.find(({ CannonID = 0 }) => CannonID > 100_000);
  lists[0]?.visitor.send('RankUserInfoReq', { TargetUserID: worn?.UserID });
  const card = await lists[0]?.visitor.next('RankUserInfoReq');
  expect(card).toMatchObject({ NickName: worn?.NickName, VipLevel: worn?.Vip });
  expect(card?.WingProps?.Info).toHaveLength(1);
});
