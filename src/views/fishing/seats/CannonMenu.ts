import { Mgr } from '#common/Mgr';
import { FunSwitchManager } from '#common/windows/FunSwitchManager';
import { PlayerRecord } from '#data/PlayerRecord';
import { RecodeData } from '#data/RecodeData';
import { GameSceneData } from '#data/room/GameSceneData';
import { call, delay, moveTo, parallel, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Button } from '#engine/controls/Button';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { aboveItems } from '../room/freePlaces';
import type { Room } from '../room/parts';
import { seatPlace } from '../room/seatPlaces';

/** The VIP level from which on players may chat. */
const chatVip = 4;
/** Seconds for which each button flies. */
const flight = 0.1;
const seat = { x: 0, y: 0 };
/** How far a button reaches to each side, and below its middle. */
const reach = { half: 40, below: 74 };

/** The menu that opens when players tap on their own cannon. Its buttons fly out of the seat one after the other, and back again. */
export class CannonMenu extends Component {
  /** The buttons, in the order in which they fly. */
  buttons!: Button[];
  clearBtn!: Node;
  /** The mark that shows that the side bars are hidden. */
  cleaned!: Node;
  onFolded: ((isFolded: boolean) => void) | null = null;

  private room!: Room;
  private isFolded = true;
  private homes: Point[] = [];

  join(room: Room): void {
    this.room = room;
  }

  override onLoad(): void {
    this.homes = this.buttons.map(({ node: { x, y } }) => ({ x, y }));
  }

  toggle(): void {
    if (this.isFolded) this.open();
    else this.close();
  }

  open(): void {
    this.node.active = true;
    this.clearBtn.active = mayClean();
    this.fly(false);
  }

  close(): void {
    if (!this.isFolded) this.fly(true);
  }

  doChangleClick(): void {
    this.close();
    // The cannon can't be changed while it is the laser, or while the player steers a rocket.
    const refusal = this.room.seats.isjgping ? 'tip_73' : GameSceneData.getRocketSwitch() ? 'tip_74' : null;
    if (refusal) {
      Mgr.alertTxt(refusal);
      return;
    }
    RecodeData.sendRecodeById(85);
    this.room.cannon.setAutoPause(true);
    Mgr.showWin1('Win1ChangeCannon');
  }

  doInfoClick(): void {
    RecodeData.sendRecodeById(86);
    const own = GameSceneData.getUserChairId();
    if (own !== null) this.room.seats.showPlayer(own);
  }

  doTalkClick(): void {
    this.close();
    if (PlayerRecord.VipLevel() < chatVip) {
      Mgr.alertTxt('tip_75');
      return;
    }
    RecodeData.sendRecodeById(87);
    Mgr.showWin1('Win1Chat');
  }

  doClearBtnClicked(): void {
    this.cleaned.active = !this.cleaned.active;
    this.room.ui.doClearIconState(!this.cleaned.active);
  }

  private fly(home: boolean): void {
    this.isFolded = home;
    this.onFolded?.(home);
    for (const [i, { node }] of this.buttons.entries()) {
      const own = seatPlace(GameSceneData.getUserChairId());
      const { x, y } = home ? seat : aboveItems(this.homes[i] ?? seat, reach, own);
      if (!home) {
        node.position = seat;
        node.scale = 0;
      }
      node.stopAllActions();
      node.runAction(sequence(delay(i * flight), parallel(moveTo(flight, x, y), scaleTo(flight, home ? 0 : 1))));
    }
    this.node.stopAllActions();
    if (home)
      this.node.runAction(
        sequence(
          delay(this.buttons.length * flight),
          call(() => (this.node.active = false)),
        ),
      );
  }
}

/** Whether the player can hide the side bars. Only rooms with many of them allow it. */
function mayClean(): boolean {
  const hasBars = GameSceneData.isByOrCPL() || (GameSceneData.isRoom('temple') && !GameSceneData.isTimeTemple());
  return hasBars && FunSwitchManager.getSwitchState('GameiconShow');
}
