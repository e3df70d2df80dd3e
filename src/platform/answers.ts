import { HttpManager } from '#network/http/HttpManager';

export type Fields = Record<string, unknown>;

/** Parses an HTTP answer. Returns null if the request has failed or the answer isn't an object. */
export function readAnswer(text: string): Fields | null {
  if (text === HttpManager.failed) return null;
  try {
    const answer: unknown = JSON.parse(text);
    return isRecord(answer) ? answer : null;
  } catch {
    return null;
  }
}

/** Whether the answer's status means success. Some servers send numbers as texts. */
export const succeeded = ({ status }: Fields): boolean => Number(status) === 1;

/** Returns the data of an order from the answer. Null means that nothing was ordered. Some servers send an empty list then. */
export function dataOf(answer: Fields, field = 'data'): Fields | null {
  const data = answer[field];
  return isRecord(data) ? data : null;
}

/**
 * Returns the page where an order is paid for. The chat app's payment and others name it differently. Returns null if the answer contains
 * no page.
 */
export function payPageOf(text: string, way: 'chat' | 'purse'): string | null {
  const answer = readAnswer(text);
  const page = answer && (way === 'chat' ? dataOf(answer)?.mweb_url : answer.data);
  return typeof page === 'string' && page ? page : null;
}

const isRecord = (value: unknown): value is Fields => typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * The channel's id of a player as a text. Returns "" if it isn't valid: such players must not log in, because they would all get the same
 * account.
 */
export const nameOf = (user: unknown): string => (typeof user === 'string' || Number.isFinite(user) ? String(user) : '');
