import type { Label } from '#engine/text/Label';
import type { ComHeadItem } from '../common/ComHeadItem';
import { Mgr } from '../common/Mgr';
import { SceneBase } from '../common/SceneBase';
import { UtilFunc } from '../common/UtilFunc';
import { RecodeData } from '../data/RecodeData';
import { UserData } from '../data/UserData';
import { AudioManager } from '../GameUtils/AudioManager';
import { G } from '../GameUtils/G';
import { GlobalTimer } from '../GameUtils/GlobalTimer';
import { GameState, gamestate } from '../GameUtils/gamestate';
import { LNotificationCenter } from '../GameUtils/LNotificationCenter';
import { observe } from '../network/message/observe';
import { SocketMananger } from '../network/socket/SocketMananger';

/** The lobby: the harbour town from which the player sets out. */
export class ViewMain extends SceneBase {
  readonly headIcon!: ComHeadItem;
  readonly nameLabel!: Label;
  readonly coinLabel!: Label;
  readonly labDiamond!: Label;
  /** Lottery tickets. */
  readonly cashLabel!: Label;

  override onLoad(): void {
    // A lost connection or a small game leads here without the room's own farewell.
    gamestate.changeState(GameState.notInFishing);
    this.updatePlayerInfo();
    AudioManager.music(AudioManager.GAME_SFX.dating);
    observe(this, 'GiftInfo', ({ Lottery = 0 }) => {
      UserData.setLottery(Lottery);
      write(this.cashLabel, Lottery);
    });
    observe(this, 'ClientSocketReconnected', askWhatWaits);
    askWhatWaits();
  }

  override onEnable(): void {
    SocketMananger.send('SyncTime', { ClientTime: GlobalTimer.getClientTimer() });
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_UPDATE_USER_INFO, this.updatePlayerInfo);
  }

  override start(): void {
    const { EnterMainFunc } = UtilFunc;
    UtilFunc.EnterMainFunc = null;
    EnterMainFunc?.();
  }

  override onDisable(): void {
    LNotificationCenter.removeObserver(this, G.NotifyKey.ON_UPDATE_USER_INFO);
  }

  onSet(): void {
    RecodeData.sendRecodeById(41);
    Mgr.showWin1('Win1Setting');
  }

  btnQuickGame(): void {
    RecodeData.sendRecodeById(59);
    Mgr.quickGame();
  }

  private updatePlayerInfo(): void {
    this.headIcon.setHead(UserData.FaceID());
    this.nameLabel.string = UserData.NickName();
    write(this.coinLabel, UserData.Score());
    write(this.labDiamond, UserData.Diamond());
  }
}

/** The tickets, and the tasks for their red point. */
function askWhatWaits(): void {
  for (const name of ['GiftInfo', 'TaskInfo', 'WeekTaskInfoResp'] as const) SocketMananger.send(name);
}

function write(label: Label, amount: number): void {
  label.string = UtilFunc.changleBigNum(amount);
}
