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
/** How long the open box is looked at. */
const lidSeconds = 0.7;
/** It calls a boss. */
const pass = ItemId.RockStarPass;

/** Welcomes a new player: out of the box come who shows them round and the present that was in the first mail. */
export class Win1Newplayer extends WinBase {
  /** The box, shut and open, and who was in it. */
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

  /** Who goes before the present has come out of the box finds it in the mail. */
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
