import { renameSync, writeFileSync } from 'node:fs';

/** Whenever the server is killed, the file is the old one or the new one. */
export function replaceFile(file: string, text: string): void {
  writeFileSync(`${file}.new`, text, { mode: 0o600 });
  renameSync(`${file}.new`, file);
}
