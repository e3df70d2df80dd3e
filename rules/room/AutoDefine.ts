/** What a `RedundantResp` tells the table: the end or a step of something that only the sender's client knows of. */
export const AutoDefine = {
  /** Nothing uses it. */
  Pandora: 0,
  /** The show of a caught money tree is over. */
  YaoQianShu: 1,
  /** A blow at the marshal; -1: he is beaten. */
  TianPeng: 2,
  /** The sea king's multiple; -1 or nothing: his show is over. */
  NMWang: 3,
  /** The puffer's score. */
  CiTun: 4,
  /** Gold that the sender has got: by a purchase, from the relief fund, by an award. */
  Charge: 5,
  Jiujijin: 6,
  AwardPool: 7,
  /** Gold that the sender has paid. */
  SubScore: 8,
  AddTimeBullet: 9,
  SubTimeBullet: 10,
  /** The show of a caught plot boss is over. */
  PlotBossFish: 11,
  /** Gold of a festival. */
  doubleEgg: 12,
  /** The card game is over. */
  flipFish: 13,
} as const;
