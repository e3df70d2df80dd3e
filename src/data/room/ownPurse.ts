import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { SocketMananger } from '#network/socket/SocketMananger';
import { AutoDefine } from '#rules/room/AutoDefine';
import { addPlayerDiamond, addPlayerLottery, addPlayerScore, getUserChairId } from './seats';

/** What the own seat shows of the player's money. It is the player's: whoever adds to it adds to the account as well. */
export const ownPurse = {
  /** The other seats learn of it, and by `source` where it comes from: from an award, if nothing else is said. */
  addScore(gold: number, source: number = gold < 0 ? AutoDefine.SubScore : AutoDefine.AwardPool): void {
    addPlayerScore(getUserChairId(), gold);
    SocketMananger.send('RedundantResp', { Type: source, SubType: Math.abs(gold) });
    LNotificationCenter.postNotification(NotifyKey.ON_MATCH_BOSS_REFRESH);
  },
  addDiamond: (diamonds: number) => addPlayerDiamond(getUserChairId(), diamonds),
  addLottery: (tickets: number) => addPlayerLottery(getUserChairId(), tickets),
};

/** What stories have won and still have to show. The player can spend it, but the own seat doesn't tell of it yet. */
export const unrevealed = { gold: 0, diamonds: 0 };
