/** Families of `CfgPreferential`. */
export enum OfferFamily {
  /** Steps to greater multiples, one after the other. */
  Ladder = 1,
  /** Rights in a room for a day: in those that have none of their own, and in the others. */
  UsualRooms = 2,
  SecondRoom = 3,
  ThirdRoom = 4,
  Daily = 6,
  FourthRoom = 8,
  Harpoons = 11,
  SilverCard = 14,
  GoldCard = 15,
  Weekly = 16,
  GrowthFunds = 21,
  Newcomers = 26,
  Treasures = 27,
  FirstCharge = 28,
  /** One for each VIP level, which tells the most that the piggy bank can hold there. */
  Hammers = 29,
  /** They open each other. */
  YearCut = 30,
  Vip = 34,
  /** The gold one first. */
  LegendPasses = 35,
  Roses = 36,
  LuckyBags = 37,
  Season = 38,
  SecondCampaignRoom = 40,
  Kitchen = 48,
  TurntableBadges = 64,
  /** Packs that are made of dolls. */
  Dolls = 67,
  /** What a day's recharges open. */
  Rebates = 68,
  /** For the hunt of the black tortoise. */
  Tortoise = 69,
  Voyage = 71,
  /** The second track of the voyage's deeds. */
  VoyageTrack = 72,
  Surprise = 73,
  /** They bring swords. */
  Taming = 74,
  Warriors = 75,
  /** Their buyers share a pool. */
  Mooncakes = 76,
  /** The tracks of the special ceremony. */
  Ceremony = 77,
  Fortune = 78,
  /** They get better with each purchase. */
  MidAutumn = 79,
  WealthFunds = 80,
  /** Their gold is multiplied by a crit. */
  Crits = 81,
  LuckyDice = 82,
  LuckyWheel = 83,
  Monthly = 84,
  /** For the third ship. */
  Certificates = 85,
  /** For those who are out of gold. */
  Relief = 86,
  FateOfLife = 87,
  /** Their `pay_money` is in yuan, that of all others in tenths of one. */
  Vouchers = 10001,
}
