import type { ResponseOf } from '#proto/messages';

type Ranking = ResponseOf<'RankListInfoReq'>;

/** Rankings whose time is over, so that they don't change any more. */
const settled: readonly number[] = [6, 7, 8, 11, 12, 17, 20, 48, 49, 69, 71, 201];

let last: Ranking | null = null;

/** The ranking that was requested last. */
export const RankData = {
  onReceiveData(ranking: Ranking): void {
    last = ranking;
  },

  getData: () => last,

  /** Whether a ranking may be kept, so that it needn't be requested again. */
  isCanSave: (ranking: number) => settled.includes(ranking),
};
