import type { ResponseOf } from '../../../proto/messages';

/** What a draw of lucky money has brought. */
export const goldOf = ({ Score = 0 }: ResponseOf<'GoodLuckGoldAwardReq'>) => [0, Score];
