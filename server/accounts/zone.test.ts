/*
 * Checks that the zone stored in a new folder brings back the same local time after the
 * environment names another zone.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { temporaryFolder } from '../testing/startTestServer';
import { keepZone } from './zone';

test.each(['Asia/Kathmandu', 'CST-8', 'GMT+8'])('a folder that was created with TZ=%s keeps its local time', (zone) => {
  onTestFinished(() => void vi.unstubAllEnvs());
  const ownTime = () => new Date(2027, 6, 1).getTime();
  vi.stubEnv('TZ', zone);
  const before = ownTime();
  const folder = temporaryFolder();
  keepZone(folder);
  expect(ownTime()).toBe(before);
  vi.stubEnv('TZ', 'America/New_York');
  // The file exists by now, so its zone replaces New York.
  keepZone(folder);
  expect(ownTime()).toBe(before);
});
