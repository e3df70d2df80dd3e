import type { Socket } from 'node:net';
import { limits } from '../limits';
import { isThisMachine } from './callerOf';

/** Counts the open connections of each machine. */
export class Connections {
  /** The open connections, by the address of their machine. */
  private readonly open = new Map<string, Set<Socket>>();

  /**
   * Counts a connection until it is closed. If its machine has too many, closes it and returns false. The machine on which the server runs
   * may have any number, because a proxy may run there, too.
   */
  admit(address: string, socket: Socket): boolean {
    if (isThisMachine(address)) return true;
    const own = this.open.get(address) ?? new Set();
    if (own.has(socket)) return true;
    if (own.size >= limits.connectionsOfMachine) {
      socket.destroy();
      return false;
    }
    this.open.set(address, own.add(socket));
    socket.once('close', () => {
      own.delete(socket);
      if (own.size === 0) this.open.delete(address);
    });
    return true;
  }
}
