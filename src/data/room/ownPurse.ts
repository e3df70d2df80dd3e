import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { SocketMananger } from '#network/socket/SocketMananger';
import { AutoDefine } from '#rules/room/AutoDefine';
import { addPlayerDiamond, addPlayerLottery, addPlayerScore, getUserChairId } from './seats';

/** The money at the player's own seat. It is the same money as in their account, so each change here changes the account, too. */
export const ownPurse = {
  /** Changes the gold. The other players at the table learn of it, and `source` tells them where it comes from: by default, an award. */
  addScore(gold: number, source: number = gold < 0 ? AutoDefine.SubScore : AutoDefine.AwardPool): void {
    addPlayerScore(getUserChairId(), gold);
    SocketMananger.send('RedundantResp', { Type: source, SubType: Math.abs(gold) });
    LNotificationCenter.postNotification(NotifyKey.ON_MATCH_BOSS_REFRESH);
  },
  addDiamond: (diamonds: number) => addPlayerDiamond(getUserChairId(), diamonds),
  addLottery: (tickets: number) => addPlayerLottery(getUserChairId(), tickets),
};

/** Awards that stories have brought and still have to show. The player can spend them already, but their seat doesn't show them yet. */
export const unrevealed = { gold: 0, diamonds: 0 };
