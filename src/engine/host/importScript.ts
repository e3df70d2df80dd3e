import { isForeign } from './fetchFile';

/** Firefox never loads a script again that it once couldn't load. */
const triesOnce = /firefox/i.test(globalThis.navigator?.userAgent);
/** Whether an import has failed. Safari then also needs the files in its cache before it tries again. */
let hasFailed = false;
/** Files that the browser has, or is loading. */
const brought = new Map<string, Promise<void>>();

/**
 * Imports a script that needs these files. Where the browser would remember a failure, the files are fetched first. Without this, a window
 * that was opened while the connection was lost could never be opened again.
 */
export async function importScript<Script>(run: () => Promise<Script>, files: readonly string[] = []): Promise<Script> {
  try {
    if (triesOnce || hasFailed) await Promise.all(files.map(bring));
    const script = await run();
    // The server may have replaced them by a newer version, but the browser needs them no more.
    for (const file of files) brought.set(file, Promise.resolve());
    return script;
  } catch (error) {
    hasFailed = true;
    throw error;
  }
}

function bring(file: string): Promise<void> {
  const coming = brought.get(file) ?? load(file);
  brought.set(file, coming);
  coming.catch(() => brought.delete(file));
  return coming;
}

async function load(file: string): Promise<void> {
  const answer = await fetch(`/${file}`, { cache: hasFailed ? 'no-cache' : 'default' });
  if (!answer.ok || isForeign(answer)) throw new Error(`${file}: ${answer.status}`);
  await answer.blob();
}
