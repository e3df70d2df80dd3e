import { keptToday } from '../../accounts/keptToday';
import type { Feature } from '../../Feature';

const longest = 150;
const most = 20;

const today = keptToday('feedback', () => ({ count: 0 }));

/** What players write to those who run the game stands in the server's output. */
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
