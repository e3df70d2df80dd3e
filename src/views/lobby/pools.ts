import { GameServiceOptionData } from '#data/GameServiceOptionData';
import { UserConfigData } from '#data/UserConfigData';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ItemInfoHallRoom } from './ItemInfoHallRoom';

/** The server of this level knows the pools of all levels. */
export const poolLevel = 2;

/** Requests the amounts in the rooms' pools and shows them over the gates. `gates` must be sorted by level. */
export function askForPools(asker: object, gates: readonly ItemInfoHallRoom[]): void {
  observe(asker, 'SearchJinzhuScore', ({ PoolInfo }) => {
    for (const { Level = 0, Pool = 0 } of PoolInfo) gates[Level - 1]?.setScorePool(Pool);
  });
  const server = GameServiceOptionData.getSerConfByNoChange(UserConfigData.transferGameName('by'), poolLevel);
  if (server) SocketMananger.send('SearchJinzhuScore', { ServerID: server.ServerID, Type: 1 });
}
