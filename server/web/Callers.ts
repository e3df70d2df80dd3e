import type { Socket } from 'node:net';
import { isThisMachine } from './callerOf';

/**
 * The most connections that one machine may have. It is far below what the server takes, so that nobody can keep all others out. But a
 * school may have a single address, and each of its browsers opens up to seven connections while it loads the game.
 */
const MOST = 300;

/** Counts the connections of each machine. */
export class Callers {
  private readonly connections = new Map<string, Set<Socket>>();

  /** Counts a connection until it is closed. If its machine has too many, closes it and returns false. This machine may have any number. */
  admit(address: string, socket: Socket): boolean {
    if (isThisMachine(address)) return true;
    const own = this.connections.get(address) ?? new Set();
    if (own.has(socket)) return true;
    if (own.size >= MOST) {
      socket.destroy();
      return false;
    }
    this.connections.set(address, own.add(socket));
    socket.once('close', () => {
      own.delete(socket);
      if (own.size === 0) this.connections.delete(address);
    });
    return true;
  }
}
