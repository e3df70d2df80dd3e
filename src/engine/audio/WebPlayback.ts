import { clock } from '../time/Clock';
import type { Playback } from './AudioOutput';
import { FADE, fade } from './webAudio';

/** Milliseconds between two checks for sounds that have ended. */
const LOOK = 200;

/** A playing sound and its volume. */
interface Voice {
  source: AudioBufferSourceNode;
  gain: GainNode;
  /** The time of its end; infinity for a loop. */
  until: number;
  owner: WebPlayback;
}

/** Volume nodes that are free for reuse. Browsers collect used nodes many at a time, which would delay a frame. */
const idle: GainNode[] = [];

/**
 * All sounds that are playing. They are checked with a timer, because listening for the end of each sound would leave the browser as much
 * garbage as the sounds themselves.
 */
const voices = new Set<Voice>();
let isLooking = false;

/** Removes sounds that have ended. It notices an end slightly late, which does no harm. */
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

/** Plays a buffer through Web Audio. */
export class WebPlayback implements Playback {
  /** Undefined after the end. */
  private playing: Voice | undefined;

  constructor(
    private readonly exit: AudioNode,
    buffer: AudioBuffer,
    loop: boolean,
    volume: number,
    private readonly onEnd: () => void,
    speed = 1,
  ) {
    const { context } = exit;
    const source = context.createBufferSource();
    source.buffer = buffer;
    source.loop = loop;
    source.playbackRate.value = speed;
    const gain = idle.pop() ?? this.volumeNode();
    gain.gain.cancelScheduledValues(0);
    // A loop starts with the sound that goes on from its end, so it fades in to avoid a click.
    gain.gain.value = loop ? 0 : volume;
    if (loop) fade(gain, volume);
    source.connect(gain);
    source.start();
    const until = loop ? Number.POSITIVE_INFINITY : context.currentTime + FADE + buffer.duration / speed;
    this.playing = { source, gain, until, owner: this };
    voices.add(this.playing);
    if (!isLooking) look();
  }

  setVolume(volume: number, seconds = FADE): void {
    if (this.playing) fade(this.playing.gain, volume, seconds);
  }

  stop(): void {
    if (!this.playing) return;
    const { source, gain } = this.playing;
    const end = this.exit.context.currentTime + FADE;
    this.playing.until = end + FADE;
    this.playing = undefined;
    fade(gain, 0);
    source.stop(end);
  }

  ended(voice: Voice): void {
    if (this.playing !== voice) return;
    this.playing = undefined;
    this.onEnd();
  }

  private volumeNode(): GainNode {
    const node = new GainNode(this.exit.context);
    node.connect(this.exit);
    return node;
  }
}
