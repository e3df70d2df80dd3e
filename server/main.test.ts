import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createInterface } from 'node:readline';
import { fileURLToPath } from 'node:url';
import { expect, it, onTestFinished } from 'vitest';
import { startTestServer, temporaryFolder } from './testing/startTestServer';
import { Visitor } from './testing/Visitor';

/** The server as a command, in a process that can be killed. */
async function run(data: string): Promise<{ port: number; kill(): Promise<unknown> }> {
  const child = spawn(process.execPath, ['--import', 'tsx', fileURLToPath(new URL('./main.ts', import.meta.url)), '--data', data], {
    env: { ...process.env, PORT: '0', DIRECTOR: '1' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  onTestFinished(() => void child.kill('SIGKILL'));
  for await (const line of createInterface(child.stdout)) {
    const port = Number(/localhost:(\d+)/.exec(line)?.[1]);
    if (!port) continue;
    return {
      port,
      kill() {
        child.kill('SIGKILL');
        return once(child, 'exit');
      },
    };
  }
  throw new Error('the server ended');
}

it('keeps accounts when it is killed without warning', async () => {
  const data = temporaryFolder();
  const first = await run(data);
  const visitor = await Visitor.connect(first.port);
  visitor.send('LoginFastReq', { UniqueID: 'anna' });
  const record = await visitor.next('LoginFastReq');
  await first.kill();

  const { port } = await startTestServer({ data });
  const again = await Visitor.connect(port);
  again.send('LoginFastReq', { UniqueID: 'anna' });
  expect(await again.next('LoginFastReq')).toEqual({ ...record, IsNew: false });
}, 15000);
