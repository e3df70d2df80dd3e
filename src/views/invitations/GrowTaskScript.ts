import type { Countdown } from '#common/counters/Countdown';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
import { FuncCfg } from '#data/FuncCfg';
import { growing, grown, growthInfo } from '#data/growth';
import { UserConfigData } from '#data/UserConfigData';
import type { Node } from '#engine/Node';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import type { InvitationRow } from '#rules/Tables';
import type { Island } from './GrowTaskItemScr';

const islands = 4;
/** The states of islands by the server's numbers. */
const states: Readonly<Record<number, Island['state']>> = { [grown]: 'claim', [growing]: 'go', 3: 'done' };
const order = ['claim', 'go', 'done'];

/** The tasks of an invited player's first month, shown as islands. The player can also enter a friend's code here. */
export class GrowTaskScript extends PageBase {
  readonly list!: Rows<Island>;
  readonly timeLabel!: Countdown;
  readonly btnNode!: Node;

  override onLoad(): void {
    this.asks('SelectRedPackets', ({ BindUser = 0, InviteExpireTime = 0 }) => {
      UserConfigData.inviteId = BindUser;
      const isOpen = InviteExpireTime > GlobalTimer.getServerTimeM();
      this.btnNode.active = isOpen && BindUser === 0;
      this.timeLabel.node.active = isOpen;
      if (isOpen) this.timeLabel.count(InviteExpireTime, () => this.refresh());
    });
    this.asks(
      'PlusInfoReq',
      ({ OpType, ShareTaskData }) => {
        if (OpType !== growthInfo) return;
        const stateOf = ({ ID }: InvitationRow) => states[ShareTaskData.find(({ TaskID }) => TaskID === ID)?.TaskState ?? 0];
        const rows = FuncCfg.getShareAwardData(islands).flatMap((row) => {
          const state = stateOf(row);
          return state ? [{ row, state }] : [];
        });
        this.list.fill(rows.sort((a, b) => order.indexOf(a.state) - order.indexOf(b.state)));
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
