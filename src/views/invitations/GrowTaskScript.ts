/*
 * Fills the page from two server answers. `SelectRedPackets` decides whether the code button and
 * the countdown appear, while `PlusInfoReq` brings task states that are joined with the configured
 * awards to form the islands. The state computed for an island then decides whether a tap claims
 * its award, explains its task or only shows a message.
 */
import type { Countdown } from '#common/counters/Countdown';
import { byState, claimState } from '#common/forms/ClaimRow';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
import { FuncCfg } from '#data/FuncCfg';
import { growthInfo } from '#data/growth';
import { UserConfigData } from '#data/UserConfigData';
import type { Node } from '#engine/Node';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { taskStates } from '#rules/states';
import type { Island } from './GrowTaskItemScr';

/** The type of the awards on the islands. */
const islandAwards = 4;

/** The tasks of an invited player's first month, shown as islands. The player can also enter a friend's code here. */
export class GrowTaskScript extends PageBase {
  readonly list!: Rows<Island>;
  readonly timeLabel!: Countdown;
  readonly btnNode!: Node;

  override onLoad(): void {
    this.asks('SelectRedPackets', ({ BindUser = 0, InviteExpireTime = 0 }) => {
      UserConfigData.inviteId = BindUser;
      const isOpen = InviteExpireTime > GlobalTimer.getServerTimeM();
      // Once a friend is bound the button goes, but the countdown stays until the period ends.
      this.btnNode.active = isOpen && BindUser === 0;
      this.timeLabel.node.active = isOpen;
      if (isOpen) this.timeLabel.count(InviteExpireTime, () => this.refresh());
    });
    this.asks(
      'PlusInfoReq',
      ({ OpType, ShareTaskData }) => {
        // Answers about another `OpType` must not replace the islands.
        if (OpType !== growthInfo) return;
        const islands = FuncCfg.getShareAwardData(islandAwards).flatMap((row): Island[] => {
          const { TaskState } = ShareTaskData.find(({ TaskID }) => TaskID === row.ID) ?? {};
          // A task that the server doesn't list, or lists with state 0, gets no island.
          return TaskState ? [{ row, state: claimState(TaskState, taskStates) }] : [];
        });
        // Sorting in place is fine here, since `flatMap` has made a new array and the configured
        // rows keep their order.
        this.list.fill(islands.sort(byState));
      },
      { OpType: growthInfo, OpID: 1 },
    );
    this.earns('PlusTaskAwardResp');
  }

  onIsland({ row, state }: Island): void {
    if (state === 'claim') this.sends('PlusTaskAwardResp', { OpType: 1, OpID: row.ID });
    else if (state === 'go') Mgr.showWin2('Win2RedTaskItem', (_window, island) => island.setItemInfo(row));
    else Mgr.alertTxt('invite_island_taken');
  }

  onBlindBtnClicked(): void {
    Mgr.showWin2('Win2RedPacketsGet', (_window, form) => form.tells(() => this.refresh()));
  }
}
