/** The families of offers in `CfgPreferential`. */
export enum OfferFamily {
  /** Steps to higher cannon multiples. They must be bought in order. */
  Ladder = 1,
  /** Rights that last for a day: here for all rooms without a family of their own, below for the other rooms. */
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
  /** One hammer for each VIP level. It says how much the piggy bank can hold at that level. */
  Hammers = 29,
  /** Buying one of these packs unlocks others. */
  YearCut = 30,
  Vip = 34,
  /** The two passes, with the gold one first. */
  LegendPasses = 35,
  Roses = 36,
  LuckyBags = 37,
  Season = 38,
  SecondCampaignRoom = 40,
  Kitchen = 48,
  TurntableBadges = 64,
  /** Packs that contain dolls. */
  Dolls = 67,
  /** Packs that a player's recharges of the day unlock. */
  Rebates = 68,
  /** Packs for the hunt of the black tortoise. */
  Tortoise = 69,
  Voyage = 71,
  /** The second track of the voyage's achievements. */
  VoyageTrack = 72,
  Surprise = 73,
  /** Packs that contain swords. */
  Taming = 74,
  Warriors = 75,
  /** All players who buy these share a pool. */
  Mooncakes = 76,
  /** The tracks of the special ceremony. */
  Ceremony = 77,
  Fortune = 78,
  /** Packs that contain more with each purchase. */
  MidAutumn = 79,
  WealthFunds = 80,
  /** Packs whose gold is multiplied at random. */
  Crits = 81,
  LuckyDice = 82,
  LuckyWheel = 83,
  Monthly = 84,
  /** Certificates for the third ship. */
  Certificates = 85,
  /** Gold for players who have run out of it. */
  Relief = 86,
  FateOfLife = 87,
  /** Here `pay_money` is in yuan. In all other families it is in tenths of a yuan. */
  Vouchers = 10001,
}
