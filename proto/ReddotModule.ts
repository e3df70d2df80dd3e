/** The features whose red points the message `ReddotPush` switches. */
export enum ReddotModule {
  M_Mail = 1,
  M_Sign = 2,
  M_Village = 3,
  M_WeekSign = 4,
  M_YJJS = 5,
}
