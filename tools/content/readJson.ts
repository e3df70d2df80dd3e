import { readFileSync } from 'node:fs';

/** Parses a JSON file. If it has a fault, the error names the line. */
export function readJson(file: string): unknown {
  const text = readFileSync(file, 'utf8');
  try {
    return JSON.parse(text);
  } catch (error) {
    const { message } = error as Error;
    const position = /position (\d+)/.exec(message)?.[1];
    const line = position ? text.slice(0, Number(position)).split('\n').length : text.split('\n').length;
    throw new Error(`line ${line}: ${message}`);
  }
}
