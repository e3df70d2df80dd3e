import { createHash, randomBytes, randomUUID } from 'node:crypto';
import type { ChannelSettings } from '#cfg/channelSettings';
import type { ChannelRow } from '#platform/ChannelRow';
import { shells } from '#platform/channels/shells';
import { channels } from '#platform/channels/table';
import { digest, fill } from '#platform/signs';
import type { World } from '../../World';
import { HttpError } from '../../web/HttpError';
import type { Visit } from './host';

/** The codes of all channels that can be tried here. */
export const codes = [...Object.keys(channels), ...Object.keys(shells)].map(Number);

export const rowOf = (code: number): ChannelRow | undefined => channels[code];

/** The desktop client sends reports and sells goods only on this channel. */
const channelCodes: Partial<Record<number, number>> = { 1000: 20003 };

const keys = new WeakMap<World, Map<number, string>>();

/** The key with which a channel signs. It is created when it is first needed, and forgotten when the server stops. */
export function keyOf(world: World, code: number): string {
  const all = keys.get(world) ?? new Map<number, string>();
  keys.set(world, all);
  const key = all.get(code) ?? randomUUID().replaceAll('-', '');
  all.set(code, key);
  return key;
}

/** Creates the pass by which a channel recognises a player. Nobody can guess it. */
export const newPass = (): string => randomBytes(16).toString('hex');
/** The channel's name for the player with that pass. It appears in links, and the pass can't be computed from it. */
export const userOf = (pass: string): string => createHash('sha256').update(pass).digest('hex').slice(0, 20);
const isUser = (text: string) => /^[\da-f]{20}$/.test(text);

/** What the channel's page tells and offers when this player visits it. With `isWrong`, all signatures are wrong. */
export function visitOf(world: World, code: number, user: string, origin: string, isWrong = false): Visit {
  if (!isUser(user)) throw new HttpError(400, 'no such player');
  const key = keyOf(world, code);
  const channel = channelCodes[code] ?? code;
  const { link, host = shells[code] ? 'AppActivity' : '', makes, on, ...row } = rowOf(code) ?? {};
  const game = String(on?.[channel]?.app ?? row.app ?? `game${code}`);
  const time = String(Math.floor(world.clock.now() / 1000));
  const sign = (text: string) => digest(isWrong ? `${text}!` : text);

  const query: Record<string, string> = { ...(openLinks[code]?.(user, time) ?? {}) };
  if (link) {
    const values: Record<string, string> = {
      key,
      app: game,
      appid: code === youYou ? `${code}` : game,
      [link.user]: user,
      ...(link.nick && { [link.nick]: nick }),
    };
    const text = fill(link.text, (name) => {
      const value = values[name] ?? (/time/.test(name) ? time : '1');
      if (name !== 'key' && name !== 'app') query[name] = value;
      return value;
    });
    const signed = sign(text);
    query[link.sign ?? 'sign'] = link.isUpperCase ? signed.toUpperCase() : signed;
    if (link.nick) query[link.nick] = nick;
  }
  const prefix = fill(on?.[channel]?.prefix ?? row.prefix ?? '', (name) => query[name] ?? '');

  const server = `${origin}/channels/server`;
  const settings: ChannelSettings = {
    app: row.app === undefined ? game : undefined,
    // If the game itself computes the signature, it gets a wrong key.
    key: isWrong && !link ? `not ${key}` : key,
    parent: origin,
    top: origin,
    reports: server,
    logins: server,
    payments: server,
    appLinks: `${origin}/channels/app/`,
    returns: [],
    sharePicture: '',
  };
  return {
    code,
    user,
    account: prefix + user,
    query,
    page: { APP_PLAT: code, APP_CHANEL: channel, CHANNEL: settings },
    host,
    isClass: makes !== undefined,
    // Two channels sign the answer to their own login.
    login: {
      userId: user,
      token: '1',
      tokenExpire: time,
      sign: sign([game, user, '1', time, key].join('|')).toUpperCase(),
    },
    namedLogin: { userid: user, username: 'Coral', appkey: game, time, sign: sign(`username=Coral&appkey=${game}&logintime=${time}`) },
  };
}

const youYou = 10041;
const nick = 'Coral';

/** Links whose signature the game can't check. */
const openLinks: Partial<Record<number, (user: string, time: string) => Record<string, string>>> = {
  1000: () => ({ isThird: 'true' }),
  10002: (ticket) => ({ platform: 'qtt', ticket }),
  10003: () => ({ openid: '1' }),
  10004: (user_id) => ({ user_id, channelExt: '1' }),
  10024: (u_token, time) => ({ u_token, time }),
  10040: (userid, time) => ({ userid, username: 'Coral', vaildCode: '1', sign: '1', time }),
  10062: (u_token, time) => ({ u_token, time }),
  10073: (regid) => ({ regid }),
  20002: (uid) => ({ uid }),
};
