import { clock } from '../time/Clock';
import type { Playback } from './AudioOutput';
import { FADE, fade } from './webAudio';

/** Milliseconds between two looks at what has ended. */
const LOOK = 200;

/** A source and its volume. */
interface Voice {
  source: AudioBufferSourceNode;
  gain: GainNode;
  /** Time of its end; a loop has none. */
  until: number;
  /** Whose it is. */
  owner: WebPlayback;
}

/** Volumes that nothing sounds through. Browsers tidy up used ones many at a time, which holds up a frame. */
const idle: GainNode[] = [];

/** All that sounds. To hear of each end would leave the browser as much to tidy up as the sounds themselves. */
const voices = new Set<Voice>();
let isLooking = false;

/** Ends are told a little late: nothing follows them closely. */
function look(): void {
  for (const voice of voices) {
    const { source, gain, until, owner } = voice;
    if (source.context.currentTime < until) continue;
    voices.delete(voice);
    source.disconnect();
    idle.push(gain);
    owner.ended(voice);
  }
  isLooking = voices.size > 0;
  if (isLooking) clock.after(LOOK, look);
}

/** A buffer that plays through Web Audio. */
export class WebPlayback implements Playback {
  readonly #exit: AudioNode;
  readonly #buffer: AudioBuffer;
  readonly #loop: boolean;
  readonly #onEnd: () => void;
  readonly #speed: number;
  #volume: number;
  /** None while paused or ended. A source plays only once. */
  #playing: Voice | undefined;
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
    if (this.#playing) fade(this.#playing.gain, volume, seconds);
  }

  pause(): void {
    if (!this.#playing) return;
    this.#place = ((this.#exit.context.currentTime - this.#startedAt) * this.#speed) % this.#buffer.duration;
    this.stop();
  }

  resume(): void {
    if (this.#playing) return;
    const { context } = this.#exit;
    const source = context.createBufferSource();
    source.buffer = this.#buffer;
    source.loop = this.#loop;
    source.playbackRate.value = this.#speed;
    // A loop begins with what rings over from its end.
    const abrupt = this.#loop || this.#place > 0;
    const gain = idle.pop() ?? this.#volumeNode();
    gain.gain.cancelScheduledValues(0);
    gain.gain.value = abrupt ? 0 : this.#volume;
    if (abrupt) fade(gain, this.#volume);
    source.connect(gain);
    source.start(0, this.#place);
    const now = context.currentTime;
    this.#startedAt = now - this.#place / this.#speed;
    const until = this.#loop ? Number.POSITIVE_INFINITY : now + FADE + (this.#buffer.duration - this.#place) / this.#speed;
    this.#playing = { source, gain, until, owner: this };
    voices.add(this.#playing);
    if (!isLooking) look();
  }

  stop(): void {
    if (!this.#playing) return;
    const { source, gain } = this.#playing;
    const end = this.#exit.context.currentTime + FADE;
    this.#playing.until = end + FADE;
    this.#playing = undefined;
    fade(gain, 0);
    source.stop(end);
  }

  ended(voice: Voice): void {
    if (this.#playing !== voice) return;
    this.#playing = undefined;
    this.#onEnd();
  }

  #volumeNode(): GainNode {
    const node = new GainNode(this.#exit.context);
    node.connect(this.#exit);
    return node;
  }
}
