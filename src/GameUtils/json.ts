const strings = /("(?:[^"\\]|\\.)*")|'((?:[^'\\]|\\.)*)'|\/\*[\s\S]*?\*\/|\/\/[^\n]*/g;

/** JSON as people write it by hand: with comments, and also with single quotes. An empty text is an empty list. Who reads it says what is in it. */
export function decode<Value = unknown>(text = ''): Value {
  const strict = text.replace(strings, (_all, double?: string, single?: string) => double ?? (single === undefined ? ' ' : quoted(single)));
  return strict.trim() === '' ? ([] as Value) : JSON.parse(strict);
}

function quoted(single: string): string {
  return `"${single.replace(/\\.|"/g, (found) => (found === '"' ? '\\"' : found === "\\'" ? "'" : found))}"`;
}
