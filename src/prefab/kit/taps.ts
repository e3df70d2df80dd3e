import { TapButton } from '#common/windows/TapButton';
import { type PartSpec, part } from '../Spec';
import { type Handler, handlers } from '../tag';

/** The props that all buttons share. */
export interface Taps {
  click?: Handler;
  /** Seconds for which further taps are ignored after a tap; 0.3 by default. */
  rest?: number;
  /** Whether taps make no sound. */
  silent?: boolean;
  /** Whether the button is grey and ignores taps. */
  off?: boolean;
}

/** For a tag's `parts`: makes the node a button. */
export const tappable = ({ click, rest, silent, off }: Taps): PartSpec =>
  part(TapButton, { clicks: handlers(click), restAfterTap: rest, silent, interactable: off ? false : undefined });
