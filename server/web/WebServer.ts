import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Socket } from 'node:net';
import { deviceCookie } from '#rules/deviceCookie';
import type { World } from '../World';
import { callerOf } from './callerOf';
import { HtmlPage } from './HtmlPage';
import { HttpError } from './HttpError';
import { hostName, isOwnPage } from './hosts';
import type { PageFiles } from './PageFiles';
import { readBody } from './readBody';
import type { WebHandler } from './WebRequest';

/** Answers HTTP calls: first those of the web backend, then those for files of the page. */
export class WebServer {
  /** The connections whose latest request hasn't been answered completely. */
  private readonly busy = new WeakSet<Socket>();

  constructor(
    private readonly world: World,
    /** The handlers by method and path, such as "GET /client/news". */
    private readonly handlers: ReadonlyMap<string, WebHandler>,
    private readonly page: PageFiles | undefined,
    /** Whether only this machine may call, and only under a name such as localhost. */
    private readonly onlyLocal: boolean,
  ) {}

  async answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const { socket } = request;
    // Browsers read an answer before they ask again on the same connection. Answers that nobody reads would fill the memory.
    if (this.busy.has(socket)) {
      socket.destroy();
      return;
    }
    this.busy.add(socket);
    response.once('close', () => this.busy.delete(socket));
    // Asked for now, because a request whose body is too long has lost its connection by the time it is refused.
    const address = callerOf(request);
    try {
      await this.route(request, response, address);
    } catch (fault) {
      const known = fault instanceof HttpError;
      const call = `${request.method} ${request.url?.split('?')[0]}`;
      if (known) this.world.logCall(address, `${call}: ${fault.message}`);
      else this.world.log(`${call}: ${(fault as Error).stack}`);
      response.writeHead(known ? fault.status : 500, { 'Content-Type': 'text/plain; charset=utf-8', Connection: 'close' });
      response.end(known ? fault.message : 'failed');
    }
  }

  /** Whether this caller may open the game's web socket. */
  mayCall(request: IncomingMessage): boolean {
    const refusal = this.refusalOf(request);
    if (refusal) this.world.logCall(callerOf(request), `connection refused: ${refusal}`);
    return !refusal;
  }

  private refusalOf({ headers: { host, origin } }: IncomingMessage): string | undefined {
    if (this.onlyLocal && hostName(host) !== 'localhost') return `only calls to localhost are answered, not to ${host}`;
    return isOwnPage(origin, host) ? undefined : `pages from ${origin} may not call this server`;
  }

  private async route(request: IncomingMessage, response: ServerResponse, address: string): Promise<void> {
    const { origin } = request.headers;
    const refusal = this.refusalOf(request);
    if (refusal) throw new HttpError(403, refusal);
    response.setHeader('Vary', 'Origin, Accept-Encoding');
    response.setHeader('X-Content-Type-Options', 'nosniff');
    if (origin) response.setHeader('Access-Control-Allow-Origin', origin);
    if (request.method === 'OPTIONS') {
      response.writeHead(204, { 'Access-Control-Allow-Methods': 'GET, POST', 'Access-Control-Allow-Headers': 'Content-Type' }).end();
      return;
    }

    const { pathname, searchParams } = parseUrl(request.url);
    const handler = this.handlers.get(`${request.method} ${pathname}`);
    if (handler) {
      const called = {
        path: pathname,
        address,
        origin: `${isSecure(request) ? 'https' : 'http'}://${request.headers.host}`,
        query: Object.fromEntries(searchParams),
      };
      const reply = await handler({ ...called, body: await readBody(request) }, this.world);
      const [type, text] = written(reply);
      keepDevice(request, response);
      response.writeHead(200, { 'Content-Type': type, 'Cache-Control': 'no-store' }).end(text);
      return;
    }
    const served = (request.method === 'GET' || request.method === 'HEAD') && (await this.page?.answer(pathname, request, response));
    if (!served) throw new HttpError(404, 'there is nothing at this address');
  }
}

/**
 * Sends the cookie with the device's id back. Safari deletes everything that a page has stored by itself if the player stays away for a week,
 * and a guest would lose the account. Cookies from the server stay. Only used for answers that no proxy may store for other players.
 */
function keepDevice(request: IncomingMessage, response: ServerResponse): void {
  const cookie = request.headers.cookie?.split('; ').find((one) => one.startsWith(`${deviceCookie}=`));
  const secure = isSecure(request) ? '; Secure' : '';
  if (cookie) response.setHeader('Set-Cookie', `${cookie}; Max-Age=${365 * 86_400}; Path=/; SameSite=Lax${secure}`);
}

/** Whether the caller uses https. Only a proxy can offer it. */
const isSecure = ({ headers }: IncomingMessage): boolean => headers['x-forwarded-proto'] === 'https';

function written(reply: unknown): [type: string, text: string] {
  if (reply instanceof HtmlPage) return ['text/html; charset=utf-8', reply.html];
  if (typeof reply === 'string') return ['text/plain; charset=utf-8', reply];
  return ['application/json', JSON.stringify(reply ?? {})];
}

/** Parses the path of a request. It is never taken for the address of another host, even if it begins with two slashes. */
function parseUrl(path = '/'): URL {
  if (!URL.canParse(`http://localhost${path}`)) throw new HttpError(400, 'the address is broken');
  return new URL(`http://localhost${path}`);
}
