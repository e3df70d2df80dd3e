import { once } from 'node:events';
import { type AddressInfo, connect, createServer, type Socket } from 'node:net';

/** The number of bytes that are sent at a time. */
const piece = 2048;
/** If so many bytes wait to be sent, the server has to pause. */
const most = 64 * 1024;

interface Pipe {
  from: Socket;
  to: Socket;
  waiting: Buffer[];
  /** Whether the server has closed the connection. */
  isOver: boolean;
}

/**
 * Opens a port that leads to another port of this machine like a slow connection. It sends `rate` bytes a second to the page, shared fairly
 * by all its connections, and an answer begins after `latency` milliseconds at the earliest. Returns the new port.
 */
export async function slowLine(port: number, rate: number, latency: number): Promise<{ port: number; close(): void }> {
  const pipes = new Set<Pipe>();
  let isFlowing = false;

  const flow = async () => {
    if (isFlowing) return;
    isFlowing = true;
    let free = performance.now();
    for (let busy = true; busy; ) {
      busy = false;
      for (const pipe of pipes) {
        const { from, to, waiting, isOver } = pipe;
        const next = waiting.shift();
        if (!next) {
          if (isOver) {
            pipes.delete(pipe);
            setTimeout(() => to.end(), latency);
          }
          continue;
        }
        busy = true;
        if (next.length > piece) waiting.unshift(next.subarray(piece));
        if (from.isPaused() && sizeOf(waiting) < most) from.resume();
        free = Math.max(free, performance.now() - 20) + (Math.min(next.length, piece) / rate) * 1000;
        const early = free - performance.now();
        if (early > 2) await new Promise((goOn) => setTimeout(goOn, early));
        setTimeout(() => to.writable && to.write(next.subarray(0, piece)), latency / 2);
      }
    }
    isFlowing = false;
  };

  const server = createServer({ noDelay: true }, (page) => {
    const own = connect({ port, noDelay: true });
    const pipe: Pipe = { from: own, to: page, waiting: [], isOver: false };
    pipes.add(pipe);
    page.on('data', (data) => setTimeout(() => own.writable && own.write(data), latency / 2));
    own.on('data', (data) => {
      pipe.waiting.push(data);
      if (sizeOf(pipe.waiting) > most) own.pause();
      void flow();
    });
    for (const socket of [page, own]) socket.on('error', () => {});
    page.on('close', () => {
      pipes.delete(pipe);
      own.destroy();
    });
    // What the server has sent before is still waiting.
    own.on('close', () => {
      pipe.isOver = true;
      void flow();
    });
  });
  server.listen(0, '127.0.0.1');
  await once(server, 'listening');
  return { port: (server.address() as AddressInfo).port, close: () => server.close() };
}

const sizeOf = (buffers: readonly Buffer[]) => buffers.reduce((sum, { length }) => sum + length, 0);
