import { type Action, call, delay, fadeOut, scaleTo } from '#engine/actions/index';
import type { ResponseOf } from '#proto/messages';
import { FishRole } from '#rules/room/FishRole';
import { type Finale as Form, finales as forms } from '#rules/room/finales';
import { rockStars } from '#rules/sea/stages';

/** The way of death under which a share of the Rock Star's pool is shown, as if it were a catch. No fish really dies this way. */
export const poolShare = 1044;

export type FinaleStep = ResponseOf<'GhostKingOnDeadResq'>;

/** What a finale looks and sounds like. */
interface Show {
  /** The kinds of fish that its steps may be about, if there are others than those of its role. */
  kinds?: readonly number[];
  sounds: { strikes?: string; counts: readonly string[] };
  /** The screen doesn't shake when a strike is counted. */
  isCalm?: true;
  /** The last strike takes longer, so it is counted later. */
  endsLate?: true;
  panel: Panel;
}

/** The panel that shows what has been won. */
interface Panel {
  /** Returns the picture after so many strikes. */
  picture: (blow: number) => string;
  /** How far the number's field is above the lower edge of the picture, or from its middle. */
  field: { fromFoot: number } | { fromMiddle: number };
  /** Whether the win of each strike flies up out of the panel. */
  throws?: true;
  /** Whether lights run around the field. */
  shines?: true;
  /** What the panel does when it has shown the whole win. */
  ends: (parts: Ending) => readonly Action[];
}

interface Ending {
  /** Flies to the seat that has won and shrinks to `size`. `most` is the largest size that it will have there. */
  flies: (seconds: number, size: number, most?: number) => Action;
  /** Returns `size`, or the largest size at which the panel doesn't reach over the neighbour's cannon. */
  atMost: (size: number) => number;
  sounds: (name: string) => void;
}

/** The number of the panel's picture after so many strikes. Each of the nine pictures is richer than the one before. */
const nine = (blow: number) => Math.min(9, 2 * blow);
const palace = (blow: number) => `res/img/empress/ZP_${nine(blow)}`;
const king = (blow: number) => `res/img/activity/3045/ZP${nine(blow)}`;
const beast = (blow: number) => `res/ui/nsbeilv/nsbl_${nine(blow)}`;
const counts = ['effect/cow/Niu_jishu'] as const;
const countsHigher = [...counts, 'effect/cow/Niu_zhang'] as const;

/** At its seat the panel swells to `size` and fades. It doesn't cover what the neighbour wins. */
const beats =
  (size: number): Panel['ends'] =>
  ({ flies, atMost }) => {
    const most = atMost(size);
    return [delay(1.5), flies(0.6, 0.8, most), scaleTo(0.6, most), delay(1.5), fadeOut(2)];
  };
/** The panel waits, flies to its seat, stays there for a moment, and is gone. */
const rests =
  (seconds: number, before = 1.5): Panel['ends'] =>
  ({ flies }) => [delay(before), flies(seconds, 0.8), delay(1.5)];

/** A step may be about either of the Rock Star's two shapes, or name none. */
const rockStar: Show = {
  kinds: rockStars,
  sounds: { counts: ['effect/kulou/rock_baoji_k'] },
  panel: { picture: king, field: { fromMiddle: -10 }, shines: true, ends: beats(1.5) },
};

