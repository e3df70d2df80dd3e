import { type BodyName, type MessageName, type MessageRow, messages } from '#proto/messages';

/** Notifications about the connection itself. They are never sent to the server. */
const local = {
  ClientSocketConnected: [-1000, 1],
  ClientSocketFailure: [-1000, 2],
  ClientSocketDisconnected: [-1000, 3],
  ClientSocketTimeout: [-1000, 4],
  ClientSocketReconnected: [-1000, 5],
} as const satisfies Record<string, MessageRow>;

export type LocalName = keyof typeof local;

/** How a message is identified in the protocol, and what it contains. */
export interface CommandObj {
  /** The two numbers of the message, joined by an underscore. Notifications use it as the message's name. */
  readonly key: `${number}_${number}`;
  readonly mainCommand: number;
  readonly subCommand: number;
  /** The type of the body that is sent. */
  readonly package?: BodyName;
  /** The type of the body that is received. */
  readonly callBackPackage?: BodyName;
}

/** The table of all messages, by their names and keys. */
export class CommandManager {
  private static readonly commands = new Map<string, CommandObj>();
  private static readonly keys = new Map<string, MessageName>();

  static {
    const rows: Record<string, MessageRow> = { ...messages, ...local };
    for (const [name, [mainCommand, subCommand, request, response]] of Object.entries(rows)) {
      const key = `${mainCommand}_${subCommand}` as const;
      CommandManager.commands.set(name, { key, mainCommand, subCommand, package: request, callBackPackage: response });
      // Some messages share a key. The last one decides which name is used; their bodies are the same.
      CommandManager.keys.set(key, name as MessageName);
    }
  }

  /** Returns the same object at every call. Returns null if there is no such message. */
  static findMsg(name: MessageName | LocalName): CommandObj;
  static findMsg(name: string): CommandObj | null;
  static findMsg(name: string): CommandObj | null {
    const command = CommandManager.commands.get(name);
    if (!command) console.warn('找不到对应消息', name);
    return command ?? null;
  }

  /** Returns the name of the message with this key, or "" if there is none. */
  static findCommandKey(key: string): MessageName | '' {
    const name = CommandManager.keys.get(key);
    if (!name) console.warn('找不到对应协议', key);
    return name ?? '';
  }
}
