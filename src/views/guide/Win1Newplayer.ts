import { AppConfig } from '#cfg/AppConfig';
import { Mgr } from '#common/Mgr';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { WinBase } from '#common/windows/WinBase';
import { BagData } from '#data/BagData';
import { allMails } from '#data/MailData';
import { RecodeData } from '#data/RecodeData';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Faces } from '#GamePrefab/Faces';
import { AudioManager } from '#GameUtils/AudioManager';
import { gamestate } from '#GameUtils/gamestate';
import { LS } from '#GameUtils/LS';
import { SocketMananger } from '#network/socket/SocketMananger';
import { ItemId } from '#rules/ItemId';
import { mailAwards } from '../mail/mailAwards';

/** Tracking points. */
const [opened, started] = [153, 154];
/** Seconds for which the open box is shown before the guide appears. */
const lidSeconds = 0.7;
/** An item in the present that calls a boss. */
const pass = ItemId.RockStarPass;

/** Welcomes a new player. A box opens, from which the guide comes with the present that was in the first mail. */
export class Win1Newplayer extends WinBase {
  /** The closed box, the open box, or the guide. */
  readonly stage!: Faces;

  override onLoad(): void {
    this.earns('AttachMail', mailAwards);
  }

  override onEnable(): void {
    LS.set('newVersionTip', String(AppConfig.release.APP_RELEASE_CODE));
    if (gamestate.chkCanSendInFishing()) this.unpack();
  }

  onGetgfitClick(): void {
    this.stage.shown = 'open';
    AudioManager.sound('effect/act_open_box');
    this.scheduleOnce(() => this.unpack(), lidSeconds);
  }

  /** A player who closes the window too early finds the present in the mail. */
  onClose(): void {
    if (this.stage.shown !== 'guide') Mgr.alertTxt('ui_welcome_mail');
    this.close();
  }

  private unpack(): void {
    RecodeData.sendRecodeById(opened);
    this.stage.shown = 'guide';
    const isInLobby = !gamestate.chkCanSendInFishing();
    if (isInLobby && RedPointManager.getRedState('mail')) this.sends('AttachMail', { MailID: allMails });
  }

  onStartclick(): void {
    RecodeData.sendRecodeById(started);
    if (!gamestate.chkCanSendInFishing()) {
      Mgr.quickGame();
      return;
    }
    this.close();
    if (GameSceneData.isRoom('by') && BagData.getItemCnt(pass) > 0) SocketMananger.send('UseProp', { PID: pass, Counts: 1, FishID: [] });
  }
}
