import type { ItemStrip } from '#common/forms/ItemStrip';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import type { RoomRow } from '#rules/Tables';

/** The shop's page that sells higher multiples. */
const steps = 6;

/** Invites the player to the next sea and shows its prizes. Meanwhile the cannon's next multiple isn't unlocked automatically. */
export abstract class SeaInvitation extends WinBase {
  readonly about!: Label;
  readonly prizes!: ItemStrip;
  readonly go!: Label;
  /** The cannon's multiple that is needed for the sea. */
  protected abstract opensAt: number;

  override onLoad(): void {
    GameSceneData.setAutoUnlockCannon(false);
    const room = FuncCfg.getServerCfg('by', this.level);
    if (room) this.show(room);
    if (this.isThere) say(this.go, 'common_6');
    else say(this.go, this.mayGo ? 'tip_618' : 'game_1572');
  }

  endCall(): void {
    this.close();
    if (this.isThere) return;
    if (this.mayGo) Mgr.quickGame(this.opensAt);
    else Mgr.showShop(steps);
  }

  protected abstract get level(): number;

  protected show({ desc, prize_show }: RoomRow): void {
    say(this.about, desc);
    this.prizes.fill(prize_show);
  }

  /** Whether the player is in that sea already. */
  private get isThere(): boolean {
    return GameSceneData.isRoom('by', this.level);
  }

  protected get mayGo(): boolean {
    return PlayerRecord.Cannon() >= this.opensAt;
  }
}
