/*
 * Collects a request's body under two limits and turns it into an object of fields, choosing the
 * parser by the content type. Whatever it refuses is thrown as an HttpError, which carries the
 * status of the answer.
 */
import type { IncomingMessage } from 'node:http';
import { limits } from '../limits';
import { HttpError } from './HttpError';

/** Reads the fields of a posted JSON object or form. */
export async function readBody(request: IncomingMessage): Promise<Record<string, unknown>> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request) {
    size += chunk.length;
    // Checked before the piece is kept, so that a body over the limit is refused without being
    // read to its end.
    if (size > limits.postedBytes) throw new HttpError(413, `the body has more than ${limits.postedBytes} bytes`);
    if (chunks.push(chunk) > limits.pieces) throw new HttpError(413, `the body comes in more than ${limits.pieces} pieces`);
  }
  const text = Buffer.concat(chunks).toString();
  // This comes before the look at the type, so a call without a body, such as a plain GET, needs
  // no Content-Type.
  if (!text) return {};
  const type = request.headers['content-type']?.split(';')[0]?.trim().toLowerCase();
  // All values are strings here, and of fields with the same name the last one stays.
  if (type === 'application/x-www-form-urlencoded') return Object.fromEntries(new URLSearchParams(text));
  if (type === 'application/json') return parseObject(text);
  throw new HttpError(415, `the body is neither JSON nor a form: ${type}`);
}

function parseObject(text: string): Record<string, unknown> {
  let value: unknown;
  try {
    value = JSON.parse(text);
  } catch (fault) {
    throw new HttpError(400, `broken JSON: ${(fault as Error).message}`);
  }
  // For null and arrays typeof also gives "object", so both are excluded by name.
  if (typeof value !== 'object' || value === null || Array.isArray(value)) throw new HttpError(400, 'a JSON object is expected');
  return value as Record<string, unknown>;
}
