import { writeFileSync } from 'node:fs';
import type { CDPSession, Page } from 'playwright-core';
import { nextFrames } from './frames';

/**
 * Lists the functions in which a page spends most of its time, without the functions that they call. Writes the whole profile to a file,
 * which the browser's developer tools can open.
 */
export async function hottest(page: Page, devtools: CDPSession, file: string, count = 40): Promise<string> {
  await devtools.send('Profiler.enable');
  await devtools.send('Profiler.setSamplingInterval', { interval: 100 });
  await devtools.send('Profiler.start');
  await nextFrames(page, devtools, 600);
  const { profile } = await devtools.send('Profiler.stop');
  writeFileSync(file, JSON.stringify(profile));
  const calls = new Map(
    profile.nodes.map(({ id, callFrame: { functionName, url, lineNumber } }) => [
      id,
      `${functionName || '?'} ${url.split('/').at(-1)}:${lineNumber + 1}`,
    ]),
  );
  const samples = new Map<string, number>();
  let all = 0;
  for (const id of profile.samples ?? []) {
    const call = calls.get(id) ?? '';
    if (/^\((idle|program|root)/.test(call)) continue;
    all++;
    samples.set(call, (samples.get(call) ?? 0) + 1);
  }
  const most = [...samples].sort((a, b) => b[1] - a[1]).slice(0, count);
  return most.map(([call, times]) => `${((times / all) * 100).toFixed(1).padStart(5)} %  ${call}`).join('\n');
}
