/*
 * Checks how the device's id is drawn, kept and restored. Each test replaces the storage, and
 * where it matters the cookies, with stores in memory, so that no test sees the id of another one.
 */
import { afterAll, expect, test } from 'vitest';
import { MemoryStorage, useStorage } from '#engine/host/storage';
import { forgetDevice, getUUID, isPassingVisitor } from './deviceId';

afterAll(() => useStorage());

test('the device’s id consists of random digits and letters, and is only created once', () => {
  useStorage(new MemoryStorage());
  let drawn = 0;
  // The 32 draws run from 0 to 31 / 31.001, just below 1, so both the first and the last of the 62
  // letters must appear.
  const id = getUUID(() => drawn++ / 31.001);
  expect(id).toBe('013579BDFHJLNPRTVXZbdfhjlnprtvxz');
  expect(getUUID()).toBe(id);
});

test('if the storage was cleared, the id is restored from a cookie, until the player wants a new account', () => {
  const cookies = new MemoryStorage();
  useStorage(new MemoryStorage(), cookies);
  const id = getUUID();
  useStorage(new MemoryStorage(), cookies);
  expect(getUUID()).toBe(id);
  forgetDevice();
  expect(getUUID()).not.toBe(id);
});

test.each(['', 'x'.repeat(100)])('a new id is created if the cookie contains "%s", which isn’t a valid id', (value) => {
  const cookies = new MemoryStorage();
  cookies.set('sea-device', value);
  useStorage(new MemoryStorage(), cookies);
  expect(getUUID()).toMatch(/^\w{32}$/);
});

test.each([
  ['the storage and cookies', true, true, false],
  ['only the storage', true, false, false],
  ['only cookies', false, true, false],
  ['nothing', false, false, true],
])(
  'if %s can keep the id, it stays the same until the page is closed, and a guest’s account is only lost without both',
  (_what, store, cookie, passes) => {
    useStorage(new MemoryStorage(store), new MemoryStorage(cookie));
    const id = getUUID();
    // `isPassingVisitor` itself reads the id and stores it again, so the second `getUUID` also
    // shows that this doesn't replace it.
    expect([isPassingVisitor(), getUUID()]).toEqual([passes, id]);
  },
);
