/*
 * Takes a hatched egg's award through the eggs window and compares the player's diamonds with the
 * total in the server's answer. The messages come from `hear`, in the order nests, tap, award.
 */
import { afterAll, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { playOn } from '#common/testing/content';
import { tapText } from '#common/testing/scene';
import { GameSceneData } from '#data/room/GameSceneData';
import { stage } from '#engine/Stage';
import { SocketMananger } from '#network/socket/SocketMananger';
import { Nest } from '#rules/dragonKing';
import Panel from '../../../../resources/Prefabs/ModuleFishUIDragonKingInfoLayer';
import Nests from '../../../../resources/Win1/DragonKing/Nests';
import Eggs from '../../../../resources/Win1/Win1DragonKingbirthAndKeystand';
import { hear, openRoom, own, prepareRooms, sitDown } from '../testing/openRoom';

afterAll(() => stage.scene?.destroy());

test('diamonds that a server puts into an egg count once', async () => {
  // Sending does nothing during the test, so the award given below is the only answer to the tap.
  vi.spyOn(SocketMananger, 'send').mockImplementation(() => {});
  await prepareRooms({
    'Prefabs/ModuleFishUIDragonKingInfoLayer': Panel,
    'Win1/Win1DragonKingbirthAndKeystand': Eggs,
    'Win1/DragonKing/Nests': Nests,
  });
  const { room, clock } = openRoom({ Level: 4 }, 100, 2);
  room.setParams({ UserID: own, ServerID: 104 });
  sitDown();
  GameSceneData.updatePlayerDiamond(0, 100);
  await playOn(clock, 1);
  Mgr.showWin1('Win1DragonKingbirthAndKeystand');
  await playOn(clock, 1);
  hear('getHyperionInfo', { Info: [{ GoodsID: 1, Type: Nest.Hatched }] });
  tapText('game_481', clock);
  // The player had 100 diamonds and the egg brings 7, so `Diamond` is already the new total of
  // 107. `tellHatch` skips this total for the player's own chair, because the award changes those
  // diamonds.
  hear('getHyperionAwardReq', { ChairID: 0, Diamond: 107, Info: { Info: [{ ID: 1, Counts: 7 }] } });
  expect(GameSceneData.getPlayerDiamond(0)).toBe(107);
});
