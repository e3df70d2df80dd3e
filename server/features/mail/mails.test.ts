/*
 * Tests the rules for what stays in a mailbox, without a server: a bare account and a clock are
 * all that sending and reading need. Each test fills the box beyond a limit or moves the time past
 * one, then checks what `mailbox` still returns.
 */
import { expect, it } from 'vitest';
import type { TextKey } from '#cache/names';
import type { Account } from '../../accounts/Account';
import { Clock } from '../../Clock';
import { claimed, findMails, mailbox, sendLetter, sendMail } from './mails';

it('mails with unclaimed rewards stay, however many others come', () => {
  const account = { features: {} } as Account;
  const to = { account, clock: new Clock(() => 0) };
  const send = (title: TextKey, coins: number) => sendMail(to, { title, text: 'mail_gift_text', awards: coins > 0 ? [[0, coins]] : [] });
  send('mail_share', 200_000);
  for (let i = 0; i < 120; i++) send('mail_gift', 0);
  const { mails } = mailbox(account, 1);
  // The latest 100 mails stay, and behind them the oldest one, because of its coins: 101.
  expect([mails.length, mails.at(-1)?.title]).toEqual([101, 'mail_share']);
});

it('a mail is kept until its player comes, and two weeks longer, or until its rewards are claimed', () => {
  const account = { features: {} } as Account;
  const day = 24 * 3600_000;
  let today = 0;
  const who = { account, clock: new Clock(() => today * day) };
  // Also moves the clock of `who`, so `findMails` below runs on day 40.
  const countOn = (now: number) => {
    today = now;
    return mailbox(account, today * day).mails.length;
  };
  sendMail(who, { title: 'mail_gift', text: 'mail_gift_text' });
  sendMail(who, { title: 'mail_event', text: 'mail_event_text', awards: [[0, 1]] });
  expect(countOn(40)).toBe(2);
  findMails(who);
  // Found on day 40, a mail lasts until 40 + 15 = 55. On day 54 both are there; on day 55 just the
  // one with rewards.
  expect([countOn(54), countOn(55)]).toEqual([2, 1]);
  for (const mail of mailbox(account, today * day).mails) mail.status = claimed;
  expect(countOn(55)).toBe(0);
});

it('letters of others stay, however many letters one player writes', () => {
  const account = { features: {} } as Account;
  const write = (from: number, text: string) => sendLetter(account, 0, { from, name: '', text });
  write(1, 'see you tonight');
  // From the 21st letter on, each new one replaces the oldest of the same writer. So 20 of these
  // stay, plus the one by writer 1.
  for (let i = 0; i < 300; i++) write(2, `${i}`);
  const { letters } = mailbox(account, 1);
  expect([letters.length, letters[0]?.text, letters.at(-1)?.text]).toEqual([21, '299', 'see you tonight']);
});
