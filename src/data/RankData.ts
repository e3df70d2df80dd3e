import type { ResponseOf } from '#proto/messages';

type Ranking = ResponseOf<'RankListInfoReq'>;

/** Rankings of times that are over: they don't change any more. */
const settled: readonly number[] = [6, 7, 8, 11, 12, 17, 20, 48, 49, 69, 71, 201];

let last: Ranking | null = null;

/** The ranking that was asked for last. */
export const RankData = {
  onReceiveData(ranking: Ranking): void {
    last = ranking;
  },

  getData: () => last,

  /** Whether an answer may be kept for the next time. */
  isCanSave: (ranking: number) => settled.includes(ranking),
};
