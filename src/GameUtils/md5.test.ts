import { createHash } from 'node:crypto';
import { expect, test } from 'vitest';
import { md5 } from './md5';

test('digests of every length around the edges of a block', () => {
  for (const length of [0, 1, 55, 56, 63, 64, 65, 119, 120, 1000]) {
    const data = Uint8Array.from({ length }, (_, i) => (i * 167 + length) & 255);
    expect(md5(data), `${length} bytes`).toBe(createHash('md5').update(data).digest('hex'));
  }
});
