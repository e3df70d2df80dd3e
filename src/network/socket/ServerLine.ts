import { persist } from '#engine/host/persist';
import { report } from '#engine/report';
import { consoleLog } from '#GameUtils/consoleLog';
import { Codec } from '#proto/codec';
import { readFrames } from '#proto/frame';
import type { Draft, MessageName, RequestOf } from '#proto/messages';
import { CommandManager } from '../message/CommandManager';
import { type GameSocket, takeSocket } from './GameSocket';

/** Who hears what happens on a line. */
export interface LineListener {
  opened(): void;
  received(name: MessageName, body: object): void;
  /** The line couldn't be opened, or broke. */
  lost(): void;
}

let codec: Codec | undefined;

/** Fetches what messages are written with: before the first line, or with it. */
export async function prepareMessages(): Promise<void> {
  codec ??= await persist(Codec.load);
}

/** One socket to the game server, from its opening to its end. After `close` nothing more is heard of it, however late the socket's own events come. */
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

  /** Lost unless the line is open. */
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
      // A message may have ended the line.
      if (this.over) return;
      const name = CommandManager.findCommandKey(`${main}_${sub}`);
      if (!name) {
        // The rest of the packet may be as strange.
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
