import { port } from './port';

/** The connection to the game server. These are the methods that are needed when the page is hidden and shown again. */
export interface Link {
  getConnectState(): boolean;
  startHeartBeat(): void;
  clearHeartBeat(): void;
  syncTime(): void;
  /** Sends the messages that were queued while the game was hidden or disconnected. After a reconnect, this happens by itself. */
  sendHeld(): void;
}

export const Link = port<Link>('Link', { getConnectState: () => false });
