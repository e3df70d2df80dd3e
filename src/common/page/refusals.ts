import type { TextKey } from '#cache/names';
import { type Refusals, refusalIn } from '#network/message/refusals';
import { type Answered, outcomeOf } from '#proto/answers';
import type { MessageName } from '#proto/messages';
import { alertTxt } from '../navigation/overlays';

export type { Refusals };

/** Texts for refused claims that need no special explanation. */
export const claimRefusals = { taken: 'tip_140', early: 'tip_141', unknown: 'game_283' } as const;

/**
 * Returns whether a request was refused, and tells the player why. An outcome without a text here is no refusal: the player gets its
 * awards, even if its number is unknown. A single text is told for every number except that of success.
 */
export function tellReason<Name extends MessageName>(name: Name, answer: Answered, texts: Refusals<Name> | TextKey): boolean {
  const single = typeof texts === 'string' && outcomeOf(name, answer) !== 'done' ? texts : undefined;
  const text = typeof texts === 'object' ? refusalIn(name, answer, texts) : single;
  if (text) alertTxt(text);
  return text !== undefined;
}

/** Does the same for answers that bring no awards. There an unknown number counts as a refusal, too, and the player reads `otherwise`. */
export function tellRefusal<Name extends MessageName>(name: Name, answer: Answered, texts: Refusals<Name>, otherwise?: TextKey): boolean {
  if (tellReason(name, answer, texts)) return true;
  const isUnknown = outcomeOf(name, answer) === undefined;
  if (isUnknown && otherwise) alertTxt(otherwise);
  return isUnknown;
}
