import type { Faces } from '#GamePrefab/Faces';
import { ItemId } from '../../../proto/ItemId';
import { AppConfig } from '../../cfg/AppConfig';
import { Mgr } from '../../common/Mgr';
import { WinBase } from '../../common/windows/WinBase';
import { BagData } from '../../data/BagData';
import { RecodeData } from '../../data/RecodeData';
import { GameSceneData } from '../../data/room/GameSceneData';
import { gamestate } from '../../GameUtils/gamestate';
import { LS } from '../../GameUtils/LS';
import { SocketMananger } from '../../network/socket/SocketMananger';

/** Tracking points. */
const [opened, started] = [153, 154];
/** It calls a boss. */
const pass = ItemId.RockStarPass;

/** Welcomes a new player: out of the box comes who shows them round. */
export class Win1Newplayer extends WinBase {
  /** The box, or who was in it. */
  readonly stage!: Faces;

  override onEnable(): void {
    LS.set('newVersionTip', String(AppConfig.release.APP_RELEASE_CODE));
    if (gamestate.chkCanSendInFishing()) this.onGetgfitClick();
  }

  onGetgfitClick(): void {
    RecodeData.sendRecodeById(opened);
    this.stage.shown = 'guide';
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
