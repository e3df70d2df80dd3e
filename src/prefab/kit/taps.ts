import { TapButton } from '#common/windows/TapButton';
import { type PartSpec, part } from '../Spec';
import { type Handler, handlers } from '../tag';

/** What every button takes. */
export interface Taps {
  click?: Handler;
  /** Seconds in which it takes no other tap; 0.3 if not given. */
  rest?: number;
  /** Its taps are not heard. */
  silent?: boolean;
  /** It is grey and takes no taps. */
  off?: boolean;
}

/** For a tag's `parts`: its node can be tapped. */
export const tappable = ({ click, rest, silent, off }: Taps): PartSpec =>
  part(TapButton, { clicks: handlers(click), restAfterTap: rest, silent, interactable: off ? false : undefined });
