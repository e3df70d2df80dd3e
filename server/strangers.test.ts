import { expect, test } from 'vitest';
import type { MessageName } from '#proto/messages';
import { activityNames, activityRow } from '#rules/activities';
import type { Account } from './accounts/Account';
import { bag } from './accounts/bag';
import { calendarOf } from './calendar';
import { type Deed, tellDeed } from './deeds';
import { Dice } from './room/Dice';
import { findRoom, type Room } from './room/rooms';
import { table } from './tables';
import { doubles } from './testing/doubles';
import { Stranger } from './testing/Stranger';
import { WholeServer } from './testing/WholeServer';

// Clients may send anything, at any time and in any order. The server must withstand that, and pay only what is due.

/** `RUNS=100 SEED=1000 ROUNDS=5000 npx vitest run server/strangers` runs for longer. */
const { RUNS = 1, SEED = 1, ROUNDS = 1000 } = process.env;

const goods = table('CfgQuickRecharge').map(({ ID }) => ID);
const numbers = [
  activityNames.flatMap((name) => activityRow(name).id ?? []),
  activityNames.flatMap((name) => activityRow(name).parts ?? []),
  table('CfgItem').map(({ ID }) => ID),
  goods,
  [10_000_001, 10_000_002, 10_000_003],
];
const rich = {
  Score: 50_000_000,
  Diamond: 50_000,
  Lottery: 50_000,
  SMoney: 5000,
  YiLingCounts: 5000,
  FishScore: 30_000,
  Cannon: 10_000,
  VipLevel: 8,
};
const moneys = ['Score', 'Diamond', 'Lottery', 'SMoney', 'YiLingCounts', 'FishScore'] as const;
/** Messages that log a player out, or in with another account. */
const farewell = /Login|Logout|Logoff/;
/**
 * If the same message brings something so many times in a row, it is given away without end. A player can buy 20 packs of gold with a crit on
 * one day, and each message pays for one of them.
 */
const AGAIN = 21;
/** The most characters that a feature may keep for one player. */
const LARGEST = 30_000;

type Things = Record<string, number>;

test.each(Array.from({ length: Number(RUNS) }, (_, run) => Number(SEED) + run))(
  'whatever clients send, nobody is paid for nothing or loses anything through others (seed %i)',
  async (seed) => {
    const server = await WholeServer.start(seed);
    const { world, features, random, lines } = server;
    const dice = new Dice(random);
    const found = new Set<string>();
    const people = new Map<string, Stranger>();
    /** Returns a player who is logged in, and logs in again if the player was thrown out. */
    const enter = async (name: string): Promise<Stranger> => {
      const old = people.get(name);
      if (old?.isThere) return old;
      old?.leave();
      const one = new Stranger(name, world, features, numbers);
      people.set(name, one);
      await one.say('LoginFastReq', { UniqueID: name, MachineID: name });
      // When this is answered, the server has done everything that follows a login.
      await one.say('SyncTime');
      return one;
    };
    /** The latest messages that have changed something. They are tried again. */
    const worked = new Map<MessageName, object[]>();
    const say = async (who: Stranger, name: MessageName, body: object, times = 1): Promise<Things> => {
      const all = [...people.values()];
      const before = all.map(({ account }) => thingsOf(account));
      await who.say(name, body, times);
      const [own = {}, ...others] = all
        .map((one, i) => [one, changes(before[i] ?? {}, thingsOf(one.account))] as const)
        .sort(([one]) => (one === who ? -1 : 1))
        .map(([, change]) => change);
      const wrong = [...wrongIn(thingsOf(who.account)), ...others.flatMap((change) => Object.values(change).filter((by) => by < 0))];
      if (wrong.length > 0) found.add(`${name} ${JSON.stringify(body).slice(0, 300)}: ${wrong}`);
      if (Object.keys(own).length > 0) worked.set(name, [body, ...(worked.get(name) ?? []).filter((one) => one !== body)].slice(0, 5));
      return own;
    };

    for (const name of ['thief', 'victim', 'newcomer']) await enter(name);
    for (const name of ['thief', 'victim']) {
      const { account } = await enter(name);
      Object.assign(account.profile, rich);
      for (const { ID } of table('CfgItem')) if (ID > 9) bag(account).items[ID] = 20;
    }
    /** Starts all activities, and lets the players do so much that there are many rewards to claim. */
    const begin = () => {
      for (const name of activityNames) calendarOf(world.clock).order(name, 2 * 24 * 3600);
      for (const { account } of people.values()) for (const deed of deeds) tellDeed({ account, clock: world.clock }, deed);
    };

    const names = [...features.messages.keys(), ...features.lineMessages.keys()];
    for (let round = 0; round < Number(ROUNDS); round++) {
      for (const name of people.keys()) await enter(name);
      const who = await enter(random() < 0.6 ? 'thief' : 'newcomer');
      if (round % 300 === 0) begin();
      if (random() < 0.02) await who.say('LoginResp', { ServerID: 101 + Math.floor(4 * random()), AutoSit: true });
      const name = dice.pick(random() < 0.5 ? names.filter((one) => !worked.has(one)) : names) as MessageName;
      const body = { ...(random() < 0.5 && dice.pick(worked.get(name) ?? [])), ...(random() < 0.7 && who.invent(name)) };
      await say(who, name, body, random() < 0.5 ? 3 : 1);
      if (random() < 0.1) await server.call(dice.pick([...features.web.keys()]) ?? '', ...oddFields(dice));
      if (random() < 0.05) {
        await server.call('POST /pay', { user: who.account.id, goods: dice.pick(goods), order: `${random()}`, result: 'pay' });
      }
      if (random() < 0.3) server.pass(1);
      if (random() < 0.005) await server.sleep(24 * random());
    }

    // As long as no time passes, a message must stop bringing something at some point.
    begin();
    for (const who of ['thief', 'newcomer']) {
      const gifts = new Map<object, number>();
      for (let again = 0; again < AGAIN; again++) {
        for (const [name, bodies] of worked) {
          for (const body of farewell.test(name) ? [] : bodies) {
            const change = Object.values(await say(await enter(who), name, body));
            const isGift = change.length > 0 && change.every((by) => by > 0);
            gifts.set(body, (gifts.get(body) ?? 0) + Number(isGift));
            if (gifts.get(body) === AGAIN) found.add(`there is no end to ${name} ${JSON.stringify(body).slice(0, 300)}`);
          }
        }
      }
    }

    for (const { name, account } of people.values()) {
      for (const [feature, part] of Object.entries(account.features)) {
        const size = JSON.stringify(part).length;
        if (size > LARGEST) found.add(`${name} has ${size} characters of ${feature}`);
        for (const twice of doubles(part)) found.add(`${feature}${twice}`);
      }
    }
    for (const line of lines) if (/failed|not (be )?(saved|read)/.test(line)) found.add(line.replace(/\d{8}/, ''));
    expect([...found]).toEqual([]);
  },
  3_600_000,
);

