import type { Feature } from '../../Feature';

/** Tells clients the server's time and its time zone. */
export default {
  messages: {
    SyncTime(player, { ClientTime }) {
      const ServerTime = player.clock.now();
      return { ClientTime, ServerTime, Zone: -new Date(ServerTime).getTimezoneOffset() };
    },
  },
} satisfies Feature;
