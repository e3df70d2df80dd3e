const strings = /("(?:[^"\\]|\\.)*")|'((?:[^'\\]|\\.)*)'|\/\*[\s\S]*?\*\/|\/\/[^\n]*/g;

/** JSON as people write it by hand: with comments, and also with single quotes. An empty text is an empty list. */
export function decode(text: string): unknown {
  const strict = text.replace(strings, (_all, double?: string, single?: string) => double ?? (single === undefined ? ' ' : quoted(single)));
  return strict.trim() === '' ? [] : JSON.parse(strict);
}

function quoted(single: string): string {
  return `"${single.replace(/\\.|"/g, (found) => (found === '"' ? '\\"' : found === "\\'" ? "'" : found))}"`;
}
