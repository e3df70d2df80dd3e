import { type Answered, type OutcomeOf, outcomeOf } from '#proto/answers';
import type { MessageName } from '#proto/messages';
import type { TextKey } from '../../../.cache/names';

/** What the player reads when a message ends in one of these ways. */
export type Refusals<Name extends MessageName> = [OutcomeOf<Name>] extends [never]
  ? never
  : { readonly [Outcome in OutcomeOf<Name>]?: TextKey };

/** Why something was refused. Undefined where that outcome has no text, as success. */
export function refusalIn<Name extends MessageName>(name: Name, answer: Answered, texts: Refusals<Name>): TextKey | undefined {
  const outcome = outcomeOf(name, answer);
  return outcome && texts[outcome];
}
