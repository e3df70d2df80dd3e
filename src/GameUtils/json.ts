import { report } from '#engine/report';

const strings = /("(?:[^"\\]|\\.)*")|'((?:[^'\\]|\\.)*)'|\/\*[\s\S]*?\*\/|\/\/[^\n]*/g;

/**
 * Parses JSON that was written by hand: comments and single quotes are allowed. An empty text gives an empty array. The caller decides
 * which type the result has.
 */
export function decode<Value = unknown>(text = ''): Value {
  const strict = text.replace(strings, (_all, double?: string, single?: string) => double ?? (single === undefined ? ' ' : quoted(single)));
  return strict.trim() === '' ? ([] as Value) : JSON.parse(strict);
}

function quoted(single: string): string {
  return `"${single.replace(/\\.|"/g, (found) => (found === '"' ? '\\"' : found === "\\'" ? "'" : found))}"`;
}

/**
 * Parses a record. If that fails, the error is reported and null is returned. Some servers send numbers as texts, and an empty record as an
 * empty list.
 */
export function readRecord(text: string, what: string): Record<string, unknown> | null {
  try {
    const value = decodeNumbers(text);
    if (Array.isArray(value) && value.length === 0) return {};
    if (typeof value === 'object' && value !== null && !Array.isArray(value)) return value as Record<string, unknown>;
    throw new Error('the text contains no record');
  } catch (error) {
    report(error, what);
    return null;
  }
}

/** Like `decode`, for servers that may send numbers as texts. */
export const decodeNumbers = <Value = unknown>(text?: string): Value => withNumbers(decode(text)) as Value;

/** Turns all texts that are numbers into numbers, also those in lists and records. `String` turns each of them back into the same text. */
function withNumbers(value: unknown): unknown {
  if (typeof value === 'string') {
    const number = Number(value);
    return Number.isFinite(number) && String(number) === value ? number : value;
  }
  if (Array.isArray(value)) return value.map(withNumbers);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, member]) => [key, withNumbers(member)]));
}
