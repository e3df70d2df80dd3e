import { type ActivityName, activityRow } from '#rules/activities';
import { calendarOf } from '../../calendar';
import type { Feature } from '../../Feature';
import type { Player } from '../../Player';
import { isPlaying } from '../../room/Tables';

/** Whether something waits for a player. A festival names the parts where it does. */
type Rule = (player: Player) => boolean | readonly number[];

const rules: [ActivityName, Rule][] = [];

/** For a feature, when its module loads: there is a red point on the activity as long as something can be claimed or drawn there. */
export function waitsIn(name: ActivityName, rule: Rule): void {
  rules.push([name, rule]);
}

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
  // Whose line was cut may still see points that have gone since: whoever comes is told in any case.
  if (now === told.get(player)) return;
  told.set(player, now);
  player.send('ActivityRedDotResp', { ActivityState: waiting.map((ID) => ({ ID, State: 1 })) });
}

function waitingFor(player: Player): number[] {
  const playing = isPlaying(player);
  const waiting = rules.flatMap(([name, rule]) => {
    const { id, inLobby } = activityRow(name);
    const isThere = calendarOf(player.clock).current(name) && !(inLobby && playing);
    const waits = isThere && rule(player);
    return waits === true ? (id ?? []) : waits || [];
  });
  return [...new Set(waiting)];
}
