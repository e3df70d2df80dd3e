import type { Seat } from '../seats/Seat';
import { shotAt } from '../shots/aim';
import { SLOWNESS, type Start } from './Game';
import { Hunt } from './Hunt';

/** Seconds until it starts by itself, and for which it flies. */
const WAITS = 12;
const FLIES = 10;
/** Seconds for which players then see a robot's rocket burst. The client of a player tells by itself when its rocket has burst. */
const BURSTS = 0.5;

/** The rocket kills fish that it meets on its way. The whole win is paid when it has burst. */
export class Rocket extends Hunt {
  protected readonly lasts = WAITS + SLOWNESS;
  /** Undefined until it has started. */
  private flight?: { Angle: number; lands: number };

  launch(Angle = 0): void {
    if (this.flight) return;
    const now = this.table.clock.now();
    this.flight = { Angle, lands: now + FLIES * 1000 };
    this.endsAt = now + (FLIES + (this.seat.isRobot ? BURSTS : SLOWNESS)) * 1000;
    for (const seat of this.table.seats.values()) this.showFlight(seat);
  }

  override show(guest: Seat): void {
    super.show(guest);
    this.showFlight(guest);
  }

  crash(fish: readonly number[]): void {
    const DeadInfo = this.flight ? this.catch(fish) : [];
    if (DeadInfo.length > 0) this.table.tell('RocketCrash', { ChairID: this.seat.chair, GameScore: this.won, DeadInfo });
  }

  burst(): void {
    if (this.flight) this.finish();
  }

  override finish(): void {
    this.payAll();
    const { Diamond, Lottery } = this.seat.account.profile;
    this.table.tell('RocketAward', { ChairID: this.seat.chair, VarScore: this.won, Diamond, Lottery });
    this.end();
  }

  protected get terms(): Start {
    return { GameTime: this.waits, GameTimes: 1, Cannon: this.price };
  }

  protected aim(place: { x: number; y: number }, fish: number[]): void {
    if (this.flight) this.crash(fish);
    else this.launch(shotAt(this.seat.chair, place).Angle);
  }

  private showFlight(guest: Seat): void {
    if (!this.flight) return;
    const { Angle, lands } = this.flight;
    const GameTime = Math.max(1, Math.round((lands - this.table.clock.now()) / 1000));
    guest.send('RocketFire', { ChairID: this.seat.chair, Angle, GameTime });
  }
}
