import { PlayerRecord } from '#data/PlayerRecord';
import { getUserChairId } from '#data/room/seats';
import { clock, type TimerHandle } from '#engine/time/Clock';
import { observe } from '#network/message/observe';
import { observeTwins, sendTwin, type TwinName } from '#network/message/twins';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { MessageName, RequestOf, ResponseOf } from '#proto/messages';
import { room } from '#proto/messages/room';
import { roomTwins } from '#proto/twins';
import { alertTxt, clearWaiting, waiting } from '../navigation/overlays';

/** Something asked of the server, whose answer is awaited. */
export interface Request<Name extends MessageName = MessageName> {
  /** Who asks. The same question of the same owner isn't asked twice at a time. */
  readonly owner: object;
  readonly name: Name;
  readonly body?: object | undefined;
  readonly answered?: ((reply: ResponseOf<Name>) => void) | undefined;
  /** No answer will come, and the player has been told. */
  readonly failed?: () => void;
  /** The player hasn't asked for it: nothing is masked meanwhile, and nothing said when no answer comes. */
  readonly quiet?: boolean;
}

interface Sent {
  request: Request;
  timer: TimerHandle;
}

interface Expected extends Request {
  readonly isIt: (reply: never) => boolean;
}

/** Hears of every answer, also of one that nobody has asked for. `request` is what it answers. */
export type Hearer = (reply: never, request: Request | null) => void;

/** Milliseconds until the screen is masked, and until nobody waits any longer. */
const maskAfter = 500;
const patience = 8000;

/** By the message's name: the first is under way, the others wait for its answer, for answers don't say what they answer. */
const lines = new Map<MessageName, Request[]>();
/** What is under way, the oldest first: the server answers in this order. */
let sent: Sent[] = [];
/** Answers to what others ask, as the central handler after a purchase. */
let expected: Expected[] = [];
/** Nobody waits for these any longer, the oldest first. An answer may still come, and what it brings is the player's. */
let overdue: Request[] = [];
const hearers = new Map<MessageName, Hearer>();
let mask: TimerHandle | null = null;
let isMasked = false;

/** Asks as soon as no other question of that name waits for its answer. A message of the lobby goes out as its twin in a room. */
export function request<Name extends MessageName>(asked: Request<Name>): void {
  const next = asked as unknown as Request;
  const line = lines.get(next.name) ?? [];
  if (line.some((other) => other.owner === next.owner && JSON.stringify(other.body) === JSON.stringify(next.body))) return;
  hear(next.name);
  line.push(next);
  lines.set(next.name, line);
  if (line.length === 1) send(next);
}

/** Sends nothing: the next such answer that nobody here has asked for counts as one to this request. */
export function expect<Name extends MessageName>(awaited: Request<Name>, isIt: (reply: ResponseOf<Name>) => boolean): void {
  hear(awaited.name);
  expected.push({ ...(awaited as unknown as Request), isIt });
}

/** Calls with each answer of that name. There is one hearer for a name. */
export function hearAnswers<Name extends MessageName>(
  name: Name,
  hearer: (reply: ResponseOf<Name>, request: Request | null) => void,
): void {
  hear(name);
  hearers.set(name, hearer);
}

/** The owner goes, and expects nothing any more. Whoever has closed a window isn't kept from playing by what it still asks. */
export function endExpecting(owner: object): void {
  expected = expected.filter((one) => one.owner !== owner);
  if (!sent.some(({ request }) => request.owner !== owner && isAwaited(request))) unmask();
}

/** Takes back what the owner has asked and what hasn't gone out yet. */
export function forget(owner: object, name: MessageName): void {
  const line = lines.get(name);
  if (line) lines.set(name, [...line.slice(0, 1), ...line.slice(1).filter((other) => other.owner !== owner)]);
}

const heard = new Set<MessageName>();

function hear(name: MessageName): void {
  if (heard.has(name)) return;
  heard.add(name);
  if (heard.size === 1) {
    observe(lines, 'OperateError', () => {
      const [oldest] = sent;
      if (oldest) settle(oldest.request)?.failed?.();
    });
    observe(lines, 'ClientSocketReconnected', loseAll);
  }
  const take = (reply: object) => answer(name, reply);
  if (name in roomTwins) observeTwins(lines, name as TwinName, take);
  else observe(lines, name, take);
}

function send(next: Request): void {
  const { name, body } = next;
  sent.push({ request: next, timer: clock.after(patience, () => giveUp(next)) });
  if (isAwaited(next)) {
    mask ??= clock.after(maskAfter, () => {
      isMasked = true;
      waiting();
    });
  }
  if (name in roomTwins) sendTwin(name as TwinName, body);
  else SocketMananger.send(name, body as RequestOf<typeof name>);
}

function answer(name: MessageName, reply: object): void {
  if (isForAnother(name, reply)) return;
  const [first] = lines.get(name) ?? [];
  const answered = first ? settle(first) : (takeExpected(name, reply) ?? takeOverdue(name));
  hearers.get(name)?.(reply as never, answered);
  answered?.answered?.(reply as never);
}

/** The whole table hears some answers, which then say by the chair or the player whose they are. */
function isForAnother(name: MessageName, { ChairID, UserID }: { ChairID?: number; UserID?: number }): boolean {
  const own = getUserChairId();
  if (ChairID !== undefined && own !== null) return ChairID !== own;
  // Elsewhere the player may be who was asked about.
  return name in room && UserID !== undefined && UserID !== PlayerRecord.UserID();
}

function takeExpected(name: MessageName, reply: object): Request | null {
  const one = expected.find((each) => each.name === name && each.isIt(reply as never)) ?? null;
  expected = expected.filter((other) => other !== one);
  return one;
}

function takeOverdue(name: MessageName): Request | null {
  const one = overdue.find((each) => each.name === name) ?? null;
  overdue = overdue.filter((other) => other !== one);
  return one;
}

function giveUp(request: Request): void {
  if (!request.quiet) alertTxt('server_35');
  // Whoever goes on without the answer doesn't come back to it.
  overdue.push({ ...request, answered: request.failed ? undefined : request.answered });
  settle(request)?.failed?.();
}

/** What was under way on the old line is lost. */
export function loseAll(): void {
  const lost = [...lines.values()].flat();
  lines.clear();
  overdue = [];
  for (const { timer } of sent.splice(0)) clock.cancel(timer);
  unmask();
  for (const { failed } of lost) failed?.();
}

/** It is no longer waited for; the next of its name goes out. */
function settle(request: Request): Request | null {
  const own = sent.find((one) => one.request === request);
  if (!own) return null;
  clock.cancel(own.timer);
  sent = sent.filter((one) => one !== own);
  if (!sent.some((one) => isAwaited(one.request))) unmask();
  const line = lines.get(request.name) ?? [];
  line.shift();
  if (line[0]) send(line[0]);
  return request;
}

/** The player waits for it. */
function isAwaited({ owner, quiet }: Request): boolean {
  return !quiet && !('isValid' in owner && owner.isValid === false);
}

function unmask(): void {
  if (mask !== null) clock.cancel(mask);
  mask = null;
  if (isMasked) clearWaiting();
  isMasked = false;
}
