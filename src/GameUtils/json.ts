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
