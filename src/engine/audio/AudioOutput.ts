import type { Tape } from './Tape';

/** The loudspeaker: the browser's, or one in a test that only takes notes. */
export interface AudioOutput {
  /** Whether a sound played now would be heard. A browser is silent until the page is first touched. */
  readonly audible: boolean;
  /** Called each time the output becomes audible. */
  onAudible: () => void;
  /** Seconds on the output's own clock. */
  readonly time: number;
  createSound(channels: Float32Array[], sampleRate: number): Sound | Promise<Sound>;
  createMusic(tape: Tape): Sound;
  /** Holds everything that plays, until `resume`. */
  suspend(): void;
  resume(): void;
}

/** Samples ready to be played, also several times at once. */
export interface Sound {
  /** `onEnd` is called when the sound has ended by itself, not when it is stopped. At twice the `speed` it lies an octave higher. */
  play(loop: boolean, volume: number, onEnd: () => void, speed?: number): Playback;
}

/** A sound that plays. */
export interface Playback {
  /** `seconds`: how long the change takes. */
  setVolume(volume: number, seconds?: number): void;
  /** `seconds`: in which music fades. */
  stop(seconds?: number): void;
}
