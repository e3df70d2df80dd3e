import { keptToday } from '../../accounts/keptToday';
import type { Feature } from '../../Feature';

const longest = 150;
const most = 20;

const today = keptToday('feedback', () => ({ count: 0 }));

/** Writes what players have to say about the game into the server's log. */
export default {
  messages: {
    MessageBoard(player, { Message = '' }) {
      const mine = today(player);
      if (!Message || mine.count >= most) return;
      mine.count++;
      player.world.log(`player ${player.account.id} writes: ${JSON.stringify(Message.slice(0, longest))}`);
    },
  },
} satisfies Feature;
