import { persist } from '#engine/host/persist';
import { report } from '#engine/report';
import { consoleLog } from '#GameUtils/consoleLog';
import { Codec } from '#proto/codec';
import { readFrames } from '#proto/frame';
import type { Draft, MessageName, RequestOf } from '#proto/messages';
import { CommandManager } from '../message/CommandManager';
import { type GameSocket, takeSocket } from './GameSocket';

/** Gets the events of a connection. */
export interface LineListener {
  opened(): void;
  received(name: MessageName, body: object): void;
  /** Called when the connection couldn't be opened or was lost. */
  lost(): void;
}

let codec: Codec | undefined;

/** Loads the descriptions of all messages. This can be done before the first connection; otherwise `open` does it. */
export async function prepareMessages(): Promise<void> {
  codec ??= await persist(Codec.load);
}

/**
 * One connection to the game server, from its start to its end. After `close`, the listener gets no more events, even if the socket's own
 * events come late.
 */
export class ServerLine {
  isOpen = false;
  private socket: GameSocket | null = null;
  private over = false;

  constructor(private readonly listener: LineListener) {}

  async open(url: string): Promise<void> {
    try {
      if (!codec) await prepareMessages();
      if (this.over) return;
      this.socket = takeSocket(url);
    } catch (fault) {
      report(fault, 'connection');
      this.end();
      return;
    }
    this.socket.binaryType = 'arraybuffer';
    this.socket.onopen = () => {
      if (this.over) return;
      this.isOpen = true;
      this.listener.opened();
    };
    this.socket.onmessage = ({ data }) => this.receive(data);
    this.socket.onerror = () => consoleLog('sokcet', 'error');
    this.socket.onclose = () => this.end();
  }

  /** Sends a message. If the connection isn't open, the message is lost. */
  send<Name extends MessageName>(name: Name, body?: Draft<RequestOf<Name>>): void {
    if (!this.isOpen || !codec) return;
    try {
      this.socket?.send(codec.writeRequest(name, body));
    } catch (fault) {
      report(fault, `message ${name}`);
    }
  }

  close(): void {
    this.over = true;
    this.isOpen = false;
    this.socket?.close();
  }

  private end(): void {
    if (this.over) return;
    this.close();
    this.listener.lost();
  }

  private receive(packet: unknown): void {
    const { frames, fault } = packet instanceof ArrayBuffer ? readFrames(new Uint8Array(packet)) : { frames: [], fault: 'a text' };
    for (const { main, sub, body } of frames) {
      // An earlier message may have closed the connection.
      if (this.over) return;
      const name = CommandManager.findCommandKey(`${main}_${sub}`);
      if (!name) {
        // If one message is unknown, the rest of the packet can't be trusted either.
        console.warn('错误的消息');
        return;
      }
      const reply = read(name, body);
      if (reply) this.listener.received(name, reply);
    }
    if (fault) console.warn('错误的消息', fault);
  }
}

function read(name: MessageName, body: Uint8Array): object | undefined {
  try {
    return codec?.readResponse(name, body);
  } catch (fault) {
    console.warn(`错误的消息 ${name}`, fault);
    return undefined;
  }
}
