/*
 * Answers the clients' requests about mails and letters, and greets new players with a mail. The
 * handlers work on the box that `mailbox` returns: they change it in place, answer, and then call
 * `tellMails`, which works out the red point from the new state. That call therefore has to come
 * after the change. Rewards leave a mail through `give`, once its status says that they are
 * claimed.
 */
import { ErrorCodeType } from '#proto/ErrorCodeType';
import type { Draft, ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { kept } from '../../accounts/Account';
import { timeOf } from '../../days';
import type { Feature } from '../../Feature';
import { give } from '../../give';
import type { Player } from '../../Player';
import { Refusal } from '../../Refusal';
import { regularOf } from '../../room/robots/regulars';
import { table } from '../../tables';
import { claimed, findMails, hasAwards, type Mail, mailbox, read, sendLetter, sendMail, tellMails, unread } from './mails';

/**
 * Clients send this instead of a mail's id to claim or delete all mails at once.
 */
const all = -1;
/** The most mails in a list. Players who never claim what is in them may have more. */
const listed = 500;
/** The most characters in a letter. Clients have the same limit. */
const longest = 60;
/** The VIP level from which on players may write letters. Clients have the same limit. */
const vipToWrite = 1;

/**
 * Kept with the account, so the welcome mail is sent once and not each day.
 */
const greeted = kept('welcomeMail', () => ({ sent: false }));

/** Mails from the game, which may contain rewards, and letters between players. */
export default {
  cameToday(player) {
    const { account } = player;
    const mine = greeted(account);
    if (!mine.sent) {
      mine.sent = true;
      sendMail(player, {
        title: 'mail_welcome',
        text: 'mail_welcome_text',
        textParams: [account.profile.NickName ?? ''],
        awards: [
          [ItemId.Gold, 5000],
          [ItemId.Lock, 3],
        ],
      });
    }
    // Mails that came while the player was away get their time of finding here, and from then on
    // the days until they expire count.
    findMails(player);
    tellMails(player);
  },
  messages: {
    // The latest come first, so the oldest are cut off. They stay in the box and can still be
    // claimed.
    MailInfoResp: (player) => ({ MailInfo: boxOf(player).mails.slice(0, listed).map(rowOf) }),
    PrivateMailInfo(player) {
      const { letters } = boxOf(player);
      // Has to happen before `tellMails`, which counts letters that are neither seen nor answered
      // as news.
      for (const letter of letters) letter.seen = true;
      tellMails(player);
      const MailInfo = letters.map(({ id, sent, name, text, answered }) => ({
        MailID: id,
        From: name,
        Content: text,
        InsertTime: timeOf(sent),
        Status: Number(answered),
      }));
      return { MailInfo };
    },
    ReadMail(player, { MailID }) {
      const mail = boxOf(player).mails.find(({ id }) => id === MailID);
      if (!mail) throw new Refusal(ErrorCodeType.Retry);
      // A claimed mail must keep its status. If it went back to read, its rewards could be claimed
      // again.
      if (mail.status === unread) mail.status = read;
      const { status: Status, text: Content, textParams: ContentFromat, awards: Attach } = mail;
      player.send('ReadMail', { MailID, Status, Content, ContentFromat, Attach });
      tellMails(player);
    },
    AttachMail(player, { MailID }) {
      // Mails without rewards and those already claimed aren't due, so a repeated request ends in
      // the refusal below.
      const due = boxOf(player).mails.filter((mail) => hasAwards(mail) && (MailID === all || mail.id === MailID));
      if (due.length === 0) throw new Refusal(ErrorCodeType.Happy_Bomb_Got);
      for (const mail of due) mail.status = claimed;
      const awards = due.flatMap((mail) => mail.awards);
      const { Info } = give(
        player,
        awards.map(({ ID, Counts, Expire }) => [ID, Counts, Expire] as const),
      );
      // `Attach` has what the player got, with the moments when items expire; `CfgAttach` has the
      // rewards as the mails state them, with durations.
      player.send('AttachMail', { MailID: due.map(({ id }) => id), Attach: Info, CfgAttach: awards });
      tellMails(player);
    },
    DeleteMail(player, { MailID }) {
      // With a single id the mail goes even if it has unclaimed rewards.
      const box = boxOf(player);
      // If all mails are deleted at once, those with rewards are kept: one may have come after the player has looked.
      box.mails = box.mails.filter((mail) => (MailID === all ? hasAwards(mail) : mail.id !== MailID));
      player.send('DeleteMail', { MailID });
      tellMails(player);
    },
    DeletePrivateMail(player) {
      boxOf(player).letters = [];
      player.send('DeletePrivateMail');
      tellMails(player);
    },
    SendLetterReq(player, { ToUser = 0, Content = '', ReplyID = 0 }) {
      const { account, world, clock } = player;
      // Blanks are joined and trimmed before the cut, so they don't use up the limit: '  Ahoy
      // all ' counts as 8 characters.
      const text = Content.replace(/\s+/g, ' ').trim().slice(0, longest);
      const answered = boxOf(player).letters.find(({ id }) => id === ReplyID);
      // An answer goes to the author of the letter, whatever `ToUser` says. If no letter has that
      // id, `ToUser` counts.
      const receiver = answered?.from ?? ToUser;
      const robot = regularOf(receiver);
      const to = robot?.account ?? world.accounts.find(receiver);
      if (!text || !to || to === account) throw new Refusal(ErrorCodeType.Retry);
      if (account.profile.VipLevel < vipToWrite) throw new Refusal(ErrorCodeType.Vip_Min_Limit);
      // Compares the whole text, so a longer letter that merely contains an entry passes.
      if (table('CfgSensitive').includes(text)) throw new Refusal(ErrorCodeType.NickName_Spechars);
      // Letters to robots aren't stored anywhere.
      if (!robot) sendLetter(to, clock.now(), { from: account.id, name: account.profile.NickName ?? '', text });
      // Comes after all the refusals, so a letter stays open if its answer was turned down.
      if (answered) answered.answered = true;
      player.send('SendLetterReq');
      // Robots answer with a greeting, but only once.
      if (robot && !answered) {
        const greeting = player.dice.pick(robot.speaks.greetings) ?? '';
        // The greeting carries the robot's id as its author, so the player can answer it like any
        // other letter.
        sendLetter(account, clock.now(), { from: to.id, name: to.profile.NickName ?? '', text: greeting });
      }
    },
  },
} satisfies Feature;

/**
 * Drops what has expired before a handler sees the box.
 */
const boxOf = ({ account, clock }: Player) => mailbox(account, clock.now());

/**
 * The list leaves out the text, which `ReadMail` sends. `Attach` stays true after claiming; the
 * status tells the difference.
 */
function rowOf({ id, sent, status, title, titleParams, awards }: Mail): Draft<ResponseOf<'MailInfoResp'>['MailInfo'][number]> {
  return { MailID: id, Title: title, TitleFormat: titleParams, InsertTime: timeOf(sent), Status: status, Attach: awards.length > 0 };
}
