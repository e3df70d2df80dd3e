/*
 * Cuts two channels into a tape, reads the pieces back and adds them up where they overlap. The
 * sum must equal the music, which needs the two fades of an overlap to add up to one.
 */
import { expect, it } from 'vitest';
import { readPiece, record } from './Tape';

const RATE = 1000;

/** Mixes the pieces as they are heard: each begins where the one before ends, without the overlap. */
async function played(length: number, loop: boolean) {
  const music = [0.1, 0.7].map((first) => Float32Array.from({ length }, (_, i) => first + Math.sin(i)));
  const tape = record(music, RATE, loop);
  const heard = music.map(() => new Float32Array(length + tape.seam));
  let from = 0;
  for (const [number, piece] of tape.pieces.entries()) {
    for (const [channel, samples] of (await readPiece(tape, number)).entries()) {
      const whole = heard[channel] as Float32Array;
      for (const [i, sample] of samples.entries()) whole[from + i] = (whole[from + i] as number) + sample;
    }
    from += piece - tape.seam;
  }
  // In a loop, the end of the last piece sounds together with the start of the first.
  if (loop)
    for (const samples of heard) for (let i = 0; i < tape.seam; i++) samples[i] = (samples[i] as number) + (samples[length + i] as number);
  const close = heard.map((samples, channel) =>
    samples.slice(0, length).every((sample, i) => Math.abs(sample - (music[channel]?.[i] ?? 0)) < 1e-5),
  );
  return { close, pieces: tape.pieces.length };
}

// A full piece has 2000 samples here: 2900 rounds to one piece, without an overlap, and 9100 to
// five that overlap by 10.
it.each([
  [300, false, 1],
  [300, true, 1],
  [2900, true, 1],
  [9100, false, 5],
  [9100, true, 5],
])('the pieces of %i samples sound like the whole (as a loop: %s)', async (length, loop, pieces) => {
  expect(await played(length, loop)).toEqual({ close: [true, true], pieces });
});
