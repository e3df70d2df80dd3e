import { Mgr } from '#common/Mgr';
import { maySit } from '#common/utilFunc/seatGate';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { UserConfigData } from '#data/UserConfigData';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { RoomRow } from '#rules/Tables';

/** A gate of the lobby: what its room asks of the player, its explanation, its tables, and the way in. */
export abstract class RoomCard extends Component {
  readonly labCannonLimit!: Label;
  readonly btnChooseSeat!: Node;

  level = -1;
  gameName = '';
  gameCfg: RoomRow | null = null;

  onClickHelp(): void {
    const { gameCfg } = this;
    if (gameCfg) Mgr.showWin1('Win1CrabInfo', (_window, sea) => sea.setWinInfo(gameCfg.ID));
  }

  onClickChooseSeat(): void {
    const { gameCfg } = this;
    if (!gameCfg || !maySit(gameCfg)) return;
    Mgr.showWin1('Win1ChooseSeats', (_window, seats) => seats.onSetWinInfo(gameCfg));
  }

  /** The room's own checks decide whether the player gets in. */
  onClickEnterRoom(): void {
    Mgr.enterRoom(this.gameName, this.level);
  }

  protected choose(gameName: string, level: number): void {
    this.gameName = gameName;
    this.level = level;
    this.gameCfg = FuncCfg.getServerCfg(gameName, level);
    this.btnChooseSeat.active = PlayerRecord.VipLevel() >= UserConfigData.findCfg('chooseSeatVip');
  }
}
