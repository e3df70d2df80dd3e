import { FunSwitchManager } from '#common/windows/FunSwitchManager';
import { UserConfigData } from '#data/UserConfigData';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { LS } from '#GameUtils/LS';
import type { ItemInfoHallRoom } from './ItemInfoHallRoom';
import type { ModuleRingMenu } from './ModuleRingMenu';
import { askForPools } from './pools';
import type { TempleInfoHallRoom } from './TempleInfoHallRoom';

/** The storage key that is set when the player prefers the ring of gates. */
const ringKey = 'roomsOnRing';

/** The gates to the fishing rooms. The usual ones stand in a row or on a ring. */
export class ItemHallRoom extends Component {
  /** The gates of the usual rooms, sorted by level from 1 on. */
  readonly itemInfoHallRoomList: ItemInfoHallRoom[] = [];
  readonly temple!: TempleInfoHallRoom;
  readonly row!: Node;
  readonly ring!: ModuleRingMenu;
  /** The two faces of the button that changes between row and ring. Each shows what a tap leads to. */
  readonly toRow!: Node;
  readonly toRing!: Node;

  override onLoad(): void {
    this.itemInfoHallRoomList.forEach((room, i) => {
      room.setData('by', i + 1);
    });
    this.temple.node.active = FunSwitchManager.getSwitchState('TempleShowOpenVip');
    // Where the temple can't be played for gold, only the mode for jade is shown.
    if (UserConfigData.findCfg('TemPleShow') === 1) this.temple.setData(2);
    else this.temple.setData(1, false);
    askForPools(this, this.itemInfoHallRoomList);
    this.show(LS.get(ringKey) === '1');
  }

  onChangeView(): void {
    const isRing = !this.ring.node.active;
    LS.set(ringKey, isRing ? 1 : 0);
    this.show(isRing);
  }

  private show(isRing: boolean): void {
    this.ring.node.active = isRing;
    this.row.active = !isRing;
    this.toRow.active = isRing;
    this.toRing.active = !isRing;
  }
}
