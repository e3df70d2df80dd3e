/*
 * Two messages without bodies, told apart by their sub-command alone.
 */
import type { MessageRow } from '../messages';

export const connection = {
  ServerInited: [1000, 2],
  HeartBeat: [1000, 3],
} as const satisfies Record<string, MessageRow>;
