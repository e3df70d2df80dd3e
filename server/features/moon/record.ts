import { moonTasks } from '#rules/moon';
import { keptFor } from '../../accounts/keptToday';

/** What was done for each task, and how many of its stages were claimed. */
export const noTasks = () => ({ done: moonTasks.map(() => 0), paid: moonTasks.map(() => 0) });

/** What a player has done at the full moon's festival. */
export const moonOf = keptFor('moon', () => ({
  tasks: noTasks(),
  lastDay: 0,
  /** How often the player has bought a pack of each tier, and the packs that take part in rounds. */
  tiers: [] as number[],
  rounds: [] as { round: number; goods: number; count: number; isLucky?: boolean; isPaid: boolean }[],
  /** For the blessings: the chosen prizes, 0 for none, the fortune, and how often it was full. */
  blessing: { slots: [0, 0, 0, 0, 0, 0], fortune: 0, full: 0 },
  /** For the tour: the chosen treasures, how the floor's prizes are mixed, and the cells that were uncovered. */
  tour: { floor: 1, chosen: [] as number[], isOpen: false, places: [] as number[], found: [] as number[] },
  /** How many yuan were paid for the fortune's packs and haven't been used for a lucky bag yet. */
  energy: 0,
  /** For the special ceremony: the experience, the bought rows, up to which level each has been claimed, and the last level that the player was told. */
  pass: { experience: 0, deluxe: false, supreme: false, gotDeluxe: 0, gotSupreme: 0, told: 0 },
}));
