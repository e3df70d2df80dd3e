import type { Socket } from 'node:net';
import { isThisMachine } from './callerOf';

/** Counts the open connections of each machine, either all of them or only those of players. */
export class Connections {
  /** The open connections, by the address of their machine. */
  private readonly open = new Map<string, number>();

  /** `most` is the number that each machine may have. */
  constructor(private readonly most: number) {}

  /**
   * Counts a connection until it is closed. If its machine has too many, closes it and returns false. The machine on which the server runs
   * may have any number, because a proxy may run there, too.
   */
  admit(address: string, socket: Socket): boolean {
    if (isThisMachine(address)) return true;
    const count = this.open.get(address) ?? 0;
    if (count >= this.most) {
      socket.destroy();
      return false;
    }
    this.open.set(address, count + 1);
    socket.once('close', () => {
      const left = (this.open.get(address) ?? 0) - 1;
      if (left > 0) this.open.set(address, left);
      else this.open.delete(address);
    });
    return true;
  }
}
