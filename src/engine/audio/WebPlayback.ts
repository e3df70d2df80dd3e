import type { Playback } from './AudioOutput';

/** Seconds in which a sound fades where it would otherwise begin or break off with a click. */
const FADE = 0.03;

/** Volumes that nothing sounds through. Browsers tidy up used ones many at a time, which holds up a frame. */
const idle: GainNode[] = [];

/** A buffer that plays through Web Audio. */
export class WebPlayback implements Playback {
  readonly #exit: AudioNode;
  readonly #buffer: AudioBuffer;
  readonly #loop: boolean;
  readonly #onEnd: () => void;
  readonly #speed: number;
  #volume: number;
  /** The source and its volume; none while paused or ended. A source plays only once. */
  #playing: { source: AudioBufferSourceNode; gain: GainNode } | undefined;
  /** Time at which the sound's start would have been played. */
  #startedAt = 0;
  /** Place in the sound at which it was paused. */
  #place = 0;

  constructor(exit: AudioNode, buffer: AudioBuffer, loop: boolean, volume: number, onEnd: () => void, speed = 1) {
    this.#exit = exit;
    this.#buffer = buffer;
    this.#loop = loop;
    this.#volume = volume;
    this.#onEnd = onEnd;
    this.#speed = speed;
    this.resume();
  }

  setVolume(volume: number, seconds = FADE): void {
    this.#volume = volume;
    if (this.#playing) this.#fade(this.#playing.gain, volume, seconds);
  }

  pause(): void {
    if (!this.#playing) return;
    this.#place = ((this.#exit.context.currentTime - this.#startedAt) * this.#speed) % this.#buffer.duration;
    this.stop();
  }

  resume(): void {
    if (this.#playing) return;
    const { context } = this.#exit;
    const source = new AudioBufferSourceNode(context, { buffer: this.#buffer, loop: this.#loop, playbackRate: this.#speed });
    // A loop begins with what rings over from its end.
    const abrupt = this.#loop || this.#place > 0;
    const gain = idle.pop() ?? this.#volumeNode();
    gain.gain.cancelScheduledValues(0);
    gain.gain.value = abrupt ? 0 : this.#volume;
    if (abrupt) this.#fade(gain, this.#volume);
    source.connect(gain);
    source.onended = () => {
      source.disconnect();
      idle.push(gain);
      if (this.#playing?.source !== source) return;
      this.#playing = undefined;
      this.#onEnd();
    };
    source.start(0, this.#place);
    this.#startedAt = context.currentTime - this.#place / this.#speed;
    this.#playing = { source, gain };
  }

  stop(): void {
    if (!this.#playing) return;
    const { source, gain } = this.#playing;
    this.#playing = undefined;
    this.#fade(gain, 0);
    source.stop(this.#exit.context.currentTime + FADE);
  }

  #volumeNode(): GainNode {
    const node = new GainNode(this.#exit.context);
    node.connect(this.#exit);
    return node;
  }

  #fade({ gain }: GainNode, volume: number, seconds = FADE): void {
    const now = this.#exit.context.currentTime;
    gain.cancelScheduledValues(now);
    gain.setTargetAtTime(volume, now, seconds / 5);
  }
}
