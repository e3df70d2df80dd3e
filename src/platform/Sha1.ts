import { padded } from '#GameUtils/md5';

/** For each round of twenty steps: the function that combines three words, and a constant. */
const rounds: readonly (readonly [(b: number, c: number, d: number) => number, number])[] = [
  [(b, c, d) => (b & c) | (~b & d), 0x5a827999],
  [(b, c, d) => b ^ c ^ d, 0x6ed9eba1],
  [(b, c, d) => (b & c) | (b & d) | (c & d), 0x8f1bbcdc],
  [(b, c, d) => b ^ c ^ d, 0xca62c1d6],
];

const turn = (word: number, bits: number) => (word << bits) | (word >>> (32 - bits));

/**
 * Returns the SHA-1 digest as 40 lower-case hexadecimal characters. Each character of the text counts as one byte. One channel wants its
 * reports signed with it. It is not safe enough to protect secrets.
 */
export function Sha1(text: string): string {
  const blocks = padded(
    Uint8Array.from({ length: text.length }, (_, i) => text.charCodeAt(i)),
    false,
  );
  const state = [0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476, 0xc3d2e1f0];
  for (let at = 0; at < blocks.byteLength; at += 64) {
    const words = Array.from({ length: 16 }, (_, i) => blocks.getUint32(at + i * 4));
    let [a, b, c, d, e] = state as [number, number, number, number, number];
    for (let i = 0; i < 80; i++) {
      const word = words[i] ?? turn(before(words, i, 3) ^ before(words, i, 8) ^ before(words, i, 14) ^ before(words, i, 16), 1);
      words[i] = word;
      const [mix, constant] = rounds[Math.floor(i / 20)] as (typeof rounds)[number];
      [a, b, c, d, e] = [(turn(a, 5) + mix(b, c, d) + e + word + constant) | 0, a, turn(b, 30), c, d];
    }
    [a, b, c, d, e].forEach((word, i) => {
      state[i] = ((state[i] as number) + word) | 0;
    });
  }
  return state.map((word) => (word >>> 0).toString(16).padStart(8, '0')).join('');
}

const before = (words: number[], i: number, steps: number) => words[i - steps] as number;
