import type { TextKey } from '#cache/names';
import { type Answered, type OutcomeOf, outcomeOf } from '#proto/answers';
import type { MessageName } from '#proto/messages';

/** For each way in which a request can be refused, the key of the text that explains it. */
export type Refusals<Name extends MessageName> = [OutcomeOf<Name>] extends [never]
  ? never
  : { readonly [Outcome in OutcomeOf<Name>]?: TextKey };

/** Returns the key of the text that explains a refusal. Undefined if the outcome has no text, such as success. */
export function refusalIn<Name extends MessageName>(name: Name, answer: Answered, texts: Refusals<Name>): TextKey | undefined {
  const outcome = outcomeOf(name, answer);
  return outcome && texts[outcome];
}
