import type { Component } from '#engine/Component';
import { clock } from '#engine/time/Clock';
import { observe } from '#network/message/observe';
import type { MessageName, ResponseOf } from '#proto/messages';

/** Messages that the server sends only once to a player who joins. The parts that need them may still be loading then. */
const toldOnce = [
  'onHyperionLeftTimeResp',
  'DragonLadyFightInfoResp',
  'WorldBossNoticeResp',
  'XuanWuAdvanceNoticeResp',
] as const satisfies readonly MessageName[];
type ToldOnce = (typeof toldOnce)[number];

const latest = new Map<ToldOnce, { message: object; at: number }>();

/** Remembers these messages. Must be called when the room begins. */
export function keepForLateParts(control: Component): void {
  latest.clear();
  for (const name of toldOnce) observe(control, name, (message) => void latest.set(name, { message, at: clock.now() }));
}

/** Like `observe`, but also calls back with the latest message that was sent before. `ago` is the number of seconds since then. */
export function observeLatest<Name extends ToldOnce>(
  part: Component,
  name: Name,
  call: (message: ResponseOf<Name>, ago: number) => void,
): void {
  observe(part, name, (message) => call(message, 0));
  const missed = latest.get(name);
  if (missed) call(missed.message as ResponseOf<Name>, (clock.now() - missed.at) / 1000);
}
