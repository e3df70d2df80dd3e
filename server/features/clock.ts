import type { Feature } from '../Feature';

/** Tells clients the server's time. */
export default {
  messages: {
    SyncTime: (player, { ClientTime }) => player.send('SyncTime', { ClientTime, ServerTime: player.clock.now() }),
  },
} satisfies Feature;
