import { PlayerRecord } from '#data/PlayerRecord';
import { getUserChairId } from '#data/room/seats';
import { clock, type TimerHandle } from '#engine/time/Clock';
import { observe } from '#network/message/observe';
import { observeTwins, sendTwin, type TwinName } from '#network/message/twins';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { Draft, Exact, MessageName, RequestOf, ResponseOf } from '#proto/messages';
import { room } from '#proto/messages/room';
import { roomTwins } from '#proto/twins';
import { alertTxt, clearWaiting, waiting } from '../navigation/overlays';

/** A request to the server that waits for its answer. */
export interface Request<Name extends MessageName = MessageName> {
  /** The object that sends the request. It can't send the same request a second time while the first one waits. */
  readonly owner: object;
  readonly name: Name;
  readonly body?: object | undefined;
  readonly answered?: ((reply: ResponseOf<Name>) => void) | undefined;
  /** Called when no answer will come, with true if the server has refused the request. The player has been told so already. */
  readonly failed?: (isRefused?: boolean) => void;
  /** Whether the request runs in the background: then the screen isn't masked, and the player isn't told if no answer comes. */
  readonly quiet?: boolean;
}

interface Sent {
  request: Request;
  timer: TimerHandle;
}

interface Expected extends Request {
  readonly isIt: (reply: never) => boolean;
}

/** Called with every answer of a name, also with those that nobody here has requested. `request` is the one that it answers, or null. */
export type Hearer = (reply: never, request: Request | null) => void;

/** Answers that the whole table gets. If a server leaves out their chair, they are about chair 0. */
const toTable: readonly MessageName[] = [
  'BYTaskRewardReq',
  'ExchangeProp',
  'DolphinHitResp',
  'DrakanResqWheel',
  'getHyperionAwardReq',
  'onHyperionScoreResp',
  'TurnTableResq',
  'TurnTableNSResq',
];

/** After how many milliseconds the screen is masked, and after how many the request is given up. */
const maskAfter = 500;
const patience = 8000;

/**
 * For each message name: its requests in order. The first one has been sent. The others wait for its answer, because an answer doesn't say
 * which request it belongs to.
 */
const lines = new Map<MessageName, Request[]>();
/** The requests that have been sent, the oldest first. The server answers in this order. */
let sent: Sent[] = [];
/** Answers that are awaited here although other code sends the request, such as the one after a purchase. */
let expected: Expected[] = [];
/** Requests that were given up, the oldest first. Their answers may still come, and then the player gets their awards. */
let overdue: Request[] = [];
const hearers = new Map<MessageName, Hearer>();
let mask: TimerHandle | null = null;
let isMasked = false;

/** Sends a request as soon as no other request of its name waits for an answer. In a room, a message of the lobby is sent as its twin. */
export function request<Name extends MessageName, Body extends Draft<RequestOf<Name>>>(
  asked: Request<Name> & { readonly body?: Exact<Body, Name> | undefined },
): void {
  const next = asked as unknown as Request;
  const line = lines.get(next.name) ?? [];
  if (line.some((other) => other.owner === next.owner && JSON.stringify(other.body) === JSON.stringify(next.body))) return;
  hear(next.name);
  line.push(next);
  lines.set(next.name, line);
  if (line.length === 1) send(next);
}

/** Waits for an answer without sending a request. The next matching answer that belongs to no request counts as the answer to `awaited`. */
export function expect<Name extends MessageName>(awaited: Request<Name>, isIt: (reply: ResponseOf<Name>) => boolean): void {
  hear(awaited.name);
  expected.push({ ...(awaited as unknown as Request), isIt });
}

/** Calls `hearer` with each answer of this name. A later hearer replaces an earlier one. */
export function hearAnswers<Name extends MessageName>(
  name: Name,
  hearer: (reply: ResponseOf<Name>, request: Request | null) => void,
): void {
  hear(name);
  hearers.set(name, hearer);
}

/** Called when the owner is destroyed. It no longer expects answers, and its requests no longer mask the screen. */
export function endExpecting(owner: object): void {
  expected = expected.filter((one) => one.owner !== owner);
  if (!sent.some(({ request }) => request.owner !== owner && isAwaited(request))) unmask();
}

/** Whether the owner has requested this, and the answer may still come. */
export const mayCome = (name: MessageName, owner: object): boolean =>
  [...(lines.get(name) ?? []), ...overdue].some((one) => one.name === name && one.owner === owner);

/** Drops the owner's requests of this name that haven't been sent yet. */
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
      if (oldest) settle(oldest.request)?.failed?.(true);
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

/** Whether an answer is meant for another player. Some answers go to the whole table; their chair or player number says whose they are. */
function isForAnother(name: MessageName, { ChairID, UserID }: { ChairID?: number; UserID?: number }): boolean {
  const own = getUserChairId();
  const chair = ChairID ?? (toTable.includes(name) ? 0 : undefined);
  if (chair !== undefined && own !== null) return chair !== own;
  // Outside of rooms, `UserID` may be a player whom the request was about.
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
  // A caller that handles the failure has moved on, so it must not get a late answer.
  overdue.push({ ...request, answered: request.failed ? undefined : request.answered });
  settle(request)?.failed?.();
}

/** Drops all requests: their answers were lost with the old connection. */
export function loseAll(): void {
  const lost = [...lines.values()].flat();
  lines.clear();
  overdue = [];
  for (const { timer } of sent.splice(0)) clock.cancel(timer);
  unmask();
  for (const { failed } of lost) failed?.();
}

/** Ends the wait for a request's answer, and sends the next request of its name. Returns null if the request wasn't waiting. */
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

/** Whether the player is waiting for the answer. */
function isAwaited({ owner, quiet }: Request): boolean {
  return !quiet && !('isValid' in owner && owner.isValid === false);
}

function unmask(): void {
  if (mask !== null) clock.cancel(mask);
  mask = null;
  if (isMasked) clearWaiting();
  isMasked = false;
}
