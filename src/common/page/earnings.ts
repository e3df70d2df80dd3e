import type { TextKey } from '#cache/names';
import type { Answered } from '#proto/answers';
import type { MessageName, ResponseOf } from '#proto/messages';
import type { AwardItem } from '#rules/AwardItem';
import { type Awards, awardItems } from '../items/awardItems';
import { book, showWin3AlertDrop, tellPurse } from '../items/awards';
import { type Refusals, tellReason } from './refusals';
import { hearAnswers, mayCome } from './requests';
import type { Talk } from './Talk';

/** How an answer is presented, if not in the usual pop-up. */
export interface Telling<Name extends MessageName = MessageName> {
  /** For outcomes that bring nothing: the text that tells the player why. Or a single text for all outcomes except success. */
  readonly refusals?: Refusals<Name> | TextKey;
  /** Shows the awards instead of the usual pop-up. */
  readonly show?: (items: readonly AwardItem[], reply: ResponseOf<Name>) => void;
}

interface Earner extends Omit<Telling, 'show'> {
  talk: Talk;
  awards: (reply: never) => Awards;
  show?: (items: readonly AwardItem[], reply: never) => void;
}

/** For each message: the pages that give its awards to the player. Only one of them handles each answer. */
const earners = new Map<MessageName, Earner[]>();

export function earn<Name extends MessageName>(
  name: Name,
  talk: Talk,
  awards: (reply: ResponseOf<Name>) => Awards,
  telling: Telling<NoInfer<Name>> = {},
): void {
  // A closed page may still wait for an answer, which only it can read.
  const others = earners.get(name)?.filter((one) => one.talk.isValid || mayCome(name, one.talk)) ?? [];
  earners.set(name, [...others, { talk, awards, ...telling }]);
  hearAnswers(name, (reply, request) => {
    const all = earners.get(name) ?? [];
    // Awards that were requested are given even if the page has closed meanwhile.
    const earner = all.find((one) => one.talk === request?.owner) ?? all.findLast((one) => one.talk.isValid || request);
    if (!earner) return;
    const isRefused = earner.refusals !== undefined && tellReason(name, reply as Answered, earner.refusals as Refusals<Name> | TextKey);
    const items = isRefused ? [] : awardItems(earner.awards(reply as never));
    if (items.length === 0) {
      // The request was refused, so the page's data is out of date. A story handles that itself.
      if (request && !request.answered) earner.talk.askAnew();
      return;
    }
    const isStory = request?.answered && earner.talk.isValid;
    // Item by item, so that the gold at the seat never seems to drop.
    for (const item of items) {
      if (isStory) earner.talk.keep([item]);
      book([item]);
    }
    if (isStory) return;
    if (earner.show) {
      tellPurse();
      earner.show(items, reply as never);
    } else {
      showWin3AlertDrop(items, null, false);
    }
    earner.talk.askAnew();
  });
}
