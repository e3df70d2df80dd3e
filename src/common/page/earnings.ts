import type { PropInfo } from '../../../.cache/proto/schema';
import type { MessageName, ResponseOf } from '../../../proto/messages';
import type { AwardItem } from '../../GameUtils/above';
import { credit, showWin3AlertDrop } from '../mgr/awards';
import { awardToPropInfo } from '../utils/awards';
import { hearAnswers } from './requests';
import type { Talk } from './Talk';

type Award = AwardItem | PropInfo | readonly number[];

/** Items as messages have them, rows of a table ([id, count] or [id, count, seconds]), or a list of these. */
export type Awards = Award | readonly (Award | null | undefined)[] | null | undefined;

interface Earner {
  talk: Talk;
  awards: (reply: never) => Awards;
}

/** By the message's name: of several pages that would give the same award, the latest does. */
const earners = new Map<MessageName, Earner[]>();

export function earn<Name extends MessageName>(name: Name, talk: Talk, awards: (reply: ResponseOf<Name>) => Awards): void {
  const others = earners.get(name)?.filter((one) => one.talk.isValid) ?? [];
  earners.set(name, [...others, { talk, awards }]);
  hearAnswers(name, (reply, request) => {
    const all = earners.get(name) ?? [];
    // What was asked for is paid, even if the page has gone meanwhile.
    const earner = all.find((one) => one.talk === request?.owner) ?? all.findLast((one) => one.talk.isValid || request);
    const items = earner ? itemsOf(earner.awards(reply as never)) : [];
    if (!earner || items.length === 0) return;
    credit(items);
    if (request?.answered && earner.talk.isValid) {
      earner.talk.keep(items);
      return;
    }
    showWin3AlertDrop(items, null, false);
    if (earner.talk.awake) earner.talk.askAll();
  });
}

function itemsOf(awards: Awards): AwardItem[] {
  if (!awards) return [];
  if ('Info' in awards) return awards.Info ?? [];
  if (!Array.isArray(awards)) return [awards as AwardItem];
  if (typeof awards[0] !== 'number') return awards.flatMap(itemsOf);
  const item = awardToPropInfo(awards);
  return item ? [item] : [];
}
