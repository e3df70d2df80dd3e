import { expect, test } from 'vitest';
import { MemoryStorage, useStorage } from '#engine/host/storage';
import { getUUID } from './deviceId';

test('is drawn from all digits and letters, once', () => {
  useStorage(new MemoryStorage());
  let drawn = 0;
  const id = getUUID(() => drawn++ / 31.001);
  expect(id).toBe('013579BDFHJLNPRTVXZbdfhjlnprtvxz');
  expect(getUUID()).toBe(id);
});
