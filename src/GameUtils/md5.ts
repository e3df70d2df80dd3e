/** By how many bits the steps of each round rotate; the four numbers are used in turn. */
const turns = [
  [7, 12, 17, 22],
  [5, 9, 14, 20],
  [4, 11, 16, 23],
  [6, 10, 15, 21],
] as const;
const constants = Array.from({ length: 64 }, (_, i) => Math.floor(Math.abs(Math.sin(i + 1)) * 2 ** 32));

/**
 * Returns the MD5 digest as 32 lower-case hexadecimal characters. It is used to detect damaged files and for the signatures of some
 * channels. It is not safe enough to protect secrets.
 */
export function md5(data: Uint8Array): string {
  const blocks = padded(data, true);
  const state = [0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476];
  for (let at = 0; at < blocks.byteLength; at += 64) addBlock(state, blocks, at);
  const digest = new DataView(new ArrayBuffer(16));
  state.forEach((word, i) => {
    digest.setUint32(i * 4, word, true);
  });
  return Array.from({ length: 16 }, (_, i) => digest.getUint8(i).toString(16).padStart(2, '0')).join('');
}

/** Fills up the last block: a 1 bit, then zeros, and the length in bits in the last 8 bytes. */
export function padded(data: Uint8Array, littleEnd: boolean): DataView {
  const bytes = new Uint8Array((((data.length + 8) >> 6) + 1) << 6);
  bytes.set(data);
  bytes[data.length] = 0x80;
  const view = new DataView(bytes.buffer);
  view.setBigUint64(bytes.length - 8, BigInt(data.length) * 8n, littleEnd);
  return view;
}

function addBlock(state: number[], blocks: DataView, at: number): void {
  let [a, b, c, d] = state as [number, number, number, number];
  for (let i = 0; i < 64; i++) {
    const round = i >> 4;
    const [mixed, word] = mix(round, i, b, c, d);
    const sum = (a + mixed + (constants[i] as number) + blocks.getUint32(at + word * 4, true)) | 0;
    const turn = turns[round]?.[i & 3] as number;
    [a, d, c, b] = [d, c, b, (b + ((sum << turn) | (sum >>> (32 - turn)))) | 0];
  }
  [a, b, c, d].forEach((word, i) => {
    state[i] = ((state[i] as number) + word) | 0;
  });
}

/** Combines three words with the function of the round, and tells which word of the block the step adds. */
function mix(round: number, i: number, b: number, c: number, d: number): [mixed: number, word: number] {
  if (round === 0) return [(b & c) | (~b & d), i];
  if (round === 1) return [(b & d) | (c & ~d), (5 * i + 1) & 15];
  if (round === 2) return [b ^ c ^ d, (3 * i + 5) & 15];
  return [c ^ (b | ~d), (7 * i) & 15];
}
