import { type IncomingHttpHeaders, request } from 'node:http';

interface Reply {
  status?: number;
  headers: IncomingHttpHeaders;
  /** The body as it was sent, compressed or not. */
  body: Buffer;
}

/** Makes a plain HTTP call. Unlike `fetch` it doesn't change the path, and can send any header. */
export function call(
  port: number,
  path: string,
  { method = 'GET', headers = {}, body }: { method?: string; headers?: Record<string, string>; body?: string } = {},
): Promise<Reply> {
  return new Promise((resolve, reject) => {
    const sent = request({ port, path, method, headers }, async (response) => {
      const chunks = await response.toArray();
      resolve({ status: response.statusCode, headers: response.headers, body: Buffer.concat(chunks) });
    });
    sent.on('error', reject);
    sent.end(body);
  });
}

/** Gives the director an order. */
export async function direct(port: number, command: string, order: object, headers = {}): Promise<{ status?: number; reply: string }> {
  const { status, body } = await call(port, `/director/${command}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', ...headers },
    body: JSON.stringify(order),
  });
  return { status, reply: String(body) };
}

/** Returns a player's account, after changing it if `change` has something to merge into it. The server's director must be on. */
export async function accountOf(port: number, who: string, change: { profile?: object; features?: object } = {}) {
  return JSON.parse((await direct(port, 'account', { who, ...change })).reply);
}
