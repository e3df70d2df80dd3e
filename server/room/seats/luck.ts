import { type Account, kept } from '../../accounts/Account';
import type { Luck } from '../balance/Odds';
import { players } from '../balance/tables';
import type { Room } from '../rooms';
import { isJadeRoom } from './purses';

const gold = kept('luck', (): Luck => ({ owed: 0, gift: players.gift.start, kept: 0 }));
const jade = kept('jadeLuck', (): Luck => ({ owed: 0, gift: 0, kept: players.promises.length }));

/** Seconds that players have spent at tables. */
export const playtime = kept('playtime', () => ({ seconds: 0 }));

/** What the sea remembers about a player. Gold and jade are counted separately. */
export function luckOf(account: Account, room?: Room): Luck {
  return room && isJadeRoom(room) ? jade(account) : gold(account);
}
