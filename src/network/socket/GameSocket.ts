/** The members of a WebSocket that the connection uses. */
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

/** Replaces the WebSocket by something else, for tests and for places without WebSockets. */
export function useSockets(next: Open = openWebSocket): void {
  openSocket = next;
}

/** A socket that was opened before it was needed, and the events that it has received since then. */
let early: { url: string; socket: GameSocket; told: (() => void)[] } | null = null;

/** Begins to connect to a server. When the connection is needed, it is ready sooner. */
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

/**
 * Returns the early socket if it leads to this server, or opens a new one. The caller must set the socket's event handlers at once. They
 * then also get the events that have already happened.
 */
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
