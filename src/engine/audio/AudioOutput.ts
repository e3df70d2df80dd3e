import type { Tape } from './Tape';

/** Where sound is played: in the browser, or in a test that only records what would be played. */
export interface AudioOutput {
  /** Whether a sound would be heard now. Browsers allow no sound before the page's first touch. */
  readonly audible: boolean;
  /** Called each time the output becomes audible. */
  onAudible: () => void;
  /** The time of the output's own clock, in seconds. */
  readonly time: number;
  createSound(channels: Float32Array[], sampleRate: number): Sound | Promise<Sound>;
  createMusic(tape: Tape): Sound;
  /** Pauses everything that is playing, until `resume`. */
  suspend(): void;
  resume(): void;
}

/** A sound that is ready to play. It can also play several times at once. */
export interface Sound {
  /** `onEnd` is called when the sound has reached its end, but not when it is stopped. At a `speed` of 2, it sounds an octave higher. */
  play(loop: boolean, volume: number, onEnd: () => void, speed?: number): Playback;
}

/** A sound that is playing. */
export interface Playback {
  /** `seconds` is how long the change takes. */
  setVolume(volume: number, seconds?: number): void;
  /** `seconds` is how long music takes to fade out. */
  stop(seconds?: number): void;
}
