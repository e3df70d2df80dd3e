import type { Label } from '#engine/text/Label';
import type { ItemStrip } from '../../common/forms/ItemStrip';
import { Mgr } from '../../common/Mgr';
import { WinBase } from '../../common/windows/WinBase';
import { FuncCfg } from '../../data/FuncCfg';
import { PlayerRecord } from '../../data/PlayerRecord';
import { RecodeData } from '../../data/RecodeData';
import { GameSceneData } from '../../data/room/GameSceneData';
import { say } from '../../i18n/say';

/** The room that it invites into, the multiple that opens it, and the shop's page that sells multiples. */
const octopusSea = 2;
const opensAt = 100;
const steps = 6;
/** Seconds after which whoever may go there goes. */
const patience = 10;
const [invited, gone] = [168, 169];

/** Invites players of the first sea into the next one. */
export class Win1CrabPreview extends WinBase {
  readonly about!: Label;
  readonly prizes!: ItemStrip;
  readonly go!: Label;

  override onLoad(): void {
    GameSceneData.setAutoUnlockCannon(false);
    const room = FuncCfg.getFishExplain(octopusSea);
    if (room) say(this.about, room.desc);
    this.prizes.fill(room?.prize_show);
    say(this.go, this.mayGo ? 'tip_618' : 'game_1572');
    if (!this.mayGo) return;
    RecodeData.sendRecodeById(invited);
    this.scheduleOnce(() => this.endCall(), patience);
  }

  override onDestroy(): void {
    GameSceneData.setAutoUnlockCannon(true);
  }

  endCall(): void {
    this.close();
    if (!this.mayGo) {
      Mgr.showShop(steps);
      return;
    }
    RecodeData.sendRecodeById(gone);
    Mgr.quickGame(opensAt);
  }

  private get mayGo(): boolean {
    return PlayerRecord.Cannon() >= opensAt;
  }
}
