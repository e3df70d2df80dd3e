import { ResManager } from '#common/res/ResManager';
import { PlayerRecord } from '#data/PlayerRecord';
import { RecodeData } from '#data/RecodeData';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Node } from '#engine/Node';
import type { Room } from '../room/parts';
import type { CharityTipScr } from './CharityTipScr';
import type { ModulePlayerView } from './ModulePlayerView';

/** Seconds after which a player without gold is offered help. */
const helpAfter = 0.5;

/** Marks seats that can't pay for a shot any more, and offers help to the player. */
export class Relief {
  private tip: Node | null = null;
  private isAsked = false;
  private wasShort = false;
  /** Whether help was offered since the player ran out of gold. */
  private wasOffered = false;

  constructor(private readonly room: Room) {}

  /** Must be called when the numbers of a taken seat have changed. */
  check(seat: ModulePlayerView): void {
    if (!isPaidWithGold()) return;
    // Gold that was won but is still being shown counts, too.
    const gold = GameSceneData.getPlayerScore(seat.chairId) + this.room.ledger.owedTo(seat.chairId);
    const isShort = gold < (GameSceneData.getMinCannon() ?? 0);
    seat.showBankrupt(isShort);
    if (!seat.isSelf) return;
    if (isShort) {
      this.report();
      this.offer(seat);
    } else if (this.wasShort) {
      this.room.cannon.setAutoPause(false);
      this.tip?.destroy();
    }
    this.wasShort = isShort;
    this.wasOffered &&= isShort;
  }

  /** Offers help above the player's own seat. If the player has closed it, it only comes again while free coins can be claimed. */
  offer(seat: ModulePlayerView): void {
    const { used, total } = this.room.ui.charity;
    if (this.tip?.isValid || this.isAsked || (this.wasOffered && used >= total)) return;
    this.isAsked = true;
    seat.scheduleOnce(() => {
      ResManager.instance().loadPrefab('Prefabs/gameEffect/charityTip', (_error, prefab) => {
        this.isAsked = false;
        if (!prefab || !seat.isValid || !this.wasShort || !seat.isSelf) return;
        this.wasOffered = true;
        this.tip = ResManager.instance().instantiateNode(prefab);
        (this.tip.getComponent('CharityTipScr') as CharityTipScr).join(this.room);
        this.tip.setPosition(0, tipAbove);
        seat.node.addChild(this.tip);
      });
    }, helpAfter);
  }

  /** Tells the server that the player ran out of gold, once for each player on a device. */
  private report(): void {
    if (this.wasShort || RecodeData.readBankruptcyRecode() !== 0) return;
    const { GameName, Level } = GameSceneData.getCacheRoomInfo() ?? {};
    RecodeData.sendLogToServer([
      `在 ${GameName} = ${Level} 房间破产,房间最小炮倍 ＝ ${GameSceneData.getMinCannon()}`,
      `${PlayerRecord.UserID()}身上当前金币${PlayerRecord.Score()}`,
    ]);
    RecodeData.sendRecodeById(52);
    RecodeData.saveBankruptcyRecode(1);
  }
}

/** The height of the sign above the seat's middle. */
const tipAbove = 215;

function isPaidWithGold(): boolean {
  return GameSceneData.isByOrCPL() || GameSceneData.isRoom('temple', 2);
}
