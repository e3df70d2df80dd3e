import { type BodyName, type MessageName, type MessageRow, messages } from '#proto/messages';

/** What the connection posts about itself. These never travel. */
const local = {
  ClientSocketConnected: [-1000, 1],
  ClientSocketFailure: [-1000, 2],
  ClientSocketDisconnected: [-1000, 3],
  ClientSocketTimeout: [-1000, 4],
  ClientSocketReconnected: [-1000, 5],
} as const satisfies Record<string, MessageRow>;

export type LocalName = keyof typeof local;

/** A message's place in the protocol. */
export interface CommandObj {
  /** Main command, underscore, sub-command: the event bus knows the message by it. */
  readonly key: `${number}_${number}`;
  readonly mainCommand: number;
  readonly subCommand: number;
  /** The body that is sent. */
  readonly package?: BodyName;
  /** The body that is received. */
  readonly callBackPackage?: BodyName;
}

/** The table of messages, by name and by key. */
export class CommandManager {
  private static readonly commands = new Map<string, CommandObj>();
  private static readonly keys = new Map<string, MessageName>();

  static {
    const rows: Record<string, MessageRow> = { ...messages, ...local };
    for (const [name, [mainCommand, subCommand, request, response]] of Object.entries(rows)) {
      const key = `${mainCommand}_${subCommand}` as const;
      CommandManager.commands.set(name, { key, mainCommand, subCommand, package: request, callBackPackage: response });
      // Of two messages under one key the later gives its name; both have the same bodies.
      CommandManager.keys.set(key, name as MessageName);
    }
  }

  /** The same object at every call; null for a name that the table lacks. */
  static findMsg(name: MessageName | LocalName): CommandObj;
  static findMsg(name: string): CommandObj | null;
  static findMsg(name: string): CommandObj | null {
    const command = CommandManager.commands.get(name);
    if (!command) console.warn('找不到对应消息', name);
    return command ?? null;
  }

  /** The name of the message that travels under a key; empty when there is none. */
  static findCommandKey(key: string): MessageName | '' {
    const name = CommandManager.keys.get(key);
    if (!name) console.warn('找不到对应协议', key);
    return name ?? '';
  }
}
