/**
 * The types of the message `RedundantResp`. With it a client tells the other players at the table about something that only this client
 * knows, such as the end of an animation.
 */
export const AutoDefine = {
  /** Not used. */
  Pandora: 0,
  /** The animation of a caught money tree has ended. */
  YaoQianShu: 1,
  /** A blow at the marshal, or -1 when he is beaten. */
  TianPeng: 2,
  /** The sea king's multiple. -1 or no value means that his animation has ended. */
  NMWang: 3,
  /** The puffer's score. */
  CiTun: 4,
  /** Gold that the player has got: here by a purchase, below from the relief fund and by an award. */
  Charge: 5,
  Jiujijin: 6,
  AwardPool: 7,
  /** Gold that the player has paid. */
  SubScore: 8,
  AddTimeBullet: 9,
  SubTimeBullet: 10,
  /** The animation of a caught plot boss has ended. */
  PlotBossFish: 11,
  /** Gold from a festival. */
  doubleEgg: 12,
  /** The card game has ended. */
  flipFish: 13,
} as const;
