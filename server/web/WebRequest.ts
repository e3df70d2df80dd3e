import type { World } from '../World';

/** A call of the web backend, as its handler sees it. */
export interface WebRequest {
  path: string;
  /** The address of the caller's machine. */
  address: string;
  /** The scheme and host under which the caller has reached this server. Answers use it for links. */
  origin: string;
  query: Record<string, string>;
  /** The fields of the posted JSON object or form. Empty for a GET. */
  body: Record<string, unknown>;
}

export type WebHandler = (request: WebRequest, world: World) => unknown;
