import { decodeNumbers } from '#GameUtils/json';
import { HttpManager } from '#network/http/HttpManager';
import { alertTxt, clearWaiting, waiting } from '../navigation/overlays';

/**
 * Asks the web backend to do something, and shows its message to the player. Returns whether it was done. If there is no answer, the player
 * is told so and may try again. With `form` the request is a POST: passwords must only be sent this way.
 */
export async function askWeb(address: string, form?: Record<string, string>): Promise<boolean> {
  let answer = HttpManager.failed;
  const take = (text: string) => {
    answer = text;
  };
  waiting();
  await (form ? HttpManager.postMessage(address, form, take) : HttpManager.getMessage(address, take));
  clearWaiting();
  const { status, msg } = read(answer);
  alertTxt(String(msg ?? 'server_35') as string);
  return typeof status === 'number' && status !== 0;
}

/** Posts a record and returns the record in the answer. If there is none, it tells the player so and returns null. */
export async function postRecord(address: string, body: object): Promise<Record<string, unknown> | null> {
  let answer: Record<string, unknown> | null = null;
  waiting();
  await HttpManager.postJson(address, body, (text) => {
    answer = read(text);
  });
  clearWaiting();
  if (!answer) alertTxt('server_35');
  return answer;
}

function read(answer: string): Record<string, unknown> {
  try {
    return (decodeNumbers(answer) ?? {}) as Record<string, unknown>;
  } catch {
    return {};
  }
}
