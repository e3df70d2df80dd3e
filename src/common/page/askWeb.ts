import { decode } from '#GameUtils/json';
import { HttpManager } from '#network/http/HttpManager';
import { alertTxt, clearWaiting, waiting } from '../navigation/overlays';

/**
 * Asks the web backend to do something, and shows what it says about it. True when it is done. Whoever gets no answer is
 * told, and may try again. With `form` that is posted: only so may a password travel.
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

/** Posts a record, and gives the one that comes back. Null, and a word to the player, when there is none. */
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
    return (decode(answer) ?? {}) as Record<string, unknown>;
  } catch {
    return {};
  }
}
