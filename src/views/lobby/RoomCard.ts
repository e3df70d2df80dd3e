import { Mgr } from '#common/Mgr';
import type { Limit } from '#common/navigation/rooms';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { UserConfigData } from '#data/UserConfigData';
import { Component } from '#engine/Component';
import { Drawable } from '#engine/draw/Drawable';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import type { RoomRow } from '#rules/Tables';
import { maySit } from './seatGate';

/** The colours of an open and a closed gate's picture, and of a condition that the player meets or doesn't meet. */
const [open, closed] = [0xffffff, 0x8898c0];
const [enough, lacking] = [0xffffff, 0xff8a7a];

/** A gate in the lobby. It shows the room's conditions and leads to the room, its tables and its description. */
export abstract class RoomCard extends Component {
  readonly labCannonLimit!: Label;
  readonly btnChooseSeat!: Node;
  /** The part of the gate that leads into the room. */
  readonly door!: Node;
  readonly padlock!: Node;

  level = -1;
  gameName = '';
  gameCfg: RoomRow | null = null;
  /** The kind of room for most players. During a campaign, some play in rooms of another kind: `gameName`. */
  private kind = '';

  override onEnable(): void {
    LNotificationCenter.addObserver(this, NotifyKey.ON_UPDATE_USER_INFO, this.showLimits);
    this.showLimits();
  }

  override onDisable(): void {
    LNotificationCenter.removeObserver(this, NotifyKey.ON_UPDATE_USER_INFO);
  }

  onClickHelp(): void {
    const { gameCfg } = this;
    if (gameCfg) Mgr.showWin1('Win1CrabInfo', (_window, sea) => sea.setWinInfo(gameCfg.ID));
  }

  onClickChooseSeat(): void {
    const { gameCfg } = this;
    if (!gameCfg || !maySit(gameCfg)) return;
    Mgr.showWin1('Win1ChooseSeats', (_window, seats) => seats.onSetWinInfo(gameCfg));
  }

  /** `Mgr.enterRoom` checks whether the player may enter. */
  onClickEnterRoom(): void {
    Mgr.enterRoom(this.gameName, this.level);
  }

  protected choose(kind: string, level: number): void {
    this.kind = kind;
    this.level = level;
    this.showLimits();
  }

  /** The labels that show each of the room's conditions. */
  protected get limits(): Partial<Record<Limit, Label>> {
    return { MinCannon: this.labCannonLimit };
  }

  /** Shows whether the player may enter and, if not, which condition isn't met. Players who may choose a table see a button for it. */
  protected showLimits(): void {
    // A purchase may lead the player to another copy of the room.
    this.gameName = UserConfigData.transferGameName(this.kind);
    this.gameCfg = FuncCfg.getServerCfg(this.gameName, this.level);
    this.btnChooseSeat.active = PlayerRecord.VipLevel() >= UserConfigData.findCfg('chooseSeatVip');
    const { gameCfg, door, padlock, limits } = this;
    const broken = gameCfg && Mgr.brokenLimit(gameCfg);
    padlock.active = Boolean(broken);
    for (const { node } of door.getComponentsInChildren(Drawable)) node.color = padlock.active ? closed : open;
    // One label may show several conditions.
    const missing = broken && limits[broken];
    for (const label of Object.values(limits)) label.node.color = label === missing ? lacking : enough;
  }
}
