/*
 * Compares both digest functions with Node's own.
 */
import { createHash } from 'node:crypto';
import { expect, test } from 'vitest';
import { Sha1 } from '#platform/Sha1';
import { md5 } from './md5';

test('digests are right for all lengths around the end of a block', () => {
  // With 55 bytes, the 0x80 byte and the 8-byte length exactly fill one 64-byte block; 56 bytes
  // need a second.
  for (const length of [0, 1, 55, 56, 63, 64, 65, 119, 120, 1000]) {
    const data = Uint8Array.from({ length }, (_, i) => (i * 167 + length) & 255);
    const text = String.fromCharCode(...data);
    const digests = [md5(data), Sha1(text)];
    expect(digests, `${length} bytes`).toEqual(['md5', 'sha1'].map((kind) => createHash(kind).update(data).digest('hex')));
  }
});
