import type { ResponseOf } from '#proto/messages';
import { prizeAsShown } from './prizeAsShown';
import type { Ranked } from './RankList';

/**
 * A ranking with one row for each prize, which shows the player on the last place that still wins it. `lasts` are these places. `least` is
 * shown as the score if nobody has taken the place yet.
 */
export const bandsIn = (
  players: readonly Ranked[],
  prizes: ResponseOf<'RankAwardListInfo'>['Info'],
  lasts: readonly number[],
  least: number | string = '',
): Ranked[] =>
  lasts.map((last, i): Ranked => {
    const place = (lasts[i - 1] ?? 0) + 1;
    return {
      name: '',
      free: 'game_690',
      face: null,
      score: least,
      ...players[last - 1],
      place,
      ...(last > place && { band: `${place}-${last}` }),
      awards: prizes.filter(({ Rank }) => Rank === last).map(({ PropID: ID, PropCount: Counts }) => prizeAsShown({ ID, Counts })),
    };
  });
