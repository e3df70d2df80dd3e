/** What the connection needs of a WebSocket. */
export interface GameSocket {
  binaryType: string;
  onopen: (() => void) | null;
  onmessage: ((event: { data: unknown }) => void) | null;
  onerror: (() => void) | null;
  onclose: (() => void) | null;
  send(frame: Uint8Array<ArrayBuffer>): void;
  close(): void;
}

type Open = (url: string) => GameSocket;

const openWebSocket: Open = (url) => new WebSocket(url) as GameSocket;

let openSocket: Open = openWebSocket;

/** Where there is no WebSocket, and for tests. */
export function useSockets(next: Open = openWebSocket): void {
  openSocket = next;
}

/** One that was opened before it was needed, and what it has told since. */
let early: { url: string; socket: GameSocket; told: (() => void)[] } | null = null;

/** Begins the way to a server: whoever opens the line finds it half done, or done. */
export function openEarly(url: string): void {
  const socket = openSocket(url);
  const told: (() => void)[] = [];
  socket.binaryType = 'arraybuffer';
  socket.onopen = () => told.push(() => socket.onopen?.());
  socket.onmessage = (event) => told.push(() => socket.onmessage?.(event));
  socket.onclose = () => {
    if (early?.socket === socket) early = null;
  };
  early = { url, socket, told };
}

/** The early one or a new one. Whoever gets it sets its events at once, and then hears everything from the beginning. */
export function takeSocket(url: string): GameSocket {
  const ready = early;
  early = null;
  if (ready?.url !== url) {
    ready?.socket.close();
    return openSocket(url);
  }
  queueMicrotask(() => {
    for (const tell of ready.told) tell();
  });
  return ready.socket;
}
