import { letGo } from './webAudio';

/** The length of a piece in seconds, and for how long two neighbouring pieces overlap. */
const PIECE = 2;
const SEAM = 0.01;

/**
 * A piece of music as a file, which browsers keep outside of the page's memory. It is cut into pieces that are played one after another.
 * Each fades into the next, so that the cuts can't be heard.
 */
export interface Tape {
  file: Blob;
  sampleRate: number;
  channels: number;
  /** For each piece, the number of samples in each channel, with the overlap. */
  pieces: number[];
  /** The number of samples by which neighbouring pieces overlap. */
  seam: number;
}

/** Cuts music into pieces. With `loop`, the last piece fades into the first one. */
export function record(channels: readonly Float32Array[], sampleRate: number, loop: boolean): Tape {
  const length = channels[0]?.length ?? 0;
  const step = PIECE * sampleRate;
  // A very short last piece is added to the one before, because it could be shorter than the overlap.
  const count = Math.max(1, Math.round(length / step));
  const seam = count > 1 ? Math.round(SEAM * sampleRate) : 0;
  const pieces: number[] = [];
  const files: Blob[] = [];
  for (let i = 0; i < count; i++) {
    const isLast = i === count - 1;
    const end = isLast ? length : (i + 1) * step;
    const tail = isLast && !loop ? 0 : seam;
    pieces.push(end + tail - i * step);
    const parts = channels.map((samples) => {
      const part = new Float32Array(end + tail - i * step);
      part.set(samples.subarray(i * step, end + tail));
      if (isLast && loop) part.set(samples.subarray(0, tail), end - i * step);
      if (i > 0 || loop) for (let at = 0; at < seam; at++) part[at] = ((part[at] as number) * at) / seam;
      for (let at = 0; at < tail; at++) part[end - i * step + at] = (part[end - i * step + at] as number) * (1 - at / tail);
      return part;
    });
    files.push(new Blob(parts));
    for (const { buffer } of parts) letGo(buffer);
  }
  return { file: new Blob(files), sampleRate, channels: channels.length, pieces, seam };
}

/** Reads a piece, and returns its samples for each channel. */
export async function readPiece({ file, channels, pieces }: Tape, number: number): Promise<Float32Array<ArrayBuffer>[]> {
  const before = pieces.slice(0, number).reduce((sum, length) => sum + length, 0) * channels * 4;
  const length = pieces[number] as number;
  const samples = await file.slice(before, before + length * channels * 4).arrayBuffer();
  return Array.from({ length: channels }, (_, channel) => new Float32Array(samples, channel * length * 4, length));
}
