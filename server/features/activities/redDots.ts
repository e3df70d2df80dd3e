import { type ActivityName, activityRow } from '#rules/activities';
import { calendarOf } from '../../calendar';
import type { Feature } from '../../Feature';
import type { Player } from '../../Player';
import { isPlaying } from '../../room/Tables';

/** Whether something waits for a player. Festivals return the numbers of their parts where it does. */
type Rule = (player: Player) => boolean | readonly number[];

const rules: [ActivityName, Rule][] = [];

/** To be called by a feature when its module loads. The activity has a red point as long as something can be claimed or drawn there. */
export function waitsIn(name: ActivityName, rule: Rule): void {
  rules.push([name, rule]);
}

/** The red points that each player was told last. */
const told = new WeakMap<Player, string>();

/**
 * Tells players at which activities something waits for them. They are compared every second, because a deed, a claim or midnight may have
 * changed them.
 */
export default {
  welcomed: tell,
  everySecond({ players }) {
    for (const player of players) if (told.has(player)) tell(player);
  },
} satisfies Feature;

function tell(player: Player): void {
  const waiting = waitingFor(player);
  const now = waiting.join();
  // A new login is always told, even if nothing waits: after a lost connection, clients may still show points that are gone.
  if (now === told.get(player)) return;
  told.set(player, now);
  // Clients turn off only the points that the message names.
  player.send('ActivityRedDotResp', { ActivityState: withPoints().map((ID) => ({ ID, State: Number(waiting.includes(ID)) })) });
}

/** The numbers of all activities and parts of festivals that can have a red point. */
function withPoints(): number[] {
  const ids = rules.flatMap(([name]) => {
    const { id, parts = [] } = activityRow(name);
    return id ?? parts;
  });
  return [...new Set(ids)];
}

function waitingFor(player: Player): number[] {
  const playing = isPlaying(player);
  return rules.flatMap(([name, rule]) => {
    const { id, inLobby } = activityRow(name);
    const isThere = calendarOf(player.clock).current(name) && !(inLobby && playing);
    const waits = isThere && rule(player);
    return waits === true ? (id ?? []) : waits || [];
  });
}
