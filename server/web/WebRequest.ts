import type { World } from '../World';

/** What a handler of the web backend learns about a call. */
export interface WebRequest {
  path: string;
  /** Of the caller's machine. */
  address: string;
  /** Scheme and host under which the caller reaches this server, for addresses in answers. */
  origin: string;
  query: Record<string, string>;
  /** The posted JSON object or form; empty for a GET. */
  body: Record<string, unknown>;
}

export type WebHandler = (request: WebRequest, world: World) => unknown;
