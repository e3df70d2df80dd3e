import { type Hanging, UpperEdge } from '#common/forms/UpperEdge';
import { Mgr } from '#common/Mgr';
import { fishPicture } from '#common/res/fishPicture';
import { setSpriteFrame } from '#common/res/loading';
import { Res } from '#common/res/Res';
import { NewbieTasks } from '#data/NewbieTasks';
import { NewHandData } from '#data/NewHandData';
import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import { inviteToSecondSea } from '../../crabs/previewSea';
import type { Part, Room } from '../room/parts';

/**
 * Seconds after which the server is asked for the player's progress: when the player has come, caught something, or reached a new multiple,
 * which may complete a task.
 */
const askAfter = 1;

/**
 * The card with the new players' next task: the fish to catch, the progress and the reward. A tap opens the window with all tasks, where
 * rewards are claimed.
 */
export class ModuleFishUITaskNewbieLayer extends Component implements Part, Hanging {
  readonly rank = 'banner';
  readonly foot = 140;
  card!: Node;
  aimImg!: Sprite;
  proLabel!: Label;
  newbieTaskRewardIcon!: Sprite;
  newbieTaskRewardText!: Label;
  /** The red point, shown when a reward can be claimed. */
  red!: Node;

  private readonly tasks = new NewbieTasks();
  private room!: Room;
  private isAsking = false;
  /** Whether all rewards have been claimed. */
  private isOver = false;

  join(room: Room): void {
    this.room = room;
  }

  override start(): void {
    observe(this, 'BYTaskInfoReq', this.onReceiveData);
    observe(this, 'BYTaskRewardReq', this.onShowReward);
    observe(this, 'GameCrash', ({ ChairID, DeadInfo }) => {
      if (GameSceneData.isOwnChair(ChairID) && DeadInfo.length > 0) this.askSoon();
    });
    observe(this, 'UnlockCannon', ({ ChairID }) => GameSceneData.isOwnChair(ChairID) && this.askSoon());
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_FIRST_RECHARGE_COMPLETED, () => {
      this.askSoon();
      this.room.turns.whenCalm(inviteToSecondSea);
    });
    this.askSoon();
  }

  onTaskBtnClicked(): void {
    Mgr.showWin1('Win1TaskNewbie', (_window, list) => list.setTaskInfo(this.tasks));
  }

  private askSoon(): void {
    if (this.isAsking || this.isOver) return;
    this.isAsking = true;
    this.scheduleOnce(() => {
      this.isAsking = false;
      SocketMananger.send('BYTaskInfoReq', {});
    }, askAfter);
  }

  onReceiveData(reply: ResponseOf<'BYTaskInfoReq'>): void {
    this.tasks.read(reply);
    NewHandData.saveNewHandTaskInfo(this.tasks.all);
    this.show();
  }

  hang(isShown: boolean): void {
    this.card.active = isShown;
  }

  private show(): void {
    const { next, hasReward } = this.tasks;
    const task = next ?? this.tasks.all.find(({ IsGet }) => IsGet === 1);
    if (task) UpperEdge.ask(this);
    else UpperEdge.giveBack(this);
    this.isOver = !task;
    this.red.active = hasReward;
    if (!task) return;
    const [item, count] = task.Award;
    setSpriteFrame(this.aimImg, fishPicture(task.KindID));
    this.proLabel.string = `(${task.Progress}/${task.Total})`;
    setSpriteFrame(this.newbieTaskRewardIcon, Res.imgItemPath(item));
    this.newbieTaskRewardText.string = `X${count}`;
  }

  /** Shows a reward and books it. The message contains the player's new totals beside the reward. */
  private onShowReward({ ChairID, Diamond, Lottery, Award }: ResponseOf<'BYTaskRewardReq'>): void {
    if (!GameSceneData.isOwnChair(ChairID)) return;
    const awards = (Award?.Info ?? []).map(({ ID = 0, Counts = 0, Expire }) => ({ ID, Counts, Expire }));
    Mgr.showWin3AlertDrop(awards);
    if (Diamond) GameSceneData.updatePlayerDiamond(ChairID ?? 0, Diamond);
    if (Lottery) GameSceneData.updatePlayerLottery(ChairID ?? 0, Lottery);
    this.room.seats.onUserDataRefresh();
    this.room.ui.refreshUI();
    this.askSoon();
    // The player hasn't claimed this reward: a purchase has completed the task.
    if (!this.tasks.isClaiming) this.room.turns.whenCalm(inviteToSecondSea);
    this.tasks.isClaiming = false;
  }
}
