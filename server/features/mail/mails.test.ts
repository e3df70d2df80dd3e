import { expect, it } from 'vitest';
import type { Account } from '../../accounts/Account';
import { Clock } from '../../Clock';
import { mailbox, sendMail } from './mails';

it('however many mails come, none goes whose award waits', () => {
  const account = { features: {} } as Account;
  const to = { account, clock: new Clock(() => 0) };
  const send = (title: string, coins: number) => sendMail(to, { title, text: '', awards: coins > 0 ? [[0, coins]] : [] });
  send('share', 200_000);
  for (let i = 0; i < 120; i++) send('present', 0);
  const { mails } = mailbox(account, 1);
  expect([mails.length, mails.at(-1)?.title]).toEqual([101, 'share']);
});
