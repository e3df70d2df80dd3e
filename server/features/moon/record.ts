import { moonTasks } from '#rules/moon';
import { keptFor } from '../../accounts/keptToday';

/** How far each task is, and how many of its stages have paid. */
export const noTasks = () => ({ done: moonTasks.map(() => 0), paid: moonTasks.map(() => 0) });

/** What a player has done at the full moon. */
export const moonOf = keptFor('moon', () => ({
  tasks: noTasks(),
  lastDay: 0,
  /** How often a pack of each tier was bought, and packs that take part in rounds. */
  tiers: [] as number[],
  rounds: [] as { round: number; goods: number; count: number; isLucky?: boolean; isPaid: boolean }[],
  /** The chosen prizes of the blessings by their places, 0 for none; the fortune, and how often it was full. */
  blessing: { slots: [0, 0, 0, 0, 0, 0], fortune: 0, full: 0 },
  /** The tour: which treasures were chosen, how the floor's awards were mixed, and the cells that were uncovered. */
  tour: { floor: 1, chosen: [] as number[], isOpen: false, places: [] as number[], found: [] as number[] },
  /** Yuan paid for the fortune's packs that no lucky bag has taken yet. */
  energy: 0,
  /** The special ceremony: its experience, the tracks that were bought, and the levels up to which they have paid. */
  pass: { experience: 0, deluxe: false, supreme: false, gotDeluxe: 0, gotSupreme: 0, told: 0 },
}));
