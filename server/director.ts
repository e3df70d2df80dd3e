import { type MessageName, messages } from '#proto/messages';
import type { Account } from './accounts/Account';
import { hashPassword } from './accounts/password';
import type { DirectorCommand } from './Feature';
import type { Features } from './Features';
import type { Line } from './Line';
import type { World } from './World';
import { HttpError } from './web/HttpError';
import type { WebHandler } from './web/WebRequest';

/**
 * Commands that bring about whatever a test or a picture needs. Each is a JSON object that is posted to `/director/NAME`.
 * `who` is the id or the name of an account; without it the command is for all connections.
 */
const commands: Record<string, DirectorCommand> = {
  /** `{ who, password?, profile?, features? }`: changes the account, or creates it. Objects are merged; null removes a field. */
  async account({ who, password, profile, features }, world) {
    const account = findAccount(who, world) ?? world.accounts.create(String(who), world.clock.now());
    if (typeof password === 'string') account.password = await hashPassword(password, '');
    if (isObject(profile)) merge(account.profile, profile);
    if (isObject(features)) merge(account.features, features);
    world.accounts.save(account);
    return { id: account.id, name: account.name, profile: account.profile, features: account.features };
  },

  /** `{ who?, message, body? }` */
  push({ who, message, body }, world) {
    if (!Object.hasOwn(messages, String(message))) throw new HttpError(400, `there is no message ${message}`);
    for (const line of linesOf(who, world)) line.send(message as MessageName, body as object);
  },

  /** `{ who?, code }` */
  error({ who, code }, world) {
    for (const line of linesOf(who, world)) line.send('OperateError', { ErrorCode: code as number });
  },

  /** `{ who?, reason? }`: throws players out of their room for a `KickPlayerReason`, or out of the lobby if there is no reason. */
  kick({ who, reason }, world) {
    for (const line of linesOf(who, world)) {
      if (reason === undefined) line.send('LobbryKickPlayer');
      else line.send('KickPlayer', { Reason: reason as number });
    }
  },

  /** `{ who?, on? }`: handles messages but sends nothing, until `on: false`. */
  silence({ who, on = true }, world) {
    for (const line of linesOf(who, world)) line.silent = on === true;
  },

  /** `{ who? }`: cuts the connection. */
  async drop({ who }, world) {
    await Promise.all(linesOf(who, world).map((line) => line.drop()));
  },

  /** `{ on? }`: cuts every new connection at once, until `on: false`. */
  refuse({ on = true }, world) {
    world.refuses = on === true;
  },

  /** `{ forward }`: sets the server's clock forward by so many seconds. */
  clock({ forward }, world) {
    if (typeof forward !== 'number' || !(forward >= 0)) throw new HttpError(400, 'forward is a number of seconds');
    world.clock.forward(forward * 1000);
    return { now: world.clock.now() };
  },
};

/** The web paths of the director, including the commands of features. */
export function directorPaths(features: Features): Map<string, WebHandler> {
  const paths = new Map<string, WebHandler>();
  for (const [name, command] of [...Object.entries(commands), ...features.director]) {
    const path = `POST /director/${name}`;
    if (paths.has(path)) throw new Error(`the director already has the command ${name}`);
    paths.set(path, async ({ body }, world) => {
      try {
        return await command(body, world);
      } catch (fault) {
        // Only developers use the director: tell them the reason.
        throw fault instanceof HttpError ? fault : new HttpError(400, String(fault));
      }
    });
  }
  return paths;
}

function findAccount(who: unknown, world: World): Account | undefined {
  if ((typeof who === 'string' && who) || typeof who === 'number') return world.accounts.find(who);
  throw new HttpError(400, 'who is the id or the name of an account');
}

function linesOf(who: unknown, world: World): Line[] {
  if (who === undefined) return [...world.lines];
  const account = findAccount(who, world);
  const lines = [...world.lines].filter((line) => account && line.player?.account === account);
  if (lines.length === 0) throw new HttpError(404, `${who} is not logged in`);
  return lines;
}

function merge(target: object, change: Record<string, unknown>): void {
  const fields = target as Record<string, unknown>;
  for (const [key, value] of Object.entries(change)) {
    if (key === '__proto__') continue;
    const old = fields[key];
    if (value === null) delete fields[key];
    else if (isObject(old) && isObject(value)) merge(old, value);
    else fields[key] = value;
  }
}

function isObject(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
