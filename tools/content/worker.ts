import { relative } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { parentPort, workerData } from 'node:worker_threads';
import { renderPicture } from './renderPicture';

export type Job = { load: string } | { render: string; most: number | undefined };
export type Answer = { result: unknown } | { error: string };

process.setSourceMapsEnabled(true);

parentPort?.on('message', async (job: Job) => {
  try {
    if ('load' in job) {
      parentPort?.postMessage({ result: await load(job.load) } satisfies Answer);
    } else {
      const result = renderPicture(job.render, job.most);
      parentPort?.postMessage({ result } satisfies Answer, [result.pixels.buffer]);
    }
  } catch (error) {
    parentPort?.postMessage({ error: describe(error) } satisfies Answer);
  }
});

async function load(file: string): Promise<unknown> {
  const module: { default?: unknown } = await import(pathToFileURL(file).href);
  if (module.default === undefined) throw new Error('has no default export');
  return module.default;
}

/** The error's message, with the place in the project's code where it was thrown. */
function describe(error: unknown): string {
  if (!(error instanceof Error)) return String(error);
  const root: string = workerData.root;
  const place = error.stack
    ?.split('\n')
    .map((line) => /\(?((?:file:\/\/)?\/[^()]+?):(\d+):\d+\)?$/.exec(line))
    .find((match) => match && !match[1]?.includes('node_modules') && !match[1]?.includes('node:'));
  if (!place?.[1] || place[1].includes('/tools/content/')) return error.message;
  const file = place[1].startsWith('file:') ? fileURLToPath(place[1]) : place[1];
  return `${error.message} (${relative(root, file)}:${place[2]})`;
}
