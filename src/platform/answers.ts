import { HttpManager } from '#network/http/HttpManager';

export type Fields = Record<string, unknown>;

/** The record that an HTTP answer holds; null when it failed or is none. */
export function readAnswer(text: string): Fields | null {
  if (text === HttpManager.failed) return null;
  try {
    const answer: unknown = JSON.parse(text);
    return isRecord(answer) ? answer : null;
  } catch {
    return null;
  }
}

/** What an order's answer tells of the order; null when nothing was ordered. */
export function dataOf({ data }: Fields): Fields | null {
  return isRecord(data) ? data : null;
}

/** The page where an order is paid for, in the words of the chat app's payment or of others. One that names no page is none. */
export function payPageOf(text: string, way: 'chat' | 'purse'): string | null {
  const answer = readAnswer(text);
  const page = answer && (way === 'chat' ? dataOf(answer)?.mweb_url : answer.data);
  return typeof page === 'string' && page ? page : null;
}

const isRecord = (value: unknown): value is Fields => typeof value === 'object' && value !== null && !Array.isArray(value);

/** How a channel's page calls a player; empty for what is no name. Without one of their own all would share one account. */
export const nameOf = (user: unknown): string => (typeof user === 'string' || Number.isFinite(user) ? String(user) : '');
