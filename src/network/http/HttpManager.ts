import { AppConfig } from '#cfg/AppConfig';
import { Cfg_Ver } from '#cfg/Cfg_Ver';
import { guarded } from '#engine/report';
import { consoleLog } from '#GameUtils/consoleLog';
import { Player } from '#GameUtils/ports/Player';
import { loggable } from '../loggable';

type Fields = Record<string, string | number | boolean>;
/** Milliseconds after which a request without an answer counts as failed. */
const patience = 15_000;

type Reply = (text: string, status: number) => void;

/** Simple HTTP requests. Addresses are never logged, because some contain a password. */
export const HttpManager = {
  /** The text that `getMessage` passes on if a request has failed. */
  failed: 'error_load_failed',

  /** Requests a text. `reply` is called exactly once, also after a failure. */
  async getMessage(url: string, reply: Reply): Promise<void> {
    const { status, text } = await call(url);
    guarded('HTTP reply', () => reply(status >= 200 && status <= 207 ? text : HttpManager.failed, status));
  },

  /** Sends a form. `reply` is only called if the request has succeeded and the answer is JSON. */
  postMessage(url: string, fields: Fields, reply?: Reply): Promise<void> {
    return post(url, 'application/x-www-form-urlencoded', HttpManager.ObjToStr(fields), (text, status) => {
      consoleLog('response..', loggable(JSON.parse(text)));
      reply?.(text, status);
    });
  },

  /** Like `postMessage`, but sends JSON. */
  postJson(url: string, body: object, reply?: Reply): Promise<void> {
    return post(url, 'application/json', JSON.stringify(body), reply);
  },

  /**
   * Encodes fields as a form. Commas, colons, slashes and the like stay as they are, because the pages and apps of some channels may read
   * the values without decoding them.
   */
  ObjToStr(fields: Fields = {}): string {
    return Object.entries(fields)
      .map((pair) => pair.map((text) => encodeURI(String(text)).replace(/[&=+#]/g, encodeURIComponent)).join('='))
      .join('&');
  },

  /** Reports an error to the web backend. */
  ossUpLoadError(report: unknown): Promise<void> {
    console.log('===========上传日志信息=====');
    const { APP_CHANEL, APP_RELEASE_CODE } = AppConfig.release;
    const key = `h5_${APP_CHANEL}_${Player.id()}`;
    return HttpManager.postMessage(Cfg_Ver.ERROR_OSS_LOG(), { key, msg: JSON.stringify(report), version: APP_RELEASE_CODE });
  },
};

async function post(url: string, type: string, body: string, reply?: Reply): Promise<void> {
  const { status, text } = await call(url, { method: 'POST', headers: { 'Content-type': type }, body });
  if (status === 200 && isJson(text)) guarded('HTTP reply', () => reply?.(text, status));
}

/** Sends a request. The status is 0 if no complete answer has come. */
async function call(url: string, init?: RequestInit): Promise<{ status: number; text: string }> {
  try {
    // Without "no-cache", browsers may keep a static file, such as the list of notices, for days without asking the server for a newer one.
    const response = await fetch(url, { ...init, cache: 'no-cache', signal: AbortSignal.timeout(patience) });
    return { status: response.status, text: await response.text() };
  } catch {
    return { status: 0, text: '' };
  }
}

function isJson(text: string): boolean {
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
}
