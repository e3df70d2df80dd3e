import { expect, it } from 'vitest';
import { CodePurpose } from '#proto/CodePurpose';
import { Clock } from '../../Clock';
import type { World } from '../../World';
import { maySend, proves, sendCode } from './smsCodes';

const phone = '13800000001';

it('wrong guesses from one address don’t lock out the owner at another', () => {
  let now = 0;
  const world = { clock: new Clock(() => now), random: () => 0.5, log: () => {} } as unknown as World;
  const [owner, stranger] = [
    { world, address: '10.0.0.2' },
    { world, address: '10.0.0.3' },
  ];
  for (; maySend(stranger, phone); now += 60_000) {
    sendCode(world, phone, CodePurpose.login);
    for (let i = 0; i < 5; i++) expect(proves(stranger, phone, CodePurpose.login, '0000')).toBe(false);
  }
  expect(maySend(owner, phone)).toBe(true);
  const code = sendCode(world, phone, CodePurpose.login);
  expect(proves(stranger, phone, CodePurpose.login, code)).toBe(false);
  expect(proves(owner, phone, CodePurpose.login, code)).toBe(true);
});

it('sends no codes to hundreds of phones for the same caller', () => {
  const world = { clock: new Clock(() => 0) } as World;
  const phones = Array.from({ length: 300 }, (_, i) => `${13800000000 + i}`);
  expect(phones.filter((each) => maySend({ world, address: '10.0.0.3' }, each))).toHaveLength(100);
});
