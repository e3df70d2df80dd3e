/** Why the server has removed a player. `KickPlayer` contains this number. */
export enum KickPlayerReason {
  ServerClose = 0,
  GameOperateError = 1,
  LoseLimit = 2,
  WinLimit = 3,
  BetLimit = 4,
  UnReady = 5,
  NoEnoughMoney = 6,
}
