import type { Draft, ResponseOf } from '../../../proto/messages';
import { award } from '../../accounts/award';
import { worldBosses } from '../balance/tables';
import type { Seat } from '../seats/Seat';

type Ranked = Draft<NonNullable<ResponseOf<'WorldBossAccountsResp'>['Last']>>;

/** How much harm everybody at the table has done to a world boss. */
export class Ranking {
  private readonly harm = new Map<Seat, number>();
  private lastHit?: Seat;

  add(seat: Seat, amount: number): void {
    this.harm.set(seat, (this.harm.get(seat) ?? 0) + amount);
    this.lastHit = seat;
  }

  /** Gives the prizes, and answers who has got what: the best first. Who has left gets none. */
  settle(isThere: (seat: Seat) => boolean): { ranks: Map<Seat, Ranked>; last?: Ranked } {
    const seats = [...this.harm].filter(([seat]) => isThere(seat)).sort(([, a], [, b]) => b - a);
    const ranks = new Map(
      seats.map(([seat, Damage], place) => {
        const { NickName, VipLevel } = seat.account.profile;
        const Info = (worldBosses.prizes[place] ?? worldBosses.prizes.at(-1) ?? []).map(([ID, Counts]) => ({ ID, Counts }));
        award(seat.account, Info);
        return [seat, { ID: place + 1, NickName, VipLevel, Damage, Award: { Info } }];
      }),
    );
    return { ranks, last: this.lastHit && ranks.get(this.lastHit) };
  }
}
