import { report } from '../report';
import type { Playback } from './AudioOutput';
import { readPiece, type Tape } from './Tape';
import { FADE, fade, letGo } from './webAudio';

/** How many pieces are prepared or playing. The page can be busy for the length of all but one of them without a gap in the music. */
const AHEAD = 3;

/** Seconds between reading a piece and its earliest start. */
const SOON = 0.02;

/** One performance of the music, from its start to its end. */
interface Run {
  gain: GainNode;
  /** The pieces that are playing or waiting to play. */
  pieces: AudioBufferSourceNode[];
  /** The number of the next piece, and its start time. */
  next: number;
  time: number;
  isReading: boolean;
}

/** Plays the music of a tape. */
export class TapePlayback implements Playback {
  /** Undefined after the end. */
  private run: Run | undefined;
  /** Buffers of pieces that have been played, for reuse. A new buffer for each piece would leave half a megabyte of garbage. */
  private readonly free: AudioBuffer[] = [];

  constructor(
    private readonly exit: AudioNode,
    private readonly tape: Tape,
    private readonly loop: boolean,
    private volume: number,
    private readonly onEnd: () => void,
  ) {
    const gain = new GainNode(exit.context, { gain: 0 });
    gain.connect(exit);
    this.run = { gain, pieces: [], next: 0, time: 0, isReading: false };
    void this.goOn(this.run);
  }

  setVolume(volume: number, seconds = FADE): void {
    this.volume = volume;
    if (this.run?.pieces.length) fade(this.run.gain, volume, seconds);
  }

  stop(seconds = FADE): void {
    const run = this.run;
    if (!run) return;
    this.run = undefined;
    fade(run.gain, 0, seconds);
    for (const source of run.pieces) source.stop(this.exit.context.currentTime + seconds);
  }

  /** Seconds from the start of a piece to the start of the next one. */
  private seconds(number: number): number {
    const { pieces, seam, sampleRate } = this.tape;
    return ((pieces[number] as number) - (this.hasNext(number) ? seam : 0)) / sampleRate;
  }

  private hasNext(number: number): boolean {
    return this.loop || number < this.tape.pieces.length - 1;
  }

  /** Prepares pieces until there are enough. */
  private async goOn(run: Run): Promise<void> {
    if (run.isReading) return;
    run.isReading = true;
    try {
      while (this.run === run && run.pieces.length < AHEAD && run.next < this.tape.pieces.length) await this.add(run);
    } catch (error) {
      report(error, 'music');
    }
    run.isReading = false;
  }

  private async add(run: Run): Promise<void> {
    const { pieces, sampleRate } = this.tape;
    const { context } = this.exit;
    const { next: number } = run;
    const samples = await readPiece(this.tape, number);
    if (this.run !== run) return;
    const length = pieces[number] as number;
    const free = this.free.findIndex((one) => one.length === length);
    const buffer = this.free.splice(free, free < 0 ? 0 : 1)[0] ?? new AudioBuffer({ numberOfChannels: samples.length, length, sampleRate });
    for (const [channel, part] of samples.entries()) buffer.copyToChannel(part, channel);
    if (samples[0]) letGo(samples[0].buffer);

    const source = new AudioBufferSourceNode(context, { buffer });
    source.connect(run.gain);
    const time = Math.max(run.time, context.currentTime + SOON);
    source.start(time);
    if (run.time === 0) fade(run.gain, this.volume, FADE, time);
    run.pieces.push(source);
    run.next = this.loop ? (number + 1) % pieces.length : number + 1;
    run.time = time + this.seconds(number);
    source.onended = () => {
      source.disconnect();
      this.free.push(buffer);
      run.pieces.splice(run.pieces.indexOf(source), 1);
      if (this.run !== run) {
        if (run.pieces.length === 0) run.gain.disconnect();
      } else if (run.pieces.length === 0 && run.next === pieces.length) {
        this.run = undefined;
        run.gain.disconnect();
        this.onEnd();
      } else void this.goOn(run);
    };
  }
}
