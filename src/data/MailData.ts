import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import { mailStates } from '#rules/states';

type Reply<Name extends 'MailInfoResp' | 'ReadMail' | 'DeleteMail' | 'AttachMail'> = ResponseOf<Name>;

/** A mail as the server lists it, and once it has been read with what is in it. */
export type Mail = Reply<'MailInfoResp'>['MailInfo'][number] & { Info?: Reply<'ReadMail'> };

/** Letters from players, and mails from the game. */
export const MailPage = { player: 1, system: 2 } as const;
export type MailPage = (typeof MailPage)[keyof typeof MailPage];

/** An answer to a letter, or a new one. */
export const LetterKind = { Reply: 1, Private: 2 } as const;
export type LetterKind = (typeof LetterKind)[keyof typeof LetterKind];

/** Stands for all mails, in requests and answers. */
export const allMails = -1;
const { read, claimed } = mailStates;

let lists: Record<MailPage, readonly Mail[]> = { 1: [], 2: [] };
/** What follows the answer to a request from outside. Of several the last one counts. */
let pending: (() => void) | null = null;

/** The player's mails as long as their window is open. It hands over the answers, of which each changes the lists. */
export const MailData = {
  getMailInfo: (page: MailPage) => lists[page],
  getMailMsg: (page: MailPage, id: number) => lists[page].find(({ MailID }) => MailID === id),

  clearMailInfo(): void {
    lists = { 1: [], 2: [] };
    pending = null;
  },

  /** Something in it hasn't been fetched. */
  hasReward: ({ Attach, Status = 0 }: Mail) => Attach === true && Status < claimed,
  isMailReward: () => lists[MailPage.system].some(MailData.hasReward),

  mailInfoResp({ MailInfo }: Reply<'MailInfoResp'>, page: MailPage): void {
    lists[page] = MailInfo;
  },

  readMailResp(reply: Reply<'ReadMail'>): void {
    change(MailPage.system, [reply.MailID], { Status: reply.Status ?? 0, Info: reply });
  },

  onDeletePrivteMailResp(): void {
    lists[MailPage.player] = [];
  },

  onDeleteMailResp({ MailID }: Reply<'DeleteMail'>): void {
    lists[MailPage.system] = lists[MailPage.system].filter((mail) => MailID !== allMails && mail.MailID !== MailID);
    goOn();
  },

  onAttachMailResp({ MailID }: Reply<'AttachMail'>): void {
    change(MailPage.system, MailID, { Status: claimed });
    goOn();
  },

  /** A letter has been sent. */
  privateMailInfo(id: number, kind: LetterKind): void {
    if (kind === LetterKind.Reply) change(MailPage.player, [id], { Status: read });
  },

  // Requests for shells and pages outside. The mail window asks by itself, and hands over their answers as well.
  sendMailInfoReq: (page: MailPage) => SocketMananger.send(page === MailPage.player ? 'PrivateMailInfo' : 'MailInfoResp'),
  sendReadMailReq: (MailID: number) => SocketMananger.send('ReadMail', { MailID }),
  doDeletePrivteMail: () => SocketMananger.send('DeletePrivateMail'),
  doReqDeleteMail: (MailID: number, done?: () => void) => ask('DeleteMail', MailID, done),
  doReqAttachMail: (MailID: number, done?: () => void) => ask('AttachMail', MailID, done),
  /** `id`: the letter that is answered, or whom a new one goes to. */
  sendPrivateMail(id: number, Content: string, kind: LetterKind): void {
    const isReply = kind === LetterKind.Reply;
    SocketMananger.send('SendLetterReq', { ToUser: isReply ? 0 : id, Content, ReplyID: isReply ? id : 0 });
  },
};

function ask(request: 'DeleteMail' | 'AttachMail', MailID: number, done: (() => void) | null = null): void {
  pending = done;
  SocketMananger.send(request, { MailID });
}

function goOn(): void {
  const done = pending;
  pending = null;
  done?.();
}

/** What was read before tells the new state as well. */
function change(page: MailPage, ids: readonly (number | undefined)[], news: Partial<Mail> & { Status: number }): void {
  lists[page] = lists[page].map((mail) => {
    if (!ids.includes(mail.MailID)) return mail;
    const Info = news.Info ?? mail.Info;
    return { ...mail, ...news, ...(Info ? { Info: { ...Info, Status: news.Status } } : {}) };
  });
}
