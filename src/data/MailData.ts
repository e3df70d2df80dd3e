import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import { mailStates } from '#rules/states';

type Reply<Name extends 'MailInfoResp' | 'ReadMail' | 'DeleteMail' | 'AttachMail'> = ResponseOf<Name>;

/** A mail in the server's list. `Info` is its content, once it has been read. */
export type Mail = Reply<'MailInfoResp'>['MailInfo'][number] & { Info?: Reply<'ReadMail'> };

/** The two pages: letters from other players, and mails from the game. */
export const MailPage = { player: 1, system: 2 } as const;
export type MailPage = (typeof MailPage)[keyof typeof MailPage];

/** An answer to a letter, or a new letter. */
export const LetterKind = { Reply: 1, Private: 2 } as const;
export type LetterKind = (typeof LetterKind)[keyof typeof LetterKind];

/** Stands for all mails in requests and answers. */
export const allMails = -1;
const { read, claimed } = mailStates;

let lists: Record<MailPage, readonly Mail[]> = { 1: [], 2: [] };
/** Called after the answer to a request from outside of this repository. If there are several, only the last one is called. */
let pending: (() => void) | null = null;

/** The player's mails while their window is open. The window passes on the server's answers, which change these lists. */
export const MailData = {
  getMailInfo: (page: MailPage) => lists[page],
  getMailMsg: (page: MailPage, id: number) => lists[page].find(({ MailID }) => MailID === id),

  clearMailInfo(): void {
    lists = { 1: [], 2: [] };
    pending = null;
  },

  /** Whether a mail contains something that the player hasn't claimed. */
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

  /** Called when a letter has been sent. */
  privateMailInfo(id: number, kind: LetterKind): void {
    if (kind === LetterKind.Reply) change(MailPage.player, [id], { Status: read });
  },

  // Requests for shells and pages outside of this repository. The mail window sends its own requests, but passes on the answers to these,
  // too.
  sendMailInfoReq: (page: MailPage) => SocketMananger.send(page === MailPage.player ? 'PrivateMailInfo' : 'MailInfoResp'),
  sendReadMailReq: (MailID: number) => SocketMananger.send('ReadMail', { MailID }),
  doDeletePrivteMail: () => SocketMananger.send('DeletePrivateMail'),
  doReqDeleteMail: (MailID: number, done?: () => void) => ask('DeleteMail', MailID, done),
  doReqAttachMail: (MailID: number, done?: () => void) => ask('AttachMail', MailID, done),
  /** `id` is the letter to answer, or the player who gets a new letter. */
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

/** Changes some mails of a page. The new state also goes into the content of mails that were read before. */
function change(page: MailPage, ids: readonly (number | undefined)[], news: Partial<Mail> & { Status: number }): void {
  lists[page] = lists[page].map((mail) => {
    if (!ids.includes(mail.MailID)) return mail;
    const Info = news.Info ?? mail.Info;
    return { ...mail, ...news, ...(Info ? { Info: { ...Info, Status: news.Status } } : {}) };
  });
}
