/*
 * Checks that a partial answer to an exchange is merged with the counts that the player already
 * has.
 */
import { beforeAll, expect, test } from 'vitest';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import panel from '../../../resources/Prefabs/ModuleFishUICrabInfoLayer';
import { hear, openRoom, prepareQuietRooms, sitDown } from '../fishing/testing/openRoom';

beforeAll(prepareQuietRooms);

test('an exchange only changes the suits that the server names in its answer', () => {
  const { room } = openRoom({ Level: 2 });
  GameSceneData.onLoginResp({ PropInfo: [], CrabProp: [10151, 10152].map((PropID) => ({ PropID, PropCount: 3, PropMax: 10 })) } as never);
  sitDown();
  // The panel observes the exchange once it is loaded, so it has to join the room before the
  // message is heard.
  room.node.addChild(panel.instantiate());
  hear('ConvertCrab', { Prop: { Info: [{ ID: 10151, Counts: 2 }] } });
  // The first suit drops from 3 to 2, the unnamed second one keeps its 3.
  expect(PlayerRecord.getCrabInfo()).toEqual([2, 3, 0, 0, 0]);
});
