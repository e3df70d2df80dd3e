import { afterAll, expect, test } from 'vitest';
import { MemoryStorage, useStorage } from '#engine/host/storage';
import { forgetDevice, getUUID, isPassingVisitor } from './deviceId';

afterAll(() => useStorage());

test('is drawn from all digits and letters, once', () => {
  useStorage(new MemoryStorage());
  let drawn = 0;
  const id = getUUID(() => drawn++ / 31.001);
  expect(id).toBe('013579BDFHJLNPRTVXZbdfhjlnprtvxz');
  expect(getUUID()).toBe(id);
});

test('outlives the store in a cookie, until the player wants to be somebody new', () => {
  const cookies = new MemoryStorage();
  useStorage(new MemoryStorage(), cookies);
  const id = getUUID();
  useStorage(new MemoryStorage(), cookies);
  expect(getUUID()).toBe(id);
  forgetDevice();
  expect(getUUID()).not.toBe(id);
});

test.each(['', 'x'.repeat(100)])('is made anew where the cookie holds "%s", which would open no account', (value) => {
  const cookies = new MemoryStorage();
  cookies.set('sea-device', value);
  useStorage(new MemoryStorage(), cookies);
  expect(getUUID()).toMatch(/^\w{32}$/);
});

test.each([
  ['both', true, true, false],
  ['the store', true, false, false],
  ['cookies', false, true, false],
  ['neither', false, false, true],
])(
  'where %s can keep it a visitor is the same one all through the run, and only without both nobody afterwards',
  (_what, store, cookie, passes) => {
    useStorage(new MemoryStorage(store), new MemoryStorage(cookie));
    const id = getUUID();
    expect([isPassingVisitor(), getUUID()]).toEqual([passes, id]);
  },
);