/** What a player may do on a whole day of fishing. */
const deeds: readonly Deed[] = [101, 102, 103, 104].flatMap((id, i): Deed[] => {
  const room = findRoom(id) as Room;
  const fish = [1, 22, 34, 54, 550, 1100].map(
    (kind): Deed => ({ what: 'catch', room, kind, isBoss: kind > 500, price: 10_000, worth: 60 }),
  );
  return [
    ...Array.from({ length: 10 }, () => fish).flat(),
    { what: 'fire', room, bullets: 5000, gold: 1_000_000 },
    { what: 'stay', room, seconds: 3600 },
    { what: 'useItem', item: 10_000 + i },
    { what: 'finishTask', active: 30 },
  ];
});

function thingsOf({ profile, features }: Account): Things {
  const { items = {} } = (features.bag as { items: Things } | undefined) ?? {};
  return { ...Object.fromEntries(moneys.map((money) => [money, profile[money]])), ...items };
}

/** By how much each number has changed. */
function changes(before: Things, after: Things): Things {
  const all = Object.keys({ ...before, ...after }).map((key) => [key, (after[key] ?? 0) - (before[key] ?? 0)] as const);
  return Object.fromEntries(all.filter(([, by]) => by !== 0));
}

const wrongIn = (things: Things): string[] =>
  Object.entries(things).flatMap(([key, count]) => (count >= 0 && Number.isSafeInteger(count) ? [] : [`${count} of ${key}`]));

/** What a web page may send: a value for each field that some handler reads, mostly nonsense. */
function oddFields(dice: Dice): [body: Record<string, unknown>, query: Record<string, string>] {
  const texts = ['', '0', '-1', '1', '1e99', '10000001', '__proto__', '{"a":', '[]', 'null', '<b>', 'x'.repeat(5000)];
  const fields = (values: readonly unknown[]) => {
    const sent: Record<string, unknown> = {};
    return new Proxy(sent, {
      get: (_, name: string) => {
        if (!(name in sent)) sent[name] = dice.pick(values);
        return sent[name];
      },
    });
  };
  return [
    fields([...texts, undefined, null, 0, -1, 1e99, true, {}, [], [1], { a: 1 }]),
    fields([...texts, undefined]) as Record<string, string>,
  ];
}
