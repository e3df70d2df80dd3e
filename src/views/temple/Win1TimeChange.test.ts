/*
 * Exchanges one bronze bullet for jade at a temple table, and checks the seat's balance, the bag
 * and the message for the other players. The seat and the bag are filled before the window opens,
 * and the same result is expected however the server reports the balance.
 */
import { beforeAll, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { tapText } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { BagData } from '#data/BagData';
import { GameSceneData } from '#data/room/GameSceneData';
import { ItemId } from '#rules/ItemId';
import Win1TimeChange from '../../../resources/Win1/Win1TimeChange';
import { openRoom, prepareRooms, sitDown } from '../fishing/testing/openRoom';

beforeAll(() => prepareRooms({ 'Win1/Win1TimeChange': Win1TimeChange }));

// The player has 500 jade. Not every server sends the new balance.
test.each([{}, { Bullets: 0 }, { Bullets: 500_500 }])(
  'exchanged bullets become jade once, and the others are told, if the server sends %j',
  (balance) => {
    const { clock } = openRoom({ GameName: 'temple', Level: 1 });
    const server = playServer({
      TempleExchangeTimes: () => ({ LeftTimes: 3 }),
      ExchangeProp: ({ PropID }) => ({ ChairID: 0, Info: { ID: PropID }, LeftTimes: 2, ...balance }),
    });
    sitDown();
    GameSceneData.updatePlayerTimeBulletCnt(0, 500);
    BagData.setItemCnt(ItemId.BronzeBullet, 3);
    Mgr.showWin1('Win1TimeChange');
    clock.play(1);
    tapText('game_567', clock);
    clock.play(0.2);
    // Without a usable balance, the client adds 500 + 500,000 itself; a balance that was sent
    // replaces the old one instead of being added to it.
    expect([GameSceneData.getPlayerTimeBulletCnt(0), BagData.getItemCnt(ItemId.BronzeBullet)]).toEqual([500_500, 2]);
    // SubType carries the jade gained, not the new balance of 500,500.
    expect(server.take()).toContainEqual(['RedundantResp', { Type: 9, SubType: 500_000 }]);
  },
);
