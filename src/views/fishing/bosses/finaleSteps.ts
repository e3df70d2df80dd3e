import type { ResponseOf } from '#proto/messages';
import { GreatFish } from '#rules/GreatFish';

/** Of the Rock Star's pool his catcher gets a share. No fish dies this way, but it is shown as a catch. */
export const poolShare = 1044;

export type FinaleStep = ResponseOf<'GhostKingOnDeadResq'>;

/** How a great boss that was beaten strikes for its catcher, as steps of the server's tell it. */
export interface Finale {
  kinds: readonly number[];
  /** Which of a step's numbers tells whether it strikes (0) or is counted (1). Without one it does both at once. */
  phase?: 0 | 1;
  /** Strikes and counts are numbered together. */
  isTogether?: true;
  /** The scores that a step tells begin with 0. */
  isFromNought?: true;
  /** Lightning goes over the whole sea, for the catcher. */
  isThunder?: true;
  /** Its last strike may sound otherwise. */
  sounds: { strikes?: string; last?: string; counts: string };
  panel: Panel;
}

/** What has been won stands on it. */
interface Panel {
  /** The picture after so many strikes. */
  picture: (blow: number) => string;
  /** How far the number's field lies above the picture's lower edge, or, negative, below its middle. */
  field: { fromFoot: number } | { fromMiddle: number };
  /** What the strikes win flies up out of it. */
  throws?: true;
  /** Lights run around the field. */
  shines?: true;
}

const nine = (blow: number, first = 0) => Math.min(9, first + 2 * blow);
const palace = (blow: number) => `res/img/empress/ZP_${nine(blow)}`;
const king = (blow: number) => `res/img/activity/3045/ZP${nine(blow)}`;
const beast = (blow: number) => `res/ui/nsbeilv/nsbl_${nine(blow)}`;
const counts = 'effect/cow/Niu_jishu';

const rockStar: Finale = {
  kinds: [GreatFish.RockStar, GreatFish.RockStarEncore],
  isFromNought: true,
  sounds: { counts: 'effect/kulou/rock_baoji_k' },
  panel: { picture: king, field: { fromMiddle: -10 }, shines: true },
};

/** By the server's type. */
export const finales: Readonly<Record<number, Finale>> = {
  44: rockStar,
  63: rockStar,
  45: {
    kinds: [GreatFish.RagingBull],
    phase: 1,
    sounds: { strikes: 'effect/cow/Niu_jiao', counts },
    panel: { picture: () => 'res/img/cow/img_2', field: { fromFoot: 84 } },
  },
  48: {
    kinds: [GreatFish.PalaceMaiden, GreatFish.PalacePrincess, GreatFish.PalaceQueen],
    phase: 0,
    sounds: { strikes: 'effect/empress/jsgongji1', last: 'effect/empress/jsgongji2', counts },
    panel: { picture: palace, field: { fromMiddle: 7 }, shines: true },
  },
  52: {
    kinds: [GreatFish.ThorsHammer],
    isThunder: true,
    phase: 0,
    sounds: { strikes: 'effect/thor/cz_ju', counts: 'effect/thor/cz_zaxia' },
    panel: { picture: () => 'res/img/thor/thorTip', field: { fromFoot: 118 } },
  },
  54: {
    kinds: [GreatFish.JadeLion, GreatFish.AzureLion, GreatFish.VioletLion],
    phase: 0,
    sounds: { strikes: 'effect/nianshou/ns_hou', counts },
    panel: { picture: beast, field: { fromMiddle: -10 } },
  },
  55: {
    kinds: [GreatFish.AshFirebeast, GreatFish.VioletFirebeast, GreatFish.RedFirebeast],
    phase: 0,
    sounds: { strikes: 'effect/nianshou/ns_huo', counts },
    panel: { picture: beast, field: { fromMiddle: -10 } },
  },
  62: {
    kinds: [GreatFish.DragonGod, GreatFish.ThunderDragon],
    isThunder: true,
    phase: 0,
    isTogether: true,
    isFromNought: true,
    sounds: { strikes: 'effect/bossDragon/L_attack', counts: 'effect/bossDragon/piaoG' },
    panel: { picture: () => 'res/img/bossDragon/coinBg2', field: { fromMiddle: -5 }, throws: true },
  },
  64: {
    kinds: [GreatFish.Weaver],
    phase: 1,
    sounds: { strikes: 'effect/znjiesuan1', counts },
    panel: { picture: (blow) => `res/img/empress/ZP_${blow < 5 ? 8 : 9}`, field: { fromMiddle: 7 }, shines: true },
  },
  66: {
    kinds: [GreatFish.BlackTortoise],
    phase: 0,
    sounds: { strikes: 'effect/xuanwu/X_attack', counts },
    panel: { picture: (blow) => `res/ui/xwbeilv/xwbl_${nine(blow)}`, field: { fromMiddle: -10 }, shines: true },
  },
};

/** What a step says. */
export interface Told {
  strikes: boolean;
  /** It strikes, and won't again. */
  ends: boolean;
  isCounted: boolean;
  /** How often it has struck by now. */
  blow: number;
  isLast: boolean;
  /** What is won grows from there to there. */
  from: number;
  to: number;
}

export function readStep({ phase, isTogether, isFromNought }: Finale, step: FinaleStep): Told {
  const { CurHitCount = 0, TotalHitCount = 0, FinalWinScore = 0, ShowScoreArray: scores, Params } = step;
  const blow = isTogether ? Math.ceil(CurHitCount / 2) : CurHitCount;
  const now = isFromNought ? blow : blow - 1;
  const says = (number: number) => phase === undefined || Params[phase] === number;
  return {
    strikes: says(0),
    // A strike that is told apart from its count is numbered by those before it.
    ends: says(0) && (phase === undefined || isTogether ? blow : blow + 1) >= TotalHitCount,
    isCounted: says(1),
    blow,
    isLast: says(1) && blow >= TotalHitCount,
    from: (blow > 1 && scores[now - 1]) || 0,
    to: scores[now] ?? FinalWinScore,
  };
}
