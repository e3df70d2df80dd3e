import { expect, test } from 'vitest';
import { MemoryStorage, useStorage } from '#engine/host/storage';
import { deviceId } from './deviceId';

test('is drawn from all digits and letters, once', () => {
  useStorage(new MemoryStorage());
  let drawn = 0;
  const id = deviceId(() => drawn++ / 31.001);
  expect(id).toBe('013579BDFHJLNPRTVXZbdfhjlnprtvxz');
  expect(deviceId()).toBe(id);
});
