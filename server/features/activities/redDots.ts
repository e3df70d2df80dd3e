import { activityRow } from '../../../src/data/activities';
import type { Feature } from '../../Feature';
import type { Player } from '../../Player';
import { calendarOf } from './calendar';
import { owners } from './owners';

/** What each player was told last. */
const told = new WeakMap<Player, string>();

/** Tells players where activities have something for them, whatever has changed it: a deed, a claim, midnight. */
export default {
  welcomed: tell,
  everySecond({ players }) {
    for (const player of players) if (told.has(player)) tell(player);
  },
} satisfies Feature;

function tell(player: Player): void {
  const waiting = waitingFor(player);
  const now = waiting.join();
  if (now === (told.get(player) ?? '')) {
    told.set(player, now);
    return;
  }
  told.set(player, now);
  player.send('ActivityRedDotResp', { ActivityState: waiting.map((ID) => ({ ID, State: 1 })) });
}

function waitingFor(player: Player): number[] {
  return [...owners].flatMap(([name, { waits }]) => {
    const waiting = waits && calendarOf(player.clock).current(name) ? waits(player) : false;
    return waiting === true ? (activityRow(name).id ?? []) : waiting || [];
  });
}
