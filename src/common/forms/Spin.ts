import type { Easing } from '#engine/actions/index';
import { Component } from '#engine/Component';
import { AudioManager } from '#GameUtils/AudioManager';

export interface SpinOptions {
  /** How long it takes. */
  seconds?: number;
  /** Whole rounds before the last one. */
  rounds?: number;
  /** In place of the usual course. */
  easing?: Easing;
}

interface Way {
  from: number;
  to: number;
  seconds: number;
  passed: number;
  easing: Easing;
  arrived: () => void;
}

/** At once at full speed, and long in coming to rest: for wheels, reels and lights alike, however fast they are. */
const along: Easing = (part) => 1 - (1 - part) ** 3;

/** What runs in rounds over equal places and stops where it is told. Each place has a number, from 0; between two lies a fraction. */
export abstract class Spin extends Component {
  /** Called whenever it passes a place: what is heard slows down as it does, and ends when it stands. */
  passes = (): void => AudioManager.sound(AudioManager.GAME_SFX.turntable5);

  protected abstract readonly places: number;
  /** Where it is, rounds included. */
  private at = 0;
  private way: Way | null = null;

  override onLoad(): void {
    this.show(this.at);
  }

  /** Goes on when it has come to rest there. */
  stopAt(place: number, { seconds = 4, rounds = 4, easing = along }: SpinOptions = {}): Promise<void> {
    const { at, places } = this;
    const ahead = (((place - at) % places) + places) % places;
    return new Promise((arrived) => {
      this.way = { from: at, to: at + ahead + rounds * places, seconds, passed: 0, easing, arrived };
    });
  }

  /** Stands there at once. */
  put(place: number): void {
    this.way = null;
    this.at = place;
    this.show(place);
  }

  /** It is where it was to stop with the next step. */
  hurry(): void {
    if (this.way) this.way.passed = this.way.seconds;
  }

  override update(dt: number): void {
    const { way } = this;
    if (!way) return;
    way.passed = Math.min(way.passed + dt, way.seconds);
    const before = Math.floor(this.at);
    this.at = way.passed < way.seconds ? way.from + (way.to - way.from) * way.easing(way.passed / way.seconds) : way.to;
    this.show(this.at);
    if (Math.floor(this.at) !== before) this.passes();
    if (way.passed < way.seconds) return;
    this.way = null;
    way.arrived();
  }

  /** `at` grows with every round. */
  protected abstract show(at: number): void;
}
