import type { AudioOutput, Sound } from './AudioOutput';
import type { Tape } from './Tape';
import { TapePlayback } from './TapePlayback';
import { WebPlayback } from './WebPlayback';
import { letGo } from './webAudio';

/** What a browser counts as a touch that allows sound. */
const TOUCHES = ['pointerup', 'touchend', 'click', 'keydown'];

/** So many samples are made ready in one go. */
const PIECE = 2 ** 17;

/** Takes back the 1.7 dB by which a browser raises everything that passes a limiter set like ours. */
const LIMITER_GAIN = 0.82;

/** Sound through the browser's Web Audio; silent where there is none. */
export class WebAudioOutput implements AudioOutput {
  onAudible = (): void => {};
  #context: AudioContext | undefined;
  #exit: AudioNode | undefined;
  #suspended = false;

  constructor() {
    if (typeof AudioContext === 'undefined') return;
    // The listeners stay: a phone call can silence the page, and then it takes another touch.
    for (const touch of TOUCHES) window.addEventListener(touch, () => this.#wake(), { capture: true, passive: true });
  }

  get audible(): boolean {
    return !this.#suspended && this.#context?.state === 'running';
  }

  get time(): number {
    return this.#context?.currentTime ?? 0;
  }

  async createSound(channels: Float32Array[], sampleRate: number): Promise<Sound> {
    const length = Math.max(1, channels[0]?.length ?? 0);
    const buffer = new AudioBuffer({ numberOfChannels: channels.length, length, sampleRate });
    for (const [index, samples] of channels.entries()) {
      for (let from = 0; from < samples.length; from += PIECE) {
        // All of a long one at once would take a good part of a frame.
        if (length > PIECE) await new Promise((goOn) => setTimeout(goOn));
        buffer.copyToChannel(samples.subarray(from, from + PIECE) as Float32Array<ArrayBuffer>, index, from);
      }
      letGo(samples.buffer);
    }
    return { play: (loop, volume, onEnd, speed) => new WebPlayback(this.#touched, buffer, loop, volume, onEnd, speed) };
  }

  createMusic(tape: Tape): Sound {
    return { play: (loop, volume, onEnd) => new TapePlayback(this.#touched, tape, loop, volume, onEnd) };
  }

  suspend(): void {
    this.#suspended = true;
    void this.#context?.suspend();
  }

  resume(): void {
    this.#suspended = false;
    this.#start();
    // Resumed before it came to rest, the context never changes its state.
    if (this.audible) this.onAudible();
  }

  get #touched(): AudioNode {
    if (!this.#exit) throw new Error('No sound can be played before the page is touched');
    return this.#exit;
  }

  #wake(): void {
    this.#context ??= this.#open();
    if (!this.#suspended && this.#context.state !== 'running') this.#start();
  }

  #start(): void {
    // A browser may refuse to start without a touch; the next touch tries again.
    this.#context?.resume().catch(() => {});
  }

  #open(): AudioContext {
    const context = new AudioContext();
    context.onstatechange = () => {
      if (this.audible) this.onAudible();
    };
    // Many coins at once would be louder than the output can be: this turns them down instead of clipping them.
    const limiter = new DynamicsCompressorNode(context, { threshold: -3, knee: 0, ratio: 20, attack: 0.002, release: 0.1 });
    limiter.connect(new GainNode(context, { gain: LIMITER_GAIN })).connect(context.destination);
    this.#exit = limiter;
    return context;
  }
}
