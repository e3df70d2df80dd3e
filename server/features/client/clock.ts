import type { Feature } from '../../Feature';

/** Tells clients the server's time. */
export default {
  messages: {
    SyncTime: (player, { ClientTime }) => ({ ClientTime, ServerTime: player.clock.now() }),
  },
} satisfies Feature;
