import { shotAt } from '../shots/aim';
import type { Start } from './Game';
import { Hunt } from './Hunt';

/** Seconds until it starts by itself, for which it flies, and by which clients may be late with both. */
const WAITS = 12;
const FLIES = 10;
const SLOWNESS = 5;
/** Seconds for which players then see a robot's rocket burst. The client of a player tells by itself when its rocket has burst. */
const BURSTS = 0.5;

/** The rocket kills fish that it meets on its way. The whole win is paid when it has burst. */
export class Rocket extends Hunt {
  protected readonly lasts = WAITS + SLOWNESS;
  private isFlying = false;

  launch(Angle = 0): void {
    if (this.isFlying) return;
    this.isFlying = true;
    this.endsAt = this.table.clock.now() + (FLIES + (this.seat.isRobot ? BURSTS : SLOWNESS)) * 1000;
    this.table.tell('RocketFire', { ChairID: this.seat.chair, Angle, GameTime: FLIES });
  }

  crash(fish: readonly number[]): void {
    const DeadInfo = this.isFlying ? this.catch(fish) : [];
    if (DeadInfo.length > 0) this.table.tell('RocketCrash', { ChairID: this.seat.chair, GameScore: this.won, DeadInfo });
  }

  burst(): void {
    if (this.isFlying) this.finish();
  }

  override finish(): void {
    this.payAll();
    const { Diamond, Lottery } = this.seat.account.profile;
    this.table.tell('RocketAward', { ChairID: this.seat.chair, VarScore: this.won, Diamond, Lottery });
    this.end();
  }

  protected get terms(): Start {
    return { GameTime: WAITS, GameTimes: 1, Cannon: this.price };
  }

  protected aim(place: { x: number; y: number }, fish: number[]): void {
    if (this.isFlying) this.crash(fish);
    else this.launch(shotAt(this.seat.chair, place).Angle);
  }
}
