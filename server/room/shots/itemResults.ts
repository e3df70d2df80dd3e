/** How a use went, as clients are told. */
export enum Result {
  Done = 0,
  Unknown = 1,
  NotHere = 2,
  TooFew = 3,
  NothingCame = 4,
  NoTarget = 5,
  Formation = 6,
  Busy = 7,
}
