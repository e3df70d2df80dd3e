import { port } from './port';

/** The connection to the game server, as far as a hidden page needs it. */
export interface Link {
  getConnectState(): boolean;
  startHeartBeat(): void;
  clearHeartBeat(): void;
  syncTime(): void;
  /** Sends the messages held back while the game was hidden or the connection down. The link does so after a reconnect by itself. */
  sendHeld(): void;
}

export const Link = port<Link>('Link', { getConnectState: () => false });
