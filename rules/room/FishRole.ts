import { GreatFish } from '../GreatFish';

/** The values of `Type` in a fish's record. They say as what the fish appears, or how it dies. */
export enum FishRole {
  Usual = 0,
  /** It kills other fish when it dies. */
  Bomb = 5,
  HappyBomb = 9,
  /** It is surrounded by lightning. The player who catches it also gets other fish. */
  Charged = 12,
  Marshal = 16,
  /** These three leave wheels to turn: the dragon girl's, the god of wealth's and the dragon's. */
  GirlsWheels = 19,
  WealthWheel = 20,
  /** A dragon girl whose prize is paid at once. */
  GirlsPrize = 21,
  DragonWheel = 22,
  /** A money tree that the player who catches it can shake. */
  ShakenTree = 30,
  BullKing = 31,
  LadySkeleton = 36,
  Pirate = 37,
  GoldenTotem = 38,
  IcePhoenix = 39,
  /** A fish of any kind that leaves a wheel with four rings. */
  Turntable = 41,
  MoneyTree = 42,
  LittleTiger = 43,
  RockStar = 44,
  RagingBull = 45,
  TreasureBowl = 46,
  MermaidQueen = 47,
  /** The ladies of the dragon palace. */
  Palace = 48,
  /** A fish that lives only in the temple. */
  Temple = 49,
  ElixirFurnace = 50,
  SurpriseBox = 51,
  ThorsHammer = 52,
  JokerFish = 53,
  Kirin = 54,
  FireKirin = 55,
  /** The bosses of the temple's second mode. */
  GoldMarshal = 56,
  GoldTree = 57,
  GoldBullKing = 58,
  GoldPigMonk = 59,
  GoldMonkeyKing = 60,
  GoldLadySkeleton = 61,
  /** The dragons. It also marks any boss that must be caught several times, at each of these catches. */
  Dragon = 62,
  RockStarEncore = 63,
  Weaver = 64,
  BlackTortoise = 66,
  GoldenMooncake = 67,
  MoonLady = 68,
}

/** The fish that clients recognise by their roles. */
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

/** The role of a kind of fish. */
export function roleOf(kind: number): FishRole {
  return kind >= firstOfTemple && kind <= lastOfTemple ? FishRole.Temple : (roles[kind] ?? FishRole.Usual);
}

const kinds = new Map(Object.entries(roles).map(([kind, role]) => [role, Number(kind)]));
kinds.set(FishRole.GoldTree, GreatFish.RootedMoneyTree);
kinds.set(FishRole.GoldLadySkeleton, GreatFish.LadySkeleton);
// Young marshals have this role when they die, too, so it doesn't stand for one kind.
kinds.delete(FishRole.Marshal);

/** The kind of fish that a role stands for, or undefined if the role doesn't belong to a single kind. */
export const kindOf = (role: FishRole): number | undefined => kinds.get(role);

/** Whether a fish can't be frozen. Fish with a place of their own can't be frozen either. */
export const isRestless = (kind: number, role: FishRole): boolean =>
  kind === GreatFish.ColorfulToad || kind === GreatFish.TreasureBowl || role === FishRole.Palace || role === FishRole.Temple;
