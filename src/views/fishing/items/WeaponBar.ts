import { Mgr } from '#common/Mgr';
import { Res } from '#common/res/Res';
import { BagData } from '#data/BagData';
import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import { clock } from '#engine/time/Clock';
import { gamestate } from '#GameUtils/gamestate';
import { GreatFish } from '#rules/GreatFish';
import { templeWeapons, weaponsFor } from '#rules/room/templeBosses';
import type { Room } from '../room/parts';
import type { ModuleItemBtn } from './ModuleItemBtn';

/** Seconds between two strikes. */
const rests = 5;

/** The cudgel and the rake. Players use them to strike Lady Skeleton in the temple. */
export class WeaponBar extends Component {
  buttons!: ModuleItemBtn[];

  private room!: Room;
  private items: readonly number[] = [];
  private restsUntil = 0;

  join(room: Room): void {
    this.room = room;
  }

  /** Shows the weapons of this room. Called when the scene has arrived. */
  begin(): void {
    this.node.active = GameSceneData.isRoom('temple');
    if (!this.node.active) return;
    this.items = templeWeapons[GameSceneData.isTimeTemple() ? 1 : 2];
    for (const [i, item] of this.items.entries()) {
      const button = this.buttons[i] as ModuleItemBtn;
      button.callFunc = () => this.strike(item);
      button.nameArea.active = false;
      button.init(Res.imgItemPath(item));
    }
    this.refresh();
  }

  refresh(): void {
    for (const [i, item] of this.items.entries()) this.buttons[i]?.updateItemCounts(BagData.getItemCnt(item));
  }

  override update(): void {
    const left = (this.restsUntil - clock.now()) / 1000;
    for (const button of this.buttons) {
      if (left > 0) button.showTime(left, rests);
      else button.clearTimerBar();
    }
  }

  private strike(item: number): void {
    if (clock.now() < this.restsUntil || GameSceneData.getRocketSwitch() || !gamestate.chkCanSendInFishing()) return;
    const takes = weaponsFor(GameSceneData.getPaoTimes(GameSceneData.getUserChairId()));
    const isThere = !this.room.fish.chkFishIsAlone(GreatFish.LadySkeleton);
    if (!isThere) Mgr.alertTxt('game_1455');
    else if (BagData.getItemCnt(item) < takes) Mgr.alertTxt('tip_89', [takes]);
    // The server knows how many weapons a strike takes, whatever the count says.
    else if (this.room.items.ask({ PID: item, Counts: 1, FishID: [] })) this.restsUntil = clock.now() + rests * 1000;
  }
}
