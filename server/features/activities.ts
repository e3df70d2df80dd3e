import type { Feature } from '../Feature';

/** Tells players which activities run: none. */
export default {
  messages: { ActivityList: (player) => player.send('ActivityList') },
} satisfies Feature;
