/** For how many seconds rooms hold back the banner about a great catch: the catch's own animation should reveal the result first. */
export const bannerWaits = 16;

/** The `MsgType` of news about a great catch that have a banner of their own. */
export const catchBanner = 5;

/** The `SubType` of news that are made of texts: how the client shows and reads them. */
export enum NewsText {
  /** Made of text keys, about a player with a high VIP level. It is shown on a lamp of its own. */
  Vip = 1,
  /** Made of text keys. It is shown in the strip, like all others. */
  Keys = 2,
  /** Has a text in every language. */
  Languages = 3,
}