const shows: { readonly [Role in FishRole]?: Show } = {
  [FishRole.RockStar]: rockStar,
  [FishRole.RockStarEncore]: rockStar,
  [FishRole.RagingBull]: {
    sounds: { counts: countsHigher },
    panel: { picture: () => 'res/img/cow/img_2', field: { fromFoot: 84 }, ends: rests(1.3) },
  },
  [FishRole.Palace]: {
    sounds: { counts },
    panel: { picture: palace, field: { fromMiddle: 7 }, shines: true, ends: beats(1.3) },
  },
  [FishRole.ThorsHammer]: {
    sounds: { strikes: 'effect/thor/cz_ju', counts: ['effect/thor/cz_zaxia', ...countsHigher] },
    isCalm: true,
    panel: { picture: () => 'res/img/thor/thorTip', field: { fromFoot: 118 }, ends: rests(0.5) },
  },
  [FishRole.Kirin]: {
    sounds: { counts },
    panel: { picture: beast, field: { fromMiddle: -10 }, ends: rests(1.3, 2.5) },
  },
  [FishRole.FireKirin]: {
    sounds: { counts },
    panel: { picture: beast, field: { fromMiddle: -10 }, ends: rests(1.3, 2.5) },
  },
  [FishRole.Dragon]: {
    sounds: { strikes: 'effect/bossDragon/L_attack', counts: ['effect/bossDragon/piaoG'] },
    panel: {
      picture: () => 'res/img/bossDragon/coinBg2',
      field: { fromMiddle: -5 },
      throws: true,
      ends: ({ flies, sounds }) => [
        delay(0.5),
        flies(0.9, 0.7, 1.3),
        delay(0.5),
        call(() => sounds('effect/caiJinPan')),
        scaleTo(0.4, 1.3),
        scaleTo(0.4, 1),
        fadeOut(0.8),
      ],
    },
  },
  [FishRole.Weaver]: {
    sounds: { strikes: 'effect/znjiesuan1', counts },
    endsLate: true,
    panel: {
      picture: (blow) => `res/img/empress/ZP_${blow < 5 ? 8 : 9}`,
      field: { fromMiddle: 7 },
      shines: true,
      ends: ({ flies }) => [delay(1.5), flies(0.6, 0.8), delay(2), fadeOut(2)],
    },
  },
  [FishRole.BlackTortoise]: {
    sounds: { strikes: 'effect/xuanwu/X_attack', counts },
    panel: { picture: (blow) => `res/ui/xwbeilv/xwbl_${nine(blow)}`, field: { fromMiddle: -10 }, shines: true, ends: beats(1.3) },
  },
};

export type Finale = Form & Show;

/** The finales by role, as the server's messages name it. The moon lady isn't here, because she has a show of her own. */
export const finales: Readonly<Record<number, Finale>> = Object.fromEntries(
  forms.flatMap((form) => {
    const show = shows[form.role];
    return show ? [[form.role, { ...form, ...show }]] : [];
  }),
);

/** What the server says in one step of a finale. A strike and its win can be in the same step, or in two. */
export interface Told {
  /** Whether the boss strikes in this step, and whether that is its last strike. */
  strikes: boolean;
  ends: boolean;
  /** Whether this step shows what a strike has won, and whether that was the last strike. */
  isCounted: boolean;
  isLast: boolean;
  /** The number of strikes so far. */
  blow: number;
  /** The win before and after this strike. */
  from: number;
  to: number;
}

export function readStep({ phase, isTogether, isFromNought }: Finale, step: FinaleStep): Told {
  const { CurHitCount = 0, TotalHitCount = 0, FinalWinScore = 0, ShowScoreArray: scores, Params, IsKill = false } = step;
  const blow = isTogether ? Math.ceil(CurHitCount / 2) : CurHitCount;
  // If attacks and results are numbered together, the list ends with the latest win, but may not contain all earlier ones.
  const now = isTogether ? scores.length - 1 : isFromNought ? blow : blow - 1;
  // Without a phase, `IsKill` tells whether the boss strikes. If it doesn't, the step only names other fish that have died.
  const says = (number: number) => (phase === undefined ? IsKill : Params[phase] === number);
  return {
    strikes: says(0),
    // If the strike and its count are separate messages, the strike's message only counts the strikes before it.
    ends: says(0) && (phase === undefined || isTogether ? blow : blow + 1) >= TotalHitCount,
    isCounted: says(1),
    blow,
    isLast: says(1) && blow >= TotalHitCount,
    from: (blow > 1 && scores[now - 1]) || 0,
    to: scores[now] ?? FinalWinScore,
  };
}
