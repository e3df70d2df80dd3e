import type { Easing } from '#engine/actions/index';
import { Component } from '#engine/Component';
import { AudioManager } from '#GameUtils/AudioManager';

export interface SpinOptions {
  /** How many seconds the movement takes. */
  seconds?: number;
  /** The number of full rounds before the last one. */
  rounds?: number;
  /** Replaces the usual course of the movement. */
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

/** Starts at full speed and slows down for a long time. It suits wheels, reels and lights, however fast they are. */
const along: Easing = (part) => 1 - (1 - part) ** 3;

/** Something that runs in rounds over equal places and stops at one of them. Places are numbered from 0, with fractions in between. */
export abstract class Spin extends Component {
  /** Called whenever it passes a place. By default it clicks, so the clicks slow down and end with the movement. */
  passes = (): void => AudioManager.sound(AudioManager.GAME_SFX.turntable5);

  protected abstract readonly places: number;
  /** The current position. It grows with every round. */
  private at = 0;
  private way: Way | null = null;

  override onLoad(): void {
    this.show(this.at);
  }

  /** Runs to a place. Resolves when it has stopped there. */
  stopAt(place: number, { seconds = 4, rounds = 4, easing = along }: SpinOptions = {}): Promise<void> {
    const { at, places } = this;
    const ahead = (((place - at) % places) + places) % places;
    return new Promise((arrived) => {
      this.way = { from: at, to: at + ahead + rounds * places, seconds, passed: 0, easing, arrived };
    });
  }

  /** Shows a place at once, without a movement. */
  put(place: number): void {
    this.way = null;
    this.at = place;
    this.show(place);
  }

  /** Ends the movement: with the next frame it stands at its target. */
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

  /** Shows a position. `at` grows with every round. */
  protected abstract show(at: number): void;
}
