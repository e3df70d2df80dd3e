import type { Draft, ResponseOf } from '#proto/messages';
import { isAwake, wealth } from '../keptForRooms/wealth';
import type { Finales } from './bosses/Finales';
import type { Visits } from './bosses/Visits';
import type { Games } from './games/Games';
import { offersIn } from './seats/rights';
import type { Seat } from './seats/Seat';
import type { TableForParts } from './TableForParts';

export const CHAIRS = [0, 1, 2, 3] as const;

/** The parts of a table that the snapshot reads. */
interface Standing extends Pick<TableForParts, 'seats' | 'sea' | 'room' | 'clock'> {
  readonly games: Games;
  readonly visits: Visits;
  readonly finales: Finales;
}

/** The state of a table, for a client that has just come. */
export function snapshotOf({ seats, sea, games, visits, finales, room, clock }: Standing): Draft<ResponseOf<'GameScene'>> {
  const now = clock.now();
  const each = <Value>(value: (seat: Seat) => Value, none: Value) =>
    CHAIRS.map((chair) => {
      const seat = seats.get(chair);
      return seat ? value(seat) : none;
    });
  return {
    BulletType: each((seat) => seat.cannon, 0),
    BulletTimes: each((seat) => seat.multiple, 0),
    UserScore: each((seat) => seat.purse.amount, 0),
    GameType: each((seat) => games.typeAt(seat), 0),
    BombPID: each((seat) => seat.bomb, 0),
    RechInfo: each((seat) => ({ Type: offersIn({ account: seat.account, clock }, room) }), { Type: [] }),
    FishInfo: [...sea.all().map(({ record }) => record), ...visits.fallen, ...finales.records],
    WorldBossLTime: visits.secondsLeft(now),
    FreezeTime: sea.frozen(now),
  };
}

/** What clients are told about the player or robot at a seat. */
export function personAt({ chair, account }: Seat): Draft<ResponseOf<'PlayerSitDown'>['Info'][number]> {
  const { NickName, Level, Experience, FaceID, FaceUrl, VipLevel, Score, Lottery, Diamond } = account.profile;
  const person = { NickName, Level, Experience, FaceID, FaceUrl, VipLevel, Score, Lottery, Diamond };
  // Only players who already have a god of wealth show one.
  const god = isAwake(account) ? { WealthLevel: wealth(account).Level, WealthActiveStatus: 1 } : {};
  return { ChairID: chair, UserID: account.id, ...person, ...god, Status: 0 };
}
