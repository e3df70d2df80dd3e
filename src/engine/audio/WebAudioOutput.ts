import type { AudioOutput, Sound } from './AudioOutput';
import type { Tape } from './Tape';
import { TapePlayback } from './TapePlayback';
import { WebPlayback } from './WebPlayback';
import { letGo } from './webAudio';

/** The events that browsers accept as a touch that allows sound. */
const TOUCHES = ['pointerup', 'touchend', 'click', 'keydown'];

/** If the output's clock hasn't moved for this many milliseconds, it stands still. */
const STILL = 1000;

/** How many samples are copied at once. */
const PIECE = 2 ** 17;

/** Browsers make everything that passes through a limiter with our settings 1.7 dB louder. This factor undoes it. */
const LIMITER_GAIN = 0.82;

/** Plays sound with the browser's Web Audio. Silent where that doesn't exist. */
export class WebAudioOutput implements AudioOutput {
  onAudible = (): void => {};
  private context: AudioContext | undefined;
  private exit: AudioNode | undefined;
  private suspended = false;
  /** The last touch that has found the output's clock moved: the time on that clock, and on the page's. */
  private beat = { time: -1, at: 0 };

  constructor() {
    if (typeof AudioContext === 'undefined') return;
    // The listeners are never removed: a phone call can stop the page's sound, and then another touch is needed.
    for (const touch of TOUCHES) window.addEventListener(touch, () => this.wake(), { capture: true, passive: true });
  }

  get audible(): boolean {
    return !this.suspended && this.context?.state === 'running';
  }

  get time(): number {
    return this.context?.currentTime ?? 0;
  }

  async createSound(channels: Float32Array[], sampleRate: number): Promise<Sound> {
    const length = Math.max(1, channels[0]?.length ?? 0);
    const buffer = new AudioBuffer({ numberOfChannels: channels.length, length, sampleRate });
    for (const [index, samples] of channels.entries()) {
      for (let from = 0; from < samples.length; from += PIECE) {
        // Copying all samples of a long sound at once would take a large part of a frame.
        if (length > PIECE) await new Promise((goOn) => setTimeout(goOn));
        buffer.copyToChannel(samples.subarray(from, from + PIECE) as Float32Array<ArrayBuffer>, index, from);
      }
      letGo(samples.buffer);
    }
    return { play: (loop, volume, onEnd, speed) => new WebPlayback(this.touched, buffer, loop, volume, onEnd, speed) };
  }

  createMusic(tape: Tape): Sound {
    return { play: (loop, volume, onEnd) => new TapePlayback(this.touched, tape, loop, volume, onEnd) };
  }

  suspend(): void {
    this.suspended = true;
    void this.context?.suspend();
  }

  resume(): void {
    this.suspended = false;
    this.start();
    // If the context is resumed before its suspension has finished, its state never changes, so no event would come.
    if (this.audible) this.onAudible();
  }

  private get touched(): AudioNode {
    if (!this.exit) throw new Error("No sound can be played before the page's first touch");
    return this.exit;
  }

  private wake(): void {
    this.context ??= this.open();
    if (this.suspended) return;
    if (this.context.state !== 'running') this.start();
    else if (this.standsStill(this.context)) void this.restart(this.context);
  }

  /**
   * After a phone call or behind a locked screen, the sound of iPhones may end for good: the context says that it is running, but its clock
   * stands still.
   */
  private standsStill({ currentTime: time }: AudioContext): boolean {
    const at = performance.now();
    if (time !== this.beat.time) this.beat = { time, at };
    return at - this.beat.at > STILL;
  }

  private async restart(context: AudioContext): Promise<void> {
    this.beat.at = performance.now();
    await context.suspend().catch(() => {});
    if (!this.suspended) this.start();
  }

  private start(): void {
    // Browsers may refuse to start without a touch. The next touch tries again.
    this.context?.resume().catch(() => {});
  }

  private open(): AudioContext {
    const context = new AudioContext();
    context.onstatechange = () => {
      if (this.audible) this.onAudible();
    };
    // Many coins at once would be louder than the output allows. The limiter makes them quieter instead of clipping them.
    const limiter = new DynamicsCompressorNode(context, { threshold: -3, knee: 0, ratio: 20, attack: 0.002, release: 0.1 });
    limiter.connect(new GainNode(context, { gain: LIMITER_GAIN })).connect(context.destination);
    this.exit = limiter;
    return context;
  }
}
