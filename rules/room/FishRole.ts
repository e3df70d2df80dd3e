import { GreatFish } from '../GreatFish';

/** What the record of a fish says in its `Type`: as what it comes, or in which way it dies. */
export enum FishRole {
  Usual = 0,
  /** Takes others with it. */
  Bomb = 5,
  HappyBomb = 9,
  /** Lightning plays about it: whoever catches it gets others with it. */
  Charged = 12,
  Marshal = 16,
  /** It brings wheels to turn: the dragon girl's, the god of wealth's, the dragon's. */
  GirlsWheels = 19,
  WealthWheel = 20,
  /** The same as hers, where she is paid for at once. */
  GirlsPrize = 21,
  DragonWheel = 22,
  /** A money tree that its catcher shakes. */
  ShakenTree = 30,
  BullKing = 31,
  LadySkeleton = 36,
  GoldenTotem = 38,
  IcePhoenix = 39,
  /** It leaves a wheel with four rings, whatever its kind. */
  Turntable = 41,
  MoneyTree = 42,
  LittleTiger = 43,
  RockStar = 44,
  RagingBull = 45,
  TreasureBowl = 46,
  MermaidQueen = 47,
  /** The ladies of the dragon palace. */
  Palace = 48,
  /** Whoever swims in the temple alone. */
  Temple = 49,
  ElixirFurnace = 50,
  SurpriseBox = 51,
  ThorsHammer = 52,
  JokerFish = 53,
  Kirin = 54,
  FireKirin = 55,
  /** As they come to the temple's second mode. */
  GoldMarshal = 56,
  GoldTree = 57,
  GoldBullKing = 58,
  GoldPigMonk = 59,
  GoldMonkeyKing = 60,
  GoldLadySkeleton = 61,
  /** The dragons; and any boss that takes several catches, at each of them. */
  Dragon = 62,
  RockStarEncore = 63,
  Weaver = 64,
  BlackTortoise = 66,
  GoldenMooncake = 67,
  MoonLady = 68,
}

/** Clients choose some fish by their roles. */
const roles: Readonly<Record<number, FishRole>> = {
  [GreatFish.GoldenTotem]: FishRole.GoldenTotem,
  [GreatFish.LittleTiger]: FishRole.LittleTiger,
  [GreatFish.Marshal]: FishRole.Marshal,
  [GreatFish.Weaver]: FishRole.Weaver,
  [GreatFish.GoldenMooncake]: FishRole.GoldenMooncake,
  [GreatFish.MoonLady]: FishRole.MoonLady,
  [GreatFish.ElixirFurnace]: FishRole.ElixirFurnace,
  [GreatFish.SurpriseBox]: FishRole.SurpriseBox,
  [GreatFish.ThorsHammer]: FishRole.ThorsHammer,
  [GreatFish.JokerFish]: FishRole.JokerFish,
  [GreatFish.TurntableFish]: FishRole.Turntable,
  [GreatFish.MoneyTree]: FishRole.MoneyTree,
  [GreatFish.RockStarEncore]: FishRole.RockStarEncore,
  [GreatFish.RootedMoneyTree]: FishRole.ShakenTree,
  [GreatFish.LadySkeleton]: FishRole.LadySkeleton,
  [GreatFish.HappyBomb]: FishRole.HappyBomb,
  [GreatFish.MermaidQueen]: FishRole.MermaidQueen,
  [GreatFish.IcePhoenix]: FishRole.IcePhoenix,
  [GreatFish.BlackTortoise]: FishRole.BlackTortoise,
};
const [firstOfTemple, lastOfTemple] = [651, 664];

/** As what a fish of that kind comes. */
export function roleOf(kind: number): FishRole {
  return kind >= firstOfTemple && kind <= lastOfTemple ? FishRole.Temple : (roles[kind] ?? FishRole.Usual);
}

const kinds = new Map(Object.entries(roles).map(([kind, role]) => [role, Number(kind)]));
kinds.set(FishRole.GoldTree, GreatFish.RootedMoneyTree);
kinds.set(FishRole.GoldLadySkeleton, GreatFish.LadySkeleton);
// Young ones die in this way, too.
kinds.delete(FishRole.Marshal);

/** The kind that a role stands for, if it is one's own. */
export const kindOf = (role: FishRole): number | undefined => kinds.get(role);

/** No frost holds these, nor those with a place of their own. */
export const isRestless = (kind: number, role: FishRole): boolean =>
  kind === GreatFish.ColorfulToad || kind === GreatFish.TreasureBowl || role === FishRole.Palace || role === FishRole.Temple;
