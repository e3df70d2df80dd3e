/** Why the server threw a player out, as `KickPlayer` carries it. */
export enum KickPlayerReason {
  ServerClose = 0,
  GameOperateError = 1,
  LoseLimit = 2,
  WinLimit = 3,
  BetLimit = 4,
  UnReady = 5,
  NoEnoughMoney = 6,
}
