import { type ChildProcess, spawn } from 'node:child_process';
import { on, once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import { onTestFinished } from 'vitest';
import { WebSocket } from 'ws';
import type { VisitedPage } from '../tools/visitor';

/** What a browser can be told, in a protocol of its own. */
interface Remote {
  resize(width: number, height: number): Promise<unknown>;
  open(url: string): Promise<unknown>;
  /** Returns the text that the expression's promise resolves to. */
  run(expression: string): Promise<string>;
  /** Moves the mouse and presses its button. */
  point(actions: object[]): Promise<unknown>;
  /** Returns the page's picture as PNG, in Base64. */
  look(): Promise<string>;
}

const size = { width: 667, height: 375 };

/**
 * A page in Firefox or WebKit, for one test. Playwright-core can only drive builds of its own, so the browsers that Linux distributions ship
 * are driven here. They need a screen, because without one they have no WebGL; nobody sees it.
 */
export class OtherBrowser implements VisitedPage {
  readonly mouse = {
    move: (x: number, y: number) => this.point({ type: 'pointerMove', x: Math.round(x), y: Math.round(y) }),
    down: () => this.point({ type: 'pointerDown', button: 0 }),
    up: () => this.point({ type: 'pointerUp', button: 0 }),
    click: async (x: number, y: number) => {
      await this.mouse.move(x, y);
      await this.mouse.down();
      await this.mouse.up();
    },
  };

  private constructor(private readonly remote: Remote) {}

  static async open(name: 'Firefox' | 'WebKit', url: string): Promise<OtherBrowser> {
    const display = `:${await says(start('Xvfb', ['-displayfd', '1']), /^(\d+)\n/m)}`;
    const remote = await (name === 'Firefox' ? firefox(display) : webkit(display));
    await remote.resize(size.width, size.height);
    await remote.open(url);
    return new OtherBrowser(remote);
  }

  readonly evaluate: Page['evaluate'] = async (script: unknown, argument?: unknown) => {
    const call = `(${script})(${JSON.stringify(argument)})`;
    return JSON.parse(await this.remote.run(`(async () => JSON.stringify({ result: await ${call} }))()`)).result;
  };

  async waitForFunction(...[test, argument, { timeout }]: Parameters<VisitedPage['waitForFunction']>): Promise<void> {
    const end = Date.now() + timeout;
    while (!(await this.evaluate(test, argument))) {
      if (Date.now() > end) throw new Error('it took too long');
      await this.waitForTimeout(50);
    }
  }

  waitForTimeout(milliseconds: number): Promise<void> {
    return sleep(milliseconds);
  }

  viewportSize() {
    return size;
  }

  async screenshot(): Promise<Buffer> {
    return Buffer.from(await this.remote.look(), 'base64');
  }

  private async point(action: object): Promise<void> {
    await this.remote.point([{ type: 'pointer', id: 'mouse', actions: [action] }]);
  }
}

/** Firefox understands WebDriver BiDi by itself. */
async function firefox(display: string): Promise<Remote> {
  const profile = mkdtempSync(join(tmpdir(), 'firefox-'));
  onTestFinished(() => rmSync(profile, { recursive: true, force: true }));
  const browser = start('firefox', ['--profile', profile, '--remote-debugging-port=0', 'about:blank'], display);
  const socket = new WebSocket(`${await says(browser, /listening on (ws:\S+)/)}/session`);
  await once(socket, 'open');
  let last = 0;
  const send = async (method: string, params: object) => {
    const id = ++last;
    const answers = on(socket, 'message', { close: ['close'] });
    socket.send(JSON.stringify({ id, method, params }));
    for await (const [data] of answers) {
      const answer = JSON.parse(data);
      if (answer.id !== id) continue;
      if (answer.error) throw new Error(`${method}: ${answer.message}`);
      return answer.result;
    }
    throw new Error('Firefox has ended');
  };
  await send('session.new', { capabilities: {} });
  const { context } = (await send('browsingContext.getTree', {})).contexts[0];
  return {
    resize: (width, height) => send('browsingContext.setViewport', { context, viewport: { width, height } }),
    open: (url) => send('browsingContext.navigate', { context, url, wait: 'complete' }),
    run: async (expression) => {
      const { result, exceptionDetails } = await send('script.evaluate', { expression, target: { context }, awaitPromise: true });
      if (exceptionDetails) throw new Error(exceptionDetails.text);
      return result.value;
    },
    point: (actions) => send('input.performActions', { context, actions }),
    look: async () => (await send('browsingContext.captureScreenshot', { context })).data,
  };
}

/** WebKit has a separate driver, which understands the older WebDriver. */
async function webkit(display: string): Promise<Remote> {
  const free = createServer().listen(0);
  await once(free, 'listening');
  const { port } = free.address() as { port: number };
  free.close();
  start('WebKitWebDriver', [`--port=${port}`], display);
  const driver = `http://127.0.0.1:${port}`;
  while (!(await fetch(`${driver}/status`).catch(() => null))) await sleep(50);
  let session = '/session';
  const send = async (command: string, body?: object) => {
    const reply = await fetch(driver + session + command, { method: body ? 'POST' : 'GET', body: JSON.stringify(body) });
    const { value } = await reply.json();
    if (!reply.ok) throw new Error(`${command}: ${value.message}`);
    return value;
  };
  session += `/${(await send('', { capabilities: {} })).sessionId}`;
  const run = (expression: string) => send('/execute/sync', { script: `return ${expression}`, args: [] });
  return {
    async resize(width, height) {
      await send('/window/rect', { width, height });
      // A part of the window is taken by its bars.
      await send('/window/rect', { width, height: 2 * height - (await run('innerHeight')) });
    },
    open: (url) => send('/url', { url }),
    run,
    point: (actions) => send('/actions', { actions }),
    look: () => send('/screenshot'),
  };
}

/** Starts a program that draws without the graphics card, and ends it after the test. */
function start(command: string, args: string[], display?: string): ChildProcess {
  const env = { ...process.env, DISPLAY: display, GDK_BACKEND: 'x11', LIBGL_ALWAYS_SOFTWARE: '1' };
  const program = spawn(command, args, { env, stdio: ['ignore', 'pipe', 'pipe'] });
  // A program would stop if nobody read what it prints.
  for (const stream of [program.stdout, program.stderr]) stream.resume();
  onTestFinished(async () => {
    if (program.kill()) await once(program, 'exit');
  });
  return program;
}

/** Waits until a program prints something, and returns what the pattern's brackets hold. */
function says(program: ChildProcess, pattern: RegExp): Promise<string> {
  return new Promise((resolve, reject) => {
    let printed = '';
    for (const stream of [program.stdout, program.stderr]) {
      stream?.on('data', (data) => {
        printed += data;
        const found = pattern.exec(printed)?.[1];
        if (found) resolve(found);
      });
    }
    program.once('exit', () => reject(new Error(`${program.spawnfile} has ended: ${printed}`)));
  });
}
