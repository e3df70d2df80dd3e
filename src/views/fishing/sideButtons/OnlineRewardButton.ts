import { Mgr } from '#common/Mgr';
import { ConfigTables } from '#data/ConfigTables';
import { OnlineRewards } from '#data/OnlineRewards';
import { PlayerRecord } from '#data/PlayerRecord';
import { RecodeData } from '#data/RecodeData';
import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { fmtSecToMMSS } from '#GameUtils/durations';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';

/** Counts the time that the player spends in rooms, and shows when a reward was earned with it. */
export class OnlineRewardButton extends Component {
  look!: Faces;
  timeLeft!: Label;
  /**
   * The moment at which the count would have begun if the player had never left: seconds on the server's clock. 0 until the scene has
   * arrived.
   */
  private began = 0;

  override onLoad(): void {
    observe(this, 'UprewardState', ({ AwardID }) => {
      const open = PlayerRecord.getOnlineAwardList();
      for (const slot of ConfigTables.find('CfgOnlinereward').keys()) {
        const isOpen = !AwardID.includes(slot);
        if (isOpen !== open.includes(slot)) PlayerRecord.setOnlineAwardList(slot, !isOpen);
      }
      this.show();
    });
    LNotificationCenter.addObserver(this, NotifyKey.InterDayRefesh, this.beginDay);
    this.schedule(() => this.count(), 1);
  }

  /** Starts to count. Called when the scene has arrived. */
  begin(): void {
    this.node.active = !GameSceneData.isTimeTemple();
    this.began = GlobalTimer.getServerTimeM() - PlayerRecord.getOnlineTime();
    this.show();
    if (this.node.active) SocketMananger.send('UprewardState', {});
  }

  onOnlineRewardBtnClicked(): void {
    RecodeData.sendRecodeById(90);
    Mgr.showWin2('Win2OnlineReward');
  }

  /** Starts to count again at midnight, because the rewards are earned anew each day. */
  private beginDay(): void {
    if (this.began === 0) return;
    PlayerRecord.setOnlineTime(0);
    this.begin();
  }

  private count(): void {
    if (this.began === 0) return;
    PlayerRecord.setOnlineTime(Math.floor(GlobalTimer.getServerTimeM() - this.began));
    this.show();
  }

  private show(): void {
    const open = PlayerRecord.getOnlineAwardList();
    this.look.shown = open.length === 0 ? 'done' : open.some((slot) => OnlineRewards.isDue(slot)) ? 'claim' : 'wait';
    if (this.look.shown === 'wait') this.timeLeft.string = fmtSecToMMSS(OnlineRewards.untilNext());
  }
}
