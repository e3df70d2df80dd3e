import { ReddotModule } from '#proto/ReddotModule';
import { mailStates } from '#rules/states';
import type { TextKey } from '../../../.cache/names';
import { type Account, kept, type Someone } from '../../accounts/Account';
import type { Award } from '../../accounts/award';
import { type Gift, tellDuration, together } from '../../give';
import { type Player, playerOf } from '../../Player';
import { redPoint } from '../../redPoints';

export const { unread, read, claimed } = mailStates;
/** Milliseconds after which mails are thrown away, and how many a player keeps. What is still to be fetched stays beyond both: it may have been paid for. */
const lasts = 15 * 24 * 3600_000;
const most = 100;
/** So many letters of one writer are kept: whoever floods a box throws out nobody else's. */
const mostOfOne = 20;

export interface Mail {
  id: number;
  sent: number;
  /** When its player was first there to find it. Until then it stays. */
  found?: number;
  status: number;
  /** With their parameters. */
  title: TextKey;
  titleParams?: string[];
  text: TextKey;
  textParams?: string[];
  /** `Expire`: how many seconds it lasts. */
  awards: Award[];
}

interface Letter {
  id: number;
  sent: number;
  /** Its author's account. */
  from: number;
  name: string;
  text: string;
  answered: boolean;
}

const boxes = kept('mails', () => ({ next: 1, mails: [] as Mail[], letters: [] as Letter[] }));

/** Something in it is still to be fetched. */
export const hasAwards = ({ status, awards }: Mail): boolean => status !== claimed && awards.length > 0;

/** What a player has got, the latest first. */
export function mailbox(account: Account, now: number) {
  const box = boxes(account);
  const isMailKept = (mail: Mail) => hasAwards(mail) || (mail.found ?? now) + lasts > now;
  const isLetterKept = ({ sent }: Letter) => sent + lasts > now;
  if (!box.mails.every(isMailKept)) box.mails = box.mails.filter(isMailKept);
  if (!box.letters.every(isLetterKept)) box.letters = box.letters.filter(isLetterKept);
  return box;
}

/** The player has come, and finds what was sent meanwhile. */
export function findMails({ account, clock }: Someone): void {
  for (const mail of boxes(account).mails) mail.found ??= clock.now();
}

/** Sends a player a mail from the game, with awards that wait in it. */
export function sendMail(to: Someone, mail: Omit<Mail, 'id' | 'sent' | 'status' | 'awards'> & { awards?: readonly Gift[] }): void {
  // Also one about a day that the server has missed comes now, and lasts as long as others.
  const sent = to.clock.present();
  const box = mailbox(to.account, sent);
  const awards = tellDuration(together(mail.awards ?? [])).Info;
  const found = playerOf(to.account) && sent;
  const mails = [{ ...mail, awards, id: box.next++, sent, found, status: unread }, ...box.mails];
  box.mails = mails.filter((one, place) => place < most || hasAwards(one));
}

export function sendLetter(account: Account, now: number, letter: Pick<Letter, 'from' | 'name' | 'text'>): void {
  const box = mailbox(account, now);
  const tooOld = box.letters.filter(({ from }) => from === letter.from)[mostOfOne - 1];
  const others = box.letters.filter((one) => one !== tooOld);
  box.letters = [{ ...letter, id: box.next++, sent: now, answered: false }, ...others].slice(0, most);
}

/** Lights the mail's red point while there is something new. */
export function tellMails(player: Player): void {
  const { mails, letters } = mailbox(player.account, player.clock.now());
  const hasNews = mails.some((mail) => mail.status === unread || hasAwards(mail));
  redPoint(player, ReddotModule.M_Mail, hasNews || letters.some(({ answered }) => !answered));
}
