import type { TextKey } from '../.cache/names';

/** What players should know before they log in. */
export const notices = [
  { title: 'notice_welcome', content: 'notice_welcome_text' },
  { title: 'notice_account', content: 'notice_account_text' },
  { title: 'notice_fair', content: 'notice_fair_text' },
] as const satisfies readonly { title: TextKey; content: TextKey }[];
