import { renameSync, writeFileSync } from 'node:fs';

/** Replaces a file in one step: even if the server is killed meanwhile, there is always the whole old file or the whole new one. */
export function replaceFile(file: string, text: string): void {
  writeFileSync(`${file}.new`, text, { mode: 0o600 });
  renameSync(`${file}.new`, file);
}
