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

export let openSocket: Open = openWebSocket;

/** Where there is no WebSocket, and for tests. */
export function useSockets(next: Open = openWebSocket): void {
  openSocket = next;
}
