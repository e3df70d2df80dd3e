import { type Refusals, refusalIn } from '#network/message/refusals';
import { type Answered, outcomeOf } from '#proto/answers';
import type { MessageName } from '#proto/messages';
import type { TextKey } from '../../../.cache/names';
import { alertTxt } from '../navigation/overlays';

export type { Refusals };

/** Of claims that nothing special can be said about. */
export const claimRefusals = { taken: 'tip_140', early: 'tip_141', unknown: 'game_283' } as const;

/** Tells the player why something was refused. False for all other outcomes: what an answer brings is the player's, whatever its number. */
export function tellReason<Name extends MessageName>(name: Name, answer: Answered, texts: Refusals<Name>): boolean {
  const text = refusalIn(name, answer, texts);
  if (text) alertTxt(text);
  return text !== undefined;
}

/** The same for answers that bring nothing by themselves: there a number that nobody knows is no success, and `otherwise` is told for it. */
export function tellRefusal<Name extends MessageName>(name: Name, answer: Answered, texts: Refusals<Name>, otherwise?: TextKey): boolean {
  if (tellReason(name, answer, texts)) return true;
  const isUnknown = outcomeOf(name, answer) === undefined;
  if (isUnknown && otherwise) alertTxt(otherwise);
  return isUnknown;
}
