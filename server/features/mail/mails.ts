import type { TextKey } from '#cache/names';
import { ReddotModule } from '#proto/ReddotModule';
import { mailStates } from '#rules/states';
import { type Account, kept, type Someone } from '../../accounts/Account';
import type { Award } from '../../accounts/award';
import { type Gift, tellDuration, together } from '../../give';
import { type Player, playerOf } from '../../Player';
import { redPoint } from '../../redPoints';
import type { World } from '../../World';

export const { unread, read, claimed } = mailStates;
/**
 * For how many milliseconds mails are kept, and how many for each player. Mails with unclaimed rewards are always kept, because these may
 * have been paid for.
 */
const lasts = 15 * 24 * 3600_000;
const most = 100;
/** How many letters of the same writer are kept. So nobody can push out the letters of others by writing many. */
const mostOfOne = 20;

export interface Mail {
  id: number;
  sent: number;
  /** When the player was online for the first time after it was sent. Until then it is always kept. */
  found?: number;
  status: number;
  /** The title and the text, each with its parameters. */
  title: TextKey;
  titleParams?: string[];
  text: TextKey;
  textParams?: string[];
  /** Here `Expire` is for how many seconds an item lasts. */
  awards: Award[];
}

interface Letter {
  id: number;
  sent: number;
  /** The id of its author's account. */
  from: number;
  name: string;
  text: string;
  answered: boolean;
  /** Whether the player has looked at it. */
  seen?: boolean;
}

const boxes = kept('mails', () => ({ next: 1, mails: [] as Mail[], letters: [] as Letter[] }));

/** Whether a mail contains rewards that haven't been claimed yet. */
export const hasAwards = ({ status, awards }: Mail): boolean => status !== claimed && awards.length > 0;

/** A player's mails and letters, the latest first. */
export function mailbox(account: Account, now: number) {
  const box = boxes(account);
  const isMailKept = (mail: Mail) => hasAwards(mail) || (mail.found ?? now) + lasts > now;
  const isLetterKept = ({ sent }: Letter) => sent + lasts > now;
  if (!box.mails.every(isMailKept)) box.mails = box.mails.filter(isMailKept);
  if (!box.letters.every(isLetterKept)) box.letters = box.letters.filter(isLetterKept);
  return box;
}

/** To be called when the player logs in. From now on, new mails count as found. */
export function findMails({ account, clock }: Someone): void {
  for (const mail of boxes(account).mails) mail.found ??= clock.now();
}

/** Sends a player a mail from the game, which may contain rewards. The player may be away. */
export function sendMail(to: Someone, mail: Omit<Mail, 'id' | 'sent' | 'status' | 'awards'> & { awards?: readonly Gift[] }): void {
  // Even if the mail is about a day that the server has missed, it gets the present time, so that it is kept as long as others.
  const sent = to.clock.present();
  const box = mailbox(to.account, sent);
  const awards = tellDuration(together(mail.awards ?? [])).Info;
  const player = playerOf(to.account);
  const mails = [{ ...mail, awards, id: box.next++, sent, found: player && sent, status: unread }, ...box.mails];
  box.mails = mails.filter((one, place) => place < most || hasAwards(one));
  if (player) tellMails(player);
}

/** Mails what a player has won without being there to see it. */
export function mailAwards(
  world: World,
  account: Account,
  awards: readonly Award[],
  [title, text]: readonly [title: TextKey, text: TextKey],
  params: string[],
): void {
  if (awards.length === 0) return;
  const gifts = awards.map(({ ID, Counts, Expire }) => [ID, Counts, Expire ?? 0] as const);
  sendMail({ account, clock: world.clock }, { title, text, textParams: params, awards: gifts });
}

export function sendLetter(account: Account, now: number, letter: Pick<Letter, 'from' | 'name' | 'text'>): void {
  const box = mailbox(account, now);
  const tooOld = box.letters.filter(({ from }) => from === letter.from)[mostOfOne - 1];
  const others = box.letters.filter((one) => one !== tooOld);
  box.letters = [{ ...letter, id: box.next++, sent: now, answered: false }, ...others].slice(0, most);
  const reader = playerOf(account);
  if (reader) tellMails(reader);
}

/** Shows the red point of the mails as long as something is new. */
export function tellMails(player: Player): void {
  const { mails, letters } = mailbox(player.account, player.clock.now());
  const hasNews = mails.some((mail) => mail.status === unread || hasAwards(mail));
  redPoint(player, ReddotModule.M_Mail, hasNews || letters.some(({ answered, seen }) => !answered && !seen));
}
