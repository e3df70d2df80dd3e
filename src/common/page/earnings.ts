import type { MessageName, ResponseOf } from '../../../proto/messages';
import { type Awards, awardItems } from '../items/awardItems';
import { book, showWin3AlertDrop } from '../mgr/awards';
import { hearAnswers } from './requests';
import type { Talk } from './Talk';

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
    const items = earner ? awardItems(earner.awards(reply as never)) : [];
    if (!earner) return;
    if (items.length === 0) {
      // Refused: what the page shows isn't so any more. A story sees to it itself.
      if (request && !request.answered) earner.talk.askAnew();
      return;
    }
    book(items);
    if (request?.answered && earner.talk.isValid) {
      earner.talk.keep(items);
      return;
    }
    showWin3AlertDrop(items, null, false);
    earner.talk.askAnew();
  });
}
