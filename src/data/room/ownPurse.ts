import { addPlayerDiamond, addPlayerScore, getUserChairId, updatePlayerLottery } from './seats';

/** What the own seat shows of the player's money. It is the player's: whoever adds to it adds to the account as well. */
export const ownPurse = {
  addScore: (gold: number) => addPlayerScore(getUserChairId(), gold),
  addDiamond: (diamonds: number) => addPlayerDiamond(getUserChairId(), diamonds),
  setLottery: (tickets: number) => updatePlayerLottery(getUserChairId(), tickets),
};
