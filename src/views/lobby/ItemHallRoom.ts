import { Component } from '#engine/Component';
import { FunSwitchManager } from '../../common/FunSwitchManager';
import { GameServiceOptionData } from '../../data/GameServiceOptionData';
import { UserConfigData } from '../../data/UserConfigData';
import { observe } from '../../network/message/observe';
import { SocketMananger } from '../../network/socket/SocketMananger';
import type { ItemInfoHallRoom } from './ItemInfoHallRoom';
import type { TempleInfoHallRoom } from './TempleInfoHallRoom';

/** The server of this level knows the pools of all. */
const poolLevel = 2;

/** The row of gates through which the player enters the fishing rooms. */
export class ItemHallRoom extends Component {
  /** By their levels, from 1 on. */
  readonly itemInfoHallRoomList: ItemInfoHallRoom[] = [];
  readonly temple!: TempleInfoHallRoom;

  override onLoad(): void {
    const kind = UserConfigData.transferGameName('by');
    this.itemInfoHallRoomList.forEach((room, i) => {
      room.setData(kind, i + 1);
    });
    this.temple.node.active = FunSwitchManager.getSwitchState('TempleShowOpenVip');
    if (UserConfigData.findCfg('TemPleShow') === 1) this.temple.setData(2);
    else this.temple.setData(1, false);

    observe(this, 'SearchJinzhuScore', ({ PoolInfo }) => {
      for (const { Level = 0, Pool = 0 } of PoolInfo) this.itemInfoHallRoomList[Level - 1]?.setScorePool(Pool);
    });
    const server = GameServiceOptionData.getSerConfByNoChange(kind, poolLevel);
    if (server) SocketMananger.send('SearchJinzhuScore', { ServerID: server.ServerID, Type: 1 });
  }
}
