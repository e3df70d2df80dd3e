import type { TextKey } from '#cache/names';

/** Messages for players who haven't logged in yet. */
export const notices = [
  { title: 'notice_welcome', content: 'notice_welcome_text' },
  { title: 'notice_account', content: 'notice_account_text' },
  { title: 'notice_fair', content: 'notice_fair_text' },
] as const satisfies readonly { title: TextKey; content: TextKey }[];
